import { memo } from 'react';
import { Image, StyleSheet, TouchableOpacity, View, type StyleProp, type ViewStyle } from 'react-native';
import { isRTL } from '#/host/platform';
import emptyStar from './res/s_hollow.png';
import halfStar from './res/s_half.png';
import fullStar from './res/s_solid.png';

const STARS = [1, 2, 3, 4, 5];

export interface StarRowProps {
  value?: number | string;
  /** How wide and high a star is, and how far it stands from the next one. */
  size?: number;
  gap?: number;
  hollow?: number;
  half?: number;
  solid?: number;
  style?: StyleProp<ViewStyle>;
  /** Makes the stars buttons, and gets the place of the pressed one. */
  onPress?: (place: number) => void;
}

/** A score from 0 to 5 in stars, small ones by default; any fraction is half a star. */
export const StarRow = memo(function StarRow({
  value = 0,
  size = 8,
  gap = 2,
  hollow = emptyStar,
  half = halfStar,
  solid = fullStar,
  style,
  onPress,
}: StarRowProps) {
  const score = Number(value);
  const look = [{ width: size, height: size }, isRTL() ? styles.mirrored : null];
  const star = (place: number) => (
    <Image key={place} source={score >= place ? solid : score > place - 1 ? half : hollow} style={look} />
  );
  return (
    <View style={[styles.row, { columnGap: gap }, style]}>
      {onPress
        ? STARS.map((place) => (
            <TouchableOpacity
              key={place}
              accessibilityRole="button"
              accessibilityLabel={String(place)}
              accessibilityState={{ selected: score >= place }}
              hitSlop={gap / 2}
              onPress={() => onPress(place)}
            >
              {star(place)}
            </TouchableOpacity>
          ))
        : STARS.map(star)}
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  // Half a star is filled where the row begins.
  mirrored: { transform: [{ scaleX: -1 }] },
});
