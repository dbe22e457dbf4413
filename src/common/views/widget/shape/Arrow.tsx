import { Image, StyleSheet, type ImageStyle, type StyleProp } from 'react-native';
import { isRTL } from '#/host/platform';
import arrow from '#/common/views/widget/res/more.png';

/** Points to what a press opens: onward in the reading direction. */
export function Arrow({ style }: { style?: StyleProp<ImageStyle> }) {
  return <Image source={arrow} style={[styles.arrow, isRTL() ? styles.mirrored : null, style]} />;
}

const styles = StyleSheet.create({
  arrow: { width: 8, height: 14 },
  mirrored: { transform: [{ scaleX: -1 }] },
});
