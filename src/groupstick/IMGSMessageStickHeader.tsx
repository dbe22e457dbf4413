import { StyleSheet, View } from 'react-native';
import { useUser } from '#/common/utils/useUser';
import * as FontSize from '#/common/views/base/FontSize';
import * as StaticColor from '#/common/views/base/StaticColor';
import { Avatar } from '#/common/views/widget/image/Avatar';
import { isIOS } from '#/host/platform';
import { IMGSNameLabel } from './IMGSNameLabel';

interface IMGSMessageStickHeaderProps {
  uid?: string;
  stickTime: string;
}

/** Who pinned a message, and when. */
export function IMGSMessageStickHeader({ uid, stickTime }: IMGSMessageStickHeaderProps) {
  const { icon } = useUser(uid);
  return (
    <View accessible={isIOS()} style={styles.row}>
      <Avatar type={Avatar.DEFAULT} size={30} source={{ uri: icon }} />
      <IMGSNameLabel uid={uid} time={stickTime} style={styles.name} timeStyle={styles.time} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginTop: 10, marginHorizontal: 10 },
  name: { flexShrink: 1, marginStart: 10, fontSize: FontSize.CHARACTER5 },
  time: { marginStart: 10, color: StaticColor.COLOR4, fontSize: FontSize.CHARACTER6 },
});
