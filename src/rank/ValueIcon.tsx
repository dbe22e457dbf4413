import { Image, StyleSheet } from 'react-native';
import * as StaticColor from '#/common/views/base/StaticColor';
import type { RankValue } from './rankValue';
import starPicture from './res/icon_star.png';
import otherPicture from './res/list_personal_time_and.png';

interface ValueIconProps {
  value: RankValue;
  /** On a dimmed picture no colour can be seen as well as white. */
  white?: boolean;
}

/** Shows what the number beside it counts. */
export function ValueIcon({ value, white = false }: ValueIconProps) {
  const isStar = value === 'star';
  return (
    <Image
      source={isStar ? starPicture : otherPicture}
      tintColor={white ? StaticColor.COLOR7 : undefined}
      style={isStar ? styles.star : styles.other}
    />
  );
}

const styles = StyleSheet.create({
  star: { width: 20, height: 20 },
  other: { width: 22, height: 22 },
});
