import { Image, StyleSheet } from 'react-native';
import type { RankValue } from './rankValue';
import starPicture from './res/icon_star.png';
import otherPicture from './res/list_personal_time_and.png';

/** Shows what the number beside it counts. */
export function ValueIcon({ value }: { value: RankValue }) {
  const isStar = value === 'star';
  return <Image source={isStar ? starPicture : otherPicture} style={isStar ? styles.star : styles.other} />;
}

const styles = StyleSheet.create({
  star: { width: 20, height: 20 },
  other: { width: 22, height: 22 },
});
