import { memo } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Image } from '#/common/views/widget/image/Image';
import { RNSkinImage } from '#/skin/RNSkinImage';

export interface FadingIconProps {
  /** Shows until the bar is all there. */
  white: number;
  /** The name of the skin's picture, which shows from then on. */
  skin: string;
  backgroundAlpha: number;
  style?: StyleProp<ViewStyle>;
}

/** An icon of the shop's bar. Both its pictures are there all the time: one that is yet to load would blink. */
export const FadingIcon = memo(function FadingIcon({ white, skin, backgroundAlpha, style }: FadingIconProps) {
  const isSkinned = backgroundAlpha >= 1;
  return (
    <View style={style}>
      <Image source={white} style={[styles.icon, isSkinned && styles.hidden]} />
      <RNSkinImage
        skinInfo={{ imageName: skin }}
        style={[styles.icon, styles.over, !isSkinned && styles.hidden]}
      />
    </View>
  );
});

const styles = StyleSheet.create({
  icon: { width: 30, height: 30 },
  over: { position: 'absolute' },
  hidden: { opacity: 0 },
});
