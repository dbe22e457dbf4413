import {
  ImageBackground,
  Image as ToolkitImage,
  StyleSheet,
  type ImageResizeMode,
  type ImageStyle,
  type ImageURISource,
  type StyleProp,
} from 'react-native';

/** A packaged picture, or a remote one, whose address may be missing. */
export type Picture = number | { uri?: string | null };

export interface ImageProps {
  source?: Picture | null;
  /** Shows while there is no other picture: none given, still loading, or failed. */
  defaultSource?: Picture | null;
  style?: StyleProp<ImageStyle>;
  /** Extra style of the default picture where it lies under the other one. */
  imageStyle?: StyleProp<ImageStyle>;
  resizeMode?: ImageResizeMode;
  /** Round, and as high as wide when the style gives no height. */
  circle?: boolean;
  accessibilityLabel?: string;
}

/** A picture that always takes its box, whatever there is to show in it. */
export function Image({
  source,
  defaultSource,
  style,
  imageStyle,
  circle,
  resizeMode = 'cover',
  ...props
}: ImageProps) {
  const box = circle ? roundBox(style) : style;
  const picture = drawable(source);
  const placeholder = drawable(defaultSource);

  if (typeof picture === 'number' || !placeholder || !picture) {
    return <ToolkitImage {...props} source={picture ?? placeholder} style={box} resizeMode={resizeMode} />;
  }
  const { borderRadius = 0, ...place } = StyleSheet.flatten(box) ?? {};
  return (
    <ImageBackground
      source={placeholder}
      style={[place, { borderRadius }]}
      imageStyle={[imageStyle, { borderRadius }]}
      resizeMode={resizeMode}
    >
      <ToolkitImage
        {...props}
        source={picture}
        style={[StyleSheet.absoluteFill, { borderRadius }]}
        resizeMode={resizeMode}
      />
    </ImageBackground>
  );
}

/** An address without a value is no picture. */
function drawable(picture: Picture | null | undefined): number | ImageURISource | undefined {
  if (typeof picture === 'number') return picture || undefined;
  return picture?.uri ? { uri: picture.uri } : undefined;
}

function roundBox(style: StyleProp<ImageStyle>): ImageStyle {
  const { width, height = width, ...rest } = StyleSheet.flatten(style) ?? {};
  return { ...rest, width, height, borderRadius: typeof width === 'number' ? width / 2 : 9999 };
}
