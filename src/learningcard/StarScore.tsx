import { memo } from 'react';
import { Image, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { isRTL } from '#/host/platform';
import emptyStar from './res/s_hollow.png';
import halfStar from './res/s_half.png';
import fullStar from './res/s_solid.png';

const STARS = [1, 2, 3, 4, 5];

export interface StarScoreProps {
  value?: number | string;
  style?: StyleProp<ViewStyle>;
  hollow?: number;
  half?: number;
  solid?: number;
}

/** A score from 0 to 5 in small stars; any fraction is half a star. */
export const StarScore = memo(function StarScore({
  value = 0,
  style,
  hollow = emptyStar,
  half = halfStar,
  solid = fullStar,
}: StarScoreProps) {
  const score = Number(value);
  const star = (place: number) => (score >= place ? solid : score > place - 1 ? half : hollow);
  return (
    <View style={[styles.row, style]}>
      {STARS.map((place) => (
        <Image key={place} source={star(place)} style={[styles.star, isRTL() ? styles.mirrored : null]} />
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', columnGap: 2 },
  star: { width: 8, height: 8 },
  // Half a star is filled where the row begins.
  mirrored: { transform: [{ scaleX: -1 }] },
});
