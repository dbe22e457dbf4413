import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { useUser } from '#/common/utils/useUser';
import { QZText } from '#/common/views/QZText';
import { Avatar } from '#/common/views/widget/image/Avatar';
import * as FontSize from '#/skin/FontSize';

/** Five stand side by side. */
export const useAvatarSize = () => (useWindowDimensions().width - 60) / 5 - 10;

/** Somebody who likes a news. */
export function PraiseCell({ uid }: { uid: string }) {
  const { name, icon } = useUser(uid);
  const size = useAvatarSize();
  return (
    <View accessible accessibilityLabel={name} style={styles.cell}>
      <Avatar type="default" size={size} source={{ uri: icon }} />
      <QZText numberOfLines={1} style={styles.name}>
        {/* The line has its room before the name has come. */}
        {name ?? ' '}
      </QZText>
    </View>
  );
}

const styles = StyleSheet.create({
  cell: { alignItems: 'center', padding: 5 },
  name: { marginTop: 5, color: '#02b0e5', fontSize: FontSize.CHARACTER5 },
});
