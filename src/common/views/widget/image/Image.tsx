import { useEffect, useState } from 'react';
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
  const [loaded, setLoaded] = useState<string>();
  const box = circle ? roundBox(style) : style;
  const picture = drawable(source);
  const placeholder = drawable(defaultSource);
  const address = typeof picture === 'number' ? undefined : picture?.uri;
  const { attempt, fail } = useAttempts(address);
  // An iPhone would show the picture of the last address until the next one has come.
  const key = `${attempt} ${address}`;

  if (typeof picture === 'number' || !placeholder || !picture) {
    return (
      <ToolkitImage
        key={key}
        {...props}
        source={picture ?? placeholder}
        style={box}
        resizeMode={resizeMode}
        onError={fail}
      />
    );
  }
  return (
    <View style={[box, styles.box]}>
      {loaded === picture.uri ? null : (
        <ToolkitImage source={placeholder} style={styles.picture} resizeMode={resizeMode} />
      )}
      <ToolkitImage
        key={key}
        {...props}
        source={picture}
        style={styles.picture}
        resizeMode={resizeMode}
        // It takes the default picture's place at once: fading in, as Android has it, it would blink.
        fadeDuration={0}
        onLoad={() => setLoaded(picture.uri)}
        onError={fail}
      />
    </View>
  );
}

/** The toolkit asks for a picture once. One that fails is tried again when the connection has gone and returned. */
function useAttempts(uri: string | undefined) {
  const [attempt, setAttempt] = useState(0);
  const [failed, setFailed] = useState<string>();
  const hasFailed = uri !== undefined && uri === failed;
  useEffect(() => {
    if (!hasFailed) return undefined;
    let wasOffline = false;
    return watchOnline((online) => {
      if (online && wasOffline) {
        setFailed(undefined);
        setAttempt((before) => before + 1);
      }
      wasOffline = !online;
    });
  }, [hasFailed]);
  return { attempt, fail: () => setFailed(uri) };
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
