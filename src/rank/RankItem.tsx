import { memo } from 'react';
import { Image as Picture, StyleSheet, View } from 'react-native';
import { enlarged } from '#/common/views/base/FontSize';
import * as StaticColor from '#/common/views/base/StaticColor';
import { QZText } from '#/common/views/QZText';
import { Image } from '#/common/views/widget/image/Image';
import { avatarOf, examTime, spokenName, topPlace, type RankValue } from './rankValue';
import type { RankEntry } from './records';
import ribbon1 from './res/bg_rank1.png';
import ribbon2 from './res/bg_rank2.png';
import ribbon3 from './res/bg_rank3.png';
import personPicture from './res/ic_avatar.png';
import medal1 from './res/rank_1.png';
import medal2 from './res/rank_2.png';
import medal3 from './res/rank_3.png';
import { LangComponent } from './texts';
import { ValueIcon } from './ValueIcon';

const AVATAR = 62;

export interface RankItemProps {
  rank: RankEntry;
  value: RankValue;
  timestamp: string;
  first: boolean;
  last: boolean;
}

/** A row of the list, strung on a line from the first picture to the last one. */
export const RankItem = memo(function RankItem({
  rank: entry,
  value,
  timestamp,
  first,
  last,
}: RankItemProps) {
  const { rank, rank_desc, nick_name, level, description } = entry;
  const top = topPlace(rank);
  return (
    <View style={[styles.row, top ? styles.topRow : null]}>
      <View style={styles.line}>
        <View style={[styles.lineAbove, first ? null : styles.visible]} />
        <Image
          circle
          accessible
          accessibilityLabel={LangComponent.imageTile}
          source={avatarOf(entry, timestamp)}
          defaultSource={personPicture}
          style={styles.avatar}
        />
        <View style={[styles.lineBelow, last ? null : styles.visible]} />
      </View>

      <View accessible style={[styles.panel, top ? styles.topPanel : null]}>
        <View accessibilityLabel={`${spokenName(entry)} ${level || ''}`} style={styles.head}>
          {rank && !top ? (
            <>
              <QZText style={styles.rank}>{rank}</QZText>
              <View style={styles.divider} />
            </>
          ) : null}
          <QZText numberOfLines={1} style={styles.name}>
            {nick_name}
          </QZText>
          <View style={styles.result}>
            {value === 'exam' ? (
              <QZText style={styles.time}>{examTime(entry.extra_data?.cost_time)}</QZText>
            ) : (
              <ValueIcon value={value} />
            )}
            <QZText style={styles.value}>{level || null}</QZText>
          </View>
        </View>
        <QZText numberOfLines={1} style={styles.description}>
          {description}
        </QZText>
      </View>

      {top ? (
        <View aria-hidden style={styles.logo} pointerEvents="none">
          <Picture source={RIBBONS[top]} resizeMode="stretch" style={styles.ribbon} />
          <QZText numberOfLines={1} style={styles.placeName}>
            {rank_desc}
          </QZText>
          <Picture source={MEDALS[top]} style={styles.medal} />
        </View>
      ) : null}
    </View>
  );
});

const RIBBONS = { 1: ribbon1, 2: ribbon2, 3: ribbon3 };
const MEDALS = { 1: medal1, 2: medal2, 3: medal3 };

const styles = StyleSheet.create({
  row: { flexDirection: 'row', minHeight: 100 },
  topRow: { minHeight: 120 },
  line: { alignItems: 'center', width: AVATAR, marginStart: 12, marginEnd: 6 },
  lineAbove: { width: 1, height: 14, marginBottom: 4 },
  lineBelow: { flex: 1, width: 1, marginTop: 4 },
  visible: { backgroundColor: StaticColor.COLOR8 },
  avatar: { width: AVATAR, borderWidth: 3, borderColor: StaticColor.COLOR7 },
  panel: {
    flex: 1,
    marginVertical: 7.5,
    marginEnd: 6,
    paddingTop: 7,
    paddingHorizontal: 12,
    paddingBottom: 10,
    borderRadius: 4,
    backgroundColor: StaticColor.COLOR7,
  },
  topPanel: { paddingTop: 29, borderTopStartRadius: 14.5 },
  head: {
    flexDirection: 'row',
    // Large texts leave no room for name and result side by side.
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    minHeight: 35,
    borderBottomWidth: 0.5,
    borderBottomColor: StaticColor.COLOR8,
  },
  rank: { color: StaticColor.COLOR14, fontSize: 17, fontWeight: 'bold' },
  divider: { width: 1, height: 13, marginHorizontal: 8, backgroundColor: StaticColor.COLOR8 },
  name: { flex: 1, minWidth: enlarged(32), fontSize: 16 },
  result: { flexDirection: 'row', alignItems: 'center', marginStart: 'auto' },
  time: { marginStart: 8, marginEnd: 9, color: StaticColor.COLOR2, fontSize: 14 },
  value: { marginStart: 11, color: StaticColor.COLOR2, fontSize: 14 },
  description: { marginTop: 10, color: StaticColor.COLOR2, fontSize: 14 },
  logo: { position: 'absolute', top: 7, start: 79, end: 6, height: 29 },
  ribbon: {
    position: 'absolute',
    top: 0,
    start: 14.5,
    end: 0,
    // Else the ribbon would be as wide as its picture's file.
    width: 'auto',
    height: 18,
    borderTopEndRadius: 4,
  },
  placeName: { position: 'absolute', top: 2, start: 35, end: 6, color: StaticColor.COLOR7, fontSize: 9 },
  medal: { width: 29, height: 29 },
});
