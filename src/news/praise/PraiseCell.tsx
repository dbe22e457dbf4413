import { StyleSheet, View } from 'react-native';
import { useUser } from '#/common/utils/useUser';
import { QZText } from '#/common/views/QZText';
import { Avatar } from '#/common/views/widget/image/Avatar';
import * as FontSize from '#/skin/FontSize';
import { WINDOW } from '../sizes';

/** Five stand side by side. */
const side = (WINDOW.width - 60) / 5 - 10;
export const AVATAR = { width: side, height: side };

/** Somebody who likes a news. */
export function PraiseCell({ uid }: { uid: string }) {
  const { name, icon } = useUser(uid);
  return (
    <View accessible accessibilityLabel={name} style={styles.cell}>
      <Avatar type="default" size={side} source={{ uri: icon }} />
      <QZText numberOfLines={1} style={styles.name}>
        {name}
      </QZText>
    </View>
  );
}

const styles = StyleSheet.create({
  cell: { alignItems: 'center', padding: 5 },
  name: { marginTop: 5, color: '#02b0e5', fontSize: FontSize.CHARACTER5 },
});
