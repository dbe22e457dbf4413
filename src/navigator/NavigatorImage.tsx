import { Image, StyleSheet, type ImageSourcePropType, type ImageStyle, type StyleProp } from 'react-native';

export interface NavigatorImageProps {
  image: ImageSourcePropType;
  style?: StyleProp<ImageStyle>;
  tintColor?: string;
}

/** A picture of the header, in the header's tint. */
export function NavigatorImage({ image, style, tintColor }: NavigatorImageProps) {
  return <Image source={image} resizeMode="contain" tintColor={tintColor} style={[styles.image, style]} />;
}

const styles = StyleSheet.create({ image: { width: 30, height: 30 } });
