import { StyleSheet, View } from 'react-native';
import * as FontSize from '#/common/views/base/FontSize';
import * as StaticColor from '#/common/views/base/StaticColor';
import { QZText } from '#/common/views/QZText';
import { Counter } from '#/learningcard/Counter';
import { LangComponent } from '../texts';
import type { MallCardItem } from './MallCardItem';
import download from './res/ele_rm_download_normal.png';
import liked from './res/ele_rm_like.png';
import notLiked from './res/ele_rm_like_normal.png';

const WITHOUT_DOWNLOAD: readonly (string | undefined)[] = [
  'system_flash',
  'system_charactercard',
  'system_basic_question',
  'system_interact_question',
  'system_ebook',
  'system_3d',
  'system_3d_interact_object',
  'system_3d_animation',
  'system_vr_panorama_image',
  'system_vr_panorama_video',
  'system_vr_resource',
  'system_vr_courseware',
  'system_tools',
];

/** How many people like a resource and have taken it along, and what it costs. */
export function Figures({ item }: { item: MallCardItem }) {
  const { userlike, userlike_count, total_download_count, typeId, price = 0, display_amount } = item;
  const isPaid = price > 0;
  return (
    <View style={styles.figures}>
      <Counter
        icon={userlike ? liked : notLiked}
        iconSize={14}
        text={getToalNumber(userlike_count)}
        textStyle={styles.count}
      />
      {WITHOUT_DOWNLOAD.includes(typeId) ? null : (
        <Counter
          icon={download}
          iconSize={14}
          text={getToalNumber(total_download_count)}
          textStyle={styles.count}
        />
      )}
      <QZText style={[styles.price, isPaid ? styles.paid : null]}>
        {isPaid ? display_amount || price : LangComponent.ern_res_mall_free}
      </QZText>
    </View>
  );
}

/** Large counts in tens of thousands, never more than there are. */
function getToalNumber(count = 0): string {
  return count > 99_999 ? `${Math.floor(count / 1000) / 10}w+` : String(count);
}

const styles = StyleSheet.create({
  figures: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8 },
  count: { color: StaticColor.COLOR4, fontSize: FontSize.CHARACTER7 },
  price: { marginStart: 'auto', color: '#5eb51a', fontSize: FontSize.CHARACTER6 },
  paid: { color: '#ff5400' },
});
