import {
  Image as BrowserImage,
  StyleSheet,
  View,
  type ImageProps,
  type ImageResizeMode,
  type ImageURISource,
} from 'react-native-web';
import { resolveAssetSource } from './resolveAssetSource';

const FITS = {
  cover: 'cover',
  contain: 'contain',
  stretch: 'fill',
  center: 'scale-down',
  repeat: 'none',
  none: 'none',
} as const satisfies Record<ImageResizeMode, string>;

/**
 * A picture that the browser loads by itself. That of react-native-web draws itself again for each step of the
 * loading, which takes a fifth of the time in which a page full of pictures opens: it only colours pictures.
 */
function Image(props: ImageProps) {
  const { source, style, resizeMode = 'cover', onLoad, onError } = props;
  if (props.tintColor ?? StyleSheet.flatten(style)?.tintColor) return <BrowserImage {...props} />;
  const packaged = resolveAssetSource(source);
  const { uri } = packaged ?? (source as ImageURISource | undefined) ?? {};
  const size = packaged && { width: packaged.width, height: packaged.height };
  return (
    <View {...props} style={[size, style, styles.box]}>
      {uri ? (
        <img
          src={uri}
          // The view has the name.
          alt=""
          draggable={false}
          style={{ position: 'absolute', width: '100%', height: '100%', objectFit: FITS[resizeMode] }}
          onLoad={(event) => {
            event.currentTarget.style.visibility = 'visible';
            (onLoad as (() => void) | undefined)?.();
          }}
          // Else the browser's sign for broken pictures would cover what stands behind.
          onError={(event) => {
            event.currentTarget.style.visibility = 'hidden';
            (onError as (() => void) | undefined)?.();
          }}
        />
      ) : null}
    </View>
  );
}

export default Object.assign(Image, { resolveAssetSource, getSize: BrowserImage.getSize.bind(BrowserImage) });

const styles = StyleSheet.create({ box: { overflow: 'hidden' } });
