import { StyleSheet, View } from 'react-native';
import * as FontSize from '#/common/views/base/FontSize';
import * as StaticColor from '#/common/views/base/StaticColor';
import { QZText } from '#/common/views/QZText';
import { Image } from '#/common/views/widget/image/Image';
import type { ResourceMallType } from '../records';
import courseware from './res/icon_res_type_$F070004.png';
import picture from './res/icon_res_type_$RA0101.png';
import audio from './res/icon_res_type_$RA0102.png';
import video from './res/icon_res_type_$RA0103.png';
import animation from './res/icon_res_type_$RA0106.png';
import document from './res/icon_res_type_$RA0108.png';
import exercise from './res/icon_res_type_$RE0200.png';
import paper from './res/icon_res_type_$RE0300.png';
import game from './res/icon_res_type_$RE0400.png';
import plan from './res/icon_res_type_$RT0100.png';
import packet from './res/icon_res_type_$RT0400.png';
import other from './res/icon_res_type_default.png';

const ICONS: Readonly<Record<string, number | undefined>> = {
  $F070004: courseware,
  $RA0101: picture,
  $RA0102: audio,
  $RA0103: video,
  $RA0106: animation,
  $RA0108: document,
  $RE0200: exercise,
  $RE0300: paper,
  $RE0400: game,
  $RT0100: plan,
  $RT0400: packet,
};

const PICTURE: ResourceMallType = { code: '$RA0101', name: '图片', res_type: '' };

/** What kind of resource it is: a picture, unless told otherwise. */
export function ResTypeView({ type = PICTURE }: { type?: ResourceMallType | null }) {
  if (!type) return null;
  return (
    <View style={styles.type}>
      <Image source={ICONS[type.code] ?? other} style={styles.icon} />
      <QZText numberOfLines={1} style={styles.name}>
        {type.name}
      </QZText>
    </View>
  );
}

const styles = StyleSheet.create({
  type: { flexDirection: 'row', alignItems: 'center', columnGap: 5, paddingVertical: 5 },
  icon: { width: 20, height: 20 },
  name: { flexShrink: 1, color: StaticColor.COLOR4, fontSize: FontSize.CHARACTER6 },
});
