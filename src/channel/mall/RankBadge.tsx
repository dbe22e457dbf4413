import { Image, StyleSheet, View } from 'react-native';
import * as FontSize from '#/common/views/base/FontSize';
import * as StaticColor from '#/common/views/base/StaticColor';
import { QZText } from '#/common/views/QZText';
import first from './res/ele_rm_res_rank_icon_1.png';
import second from './res/ele_rm_res_rank_icon_2.png';
import third from './res/ele_rm_res_rank_icon_3.png';
import other from './res/ele_rm_res_rank_icon_4.png';

const BADGES = [undefined, first, second, third];

/** The place in a ranking, in the corner of a card. */
export function RankBadge({ position = 0 }: { position?: number }) {
  return (
    <View style={styles.badge}>
      <Image source={BADGES[position] ?? other} style={styles.picture} />
      <QZText style={styles.position}>{position || null}</QZText>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: 0,
    start: 0,
    alignItems: 'center',
    justifyContent: 'center',
    width: 24,
    height: 22,
  },
  picture: { position: 'absolute', width: 24, height: 22 },
  position: { color: StaticColor.COLOR7, fontSize: FontSize.CHARACTER7 },
});
