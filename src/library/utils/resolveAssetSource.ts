import { Image, type ImageResolvedAssetSource, type ImageSourcePropType } from 'react-native';

/** Where a picture lies and, for a packaged one, how large it is. */
export function resolveAssetSource(source: ImageSourcePropType): ImageResolvedAssetSource {
  return Image.resolveAssetSource(source);
}
