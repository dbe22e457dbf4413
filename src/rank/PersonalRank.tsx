import { memo } from 'react';
import { Image as Picture, StyleSheet, useWindowDimensions, View } from 'react-native';
import * as StaticColor from '#/common/views/base/StaticColor';
import { QZText } from '#/common/views/QZText';
import { Image } from '#/common/views/widget/image/Image';
import { isRTL } from '#/host/platform';
import { avatarOf, type RankValue } from './rankValue';
import type { RankUserInfo } from './records';
import personPicture from './res/ic_avatar.png';
import ground from './res/top_personal_bg_card.png';
import { LangComponent } from './texts';

const MARGIN = 6;
/** The ground's height, in parts of its width. */
const PROPORTION = 180 / 730;

export interface PersonalRankProps {
  userInfo: RankUserInfo;
  value: RankValue;
  timestamp: string;
}

/** The user's own place, above all others. */
export const PersonalRank = memo(function PersonalRank({ userInfo, value, timestamp }: PersonalRankProps) {
  const { title, rank, my_score, score_rate } = userInfo;
  const { before, percentPeople, myRank, imageTile } = LangComponent;
  const height = (useWindowDimensions().width - 2 * MARGIN) * PROPORTION;
  return (
    <View style={[styles.card, { minHeight: height }]}>
      <Picture
        source={ground}
        resizeMode="stretch"
        style={[styles.ground, isRTL() ? styles.mirrored : null]}
      />
      <Image
        circle
        accessible
        accessibilityLabel={imageTile}
        source={avatarOf(userInfo, timestamp)}
        defaultSource={personPicture}
        style={styles.avatar}
      />
      <View accessible style={styles.texts}>
        <View style={styles.place}>
          <QZText style={styles.title}>{title || myRank}</QZText>
          <QZText style={styles.rank}>{rank || '-'}</QZText>
        </View>
        <QZText numberOfLines={2} style={styles.score}>
          {CAPTIONS[value] + (my_score || 0) + before + (score_rate || 0) + percentPeople}
        </QZText>
      </View>
    </View>
  );
});

const CAPTIONS = {
  exam: LangComponent.studyScore,
  star: LangComponent.earnStar,
  other: LangComponent.earnHour,
};

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    marginVertical: 10,
    marginHorizontal: MARGIN,
    paddingVertical: 6,
    paddingHorizontal: 15,
  },
  // Packaged pictures have a size of their own.
  ground: { ...StyleSheet.absoluteFill, width: 'auto', height: 'auto' },
  mirrored: { transform: [{ scaleX: -1 }] },
  avatar: { width: 62 },
  texts: { flex: 1, marginStart: 15 },
  place: { flexDirection: 'row', alignItems: 'baseline' },
  title: { flexShrink: 1, color: '#000000', fontSize: 17 },
  rank: { marginStart: 4, color: StaticColor.COLOR14, fontSize: 18, fontWeight: 'bold' },
  // Clear of the trophy on the ground.
  score: { marginTop: 6, marginEnd: 50, color: StaticColor.COLOR2, fontSize: 16 },
});
