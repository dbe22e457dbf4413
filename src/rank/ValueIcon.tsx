import { Image, StyleSheet } from 'react-native';
import type { RankValue } from './rankValue';
import starPicture from './res/icon_star.png';
import otherPicture from './res/list_personal_time_and.png';
import whitePicture from './res/list_personal_time_and_white.png';

interface ValueIconProps {
  value: RankValue;
  /** It stands on a dimmed picture. */
  onPicture?: boolean;
}

/** Shows what the number beside it counts. */
export function ValueIcon({ value, onPicture }: ValueIconProps) {
  if (value === 'star') return <Image source={starPicture} style={styles.star} />;
  return <Image source={onPicture ? whitePicture : otherPicture} style={styles.other} />;
}

const styles = StyleSheet.create({
  star: { width: 20, height: 20 },
  other: { width: 22, height: 22 },
});
