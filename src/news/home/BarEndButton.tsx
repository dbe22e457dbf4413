import { StyleSheet, TouchableOpacity, View } from 'react-native';
import * as StaticColor from '#/common/views/base/StaticColor';
import { Image } from '#/common/views/widget/image/Image';

const FADING = [0.2, 0.4, 0.6, 0.8];

export interface BarEndButtonProps {
  picture: number;
  accessibilityLabel: string;
  /** How far below the bar's upper edge it stands. */
  top?: number;
  onPress: () => void;
}

/** Lies over the end of a tab bar, whose tabs fade out towards it. */
export function BarEndButton({ picture, accessibilityLabel, top = 2, onPress }: BarEndButtonProps) {
  return (
    <View style={[styles.place, { top }]}>
      {FADING.map((opacity) => (
        <View key={opacity} style={[styles.fading, { opacity }]} />
      ))}
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={accessibilityLabel}
        style={styles.button}
        onPress={onPress}
      >
        <Image source={picture} resizeMode="contain" style={styles.picture} />
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', end: 0, flexDirection: 'row' },
  fading: { width: 6, height: 41, backgroundColor: StaticColor.COLOR7 },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 45,
    height: 41,
    backgroundColor: StaticColor.COLOR7,
  },
  picture: { width: 21, height: 12 },
});
