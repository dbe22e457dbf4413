import { memo } from 'react';
import { Image as Picture, StyleSheet, useWindowDimensions, View } from 'react-native';
import * as StaticColor from '#/common/views/base/StaticColor';
import { QZText } from '#/common/views/QZText';
import { Image } from '#/common/views/widget/image/Image';
import { isRTL } from '#/host/platform';
import { avatarOf, spokenName, topPlace, type RankValue } from './rankValue';
import type { RankEntry } from './records';
import placeholder from './res/waterfall_picture_place.png';
import badge1 from './res/waterfall_rank_1.png';
import badge1Reverse from './res/waterfall_rank_1_reverse.png';
import badge2 from './res/waterfall_rank_2.png';
import badge2Reverse from './res/waterfall_rank_2_reverse.png';
import badge3 from './res/waterfall_rank_3.png';
import badge3Reverse from './res/waterfall_rank_3_reverse.png';
import { ValueIcon } from './ValueIcon';

const GAP = 12;

export interface RankCardProps {
  rank: RankEntry;
  value: RankValue;
  timestamp: string;
}

/** One of two cards in a row, mostly the person's picture. */
export const RankCard = memo(function RankCard({ rank: entry, value, timestamp }: RankCardProps) {
  const { rank, nick_name, level, description } = entry;
  const width = (useWindowDimensions().width - 3 * GAP) / 2;
  const top = topPlace(rank);
  return (
    <View accessible style={[styles.card, { width }]}>
      <View>
        <Image
          source={avatarOf(entry, timestamp)}
          defaultSource={placeholder}
          style={{ width, height: width * 1.04 }}
        />
        <View style={styles.value}>
          <ValueIcon white value={value} />
          <QZText style={styles.level}>{level || null}</QZText>
        </View>
      </View>
      <View style={styles.head}>
        <QZText accessibilityLabel={spokenName(entry)} numberOfLines={1} style={styles.name}>
          {nick_name}
        </QZText>
      </View>
      <View style={styles.foot}>
        <QZText numberOfLines={2} style={styles.description}>
          {description}
        </QZText>
      </View>
      {top ? <Picture source={(isRTL() ? REVERSE_BADGES : BADGES)[top]} style={styles.badge} /> : null}
      {rank && !top ? (
        <View aria-hidden style={styles.box}>
          <QZText style={styles.rank}>{rank}</QZText>
        </View>
      ) : null}
    </View>
  );
});

const BADGES = { 1: badge1, 2: badge2, 3: badge3 };
const REVERSE_BADGES = { 1: badge1Reverse, 2: badge2Reverse, 3: badge3Reverse };

const styles = StyleSheet.create({
  card: { marginTop: GAP, marginStart: GAP, backgroundColor: StaticColor.COLOR7 },
  value: {
    position: 'absolute',
    end: 10,
    bottom: 10,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 30,
    paddingHorizontal: 8,
    borderRadius: 4,
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
  level: { color: StaticColor.COLOR7, fontSize: 14 },
  head: {
    justifyContent: 'center',
    minHeight: 40,
    marginHorizontal: 8,
    borderBottomWidth: 0.5,
    borderBottomColor: StaticColor.COLOR8,
  },
  name: { fontSize: 17 },
  // Cards without a description are as high as those beside them.
  foot: { minHeight: 46, paddingVertical: 4, paddingHorizontal: 8 },
  description: { color: StaticColor.COLOR2, fontSize: 14 },
  badge: { position: 'absolute', top: 9, start: 4, width: 100, height: 100 },
  box: {
    position: 'absolute',
    top: 12,
    start: 12,
    alignItems: 'center',
    minWidth: 23,
    paddingHorizontal: 4,
    backgroundColor: StaticColor.COLOR14,
  },
  rank: { color: StaticColor.COLOR7, fontSize: 17 },
});
