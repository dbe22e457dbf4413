import { startTransition, useEffect, useRef, useState } from 'react';
import {
  Image as ToolkitImage,
  StyleSheet,
  View,
  type ImageResizeMode,
  type ImageStyle,
  type ImageURISource,
  type StyleProp,
} from 'react-native';
import { watchOnline } from '#/host/network';

/** A packaged picture, or a remote one, whose address may be missing. */
export type Picture = number | { uri?: string | null };

export interface ImageProps {
  source?: Picture | null;
  /** Shows while there is no other picture: none given, still loading, or failed. */
  defaultSource?: Picture | null;
  /** The box; the picture is cut to its corners. */
  style?: StyleProp<ImageStyle>;
  resizeMode?: ImageResizeMode;
  /** Round, and as high as wide when the style gives no height. */
  circle?: boolean;
  accessible?: boolean;
  accessibilityLabel?: string;
}

/** A picture that always takes its box, whatever there is to show in it. */
export function Image({ source, defaultSource, style, circle, resizeMode = 'cover', ...props }: ImageProps) {
  const picture = drawable(source);
  const placeholder = drawable(defaultSource);
  const look = { ...props, resizeMode, style: circle ? roundBox(style) : style };
  if (typeof picture === 'number' || !picture)
    return <ToolkitImage {...look} source={picture ?? placeholder} />;
  // An iPhone would show the picture of the last address until the next one has come.
  return <RemoteImage key={picture.uri} {...look} picture={picture} placeholder={placeholder} />;
}

interface RemoteImageProps extends Omit<ImageProps, 'source' | 'defaultSource' | 'circle'> {
  picture: ImageURISource;
  placeholder?: number | ImageURISource;
}

function RemoteImage({ picture, placeholder, style, resizeMode, ...props }: RemoteImageProps) {
  const [isLoaded, setLoaded] = useState(false);
  const { attempt, fail } = useAttempts();
  const image = { ...props, source: picture, resizeMode, onError: fail };
  if (!placeholder) return <ToolkitImage key={attempt} {...image} style={style} />;
  return (
    <View style={[style, styles.box]}>
      {isLoaded ? null : <ToolkitImage source={placeholder} style={styles.picture} resizeMode={resizeMode} />}
      <ToolkitImage
        key={attempt}
        {...image}
        style={styles.picture}
        // It takes the default picture's place at once: fading in, as Android has it, it would blink.
        fadeDuration={0}
        // It lies over the default picture already. What iOS tells of a picture counts as urgent as a tap: with each one
        // a page would begin anew with what it draws bit by bit, and a long one would not go on until the last has come.
        onLoad={() => startTransition(() => setLoaded(true))}
      />
    </View>
  );
}

/** The toolkit asks for a picture once. One that fails is tried again when the connection has gone and returned. */
function useAttempts() {
  const [attempt, setAttempt] = useState(0);
  const endWatch = useRef(() => {});
  useEffect(() => () => endWatch.current(), []);
  const fail = () => {
    let wasOffline = false;
    endWatch.current();
    endWatch.current = watchOnline((online) => {
      if (online && wasOffline) {
        endWatch.current();
        setAttempt((before) => before + 1);
      }
      wasOffline = !online;
    });
  };
  return { attempt, fail };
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

const styles = StyleSheet.create({
  box: { overflow: 'hidden' },
  // A packaged picture would bring its own size.
  picture: { position: 'absolute', width: '100%', height: '100%' },
});
