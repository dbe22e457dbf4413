import { PixelRatio, type ImageResolvedAssetSource, type ImageSourcePropType } from 'react-native-web';
import { getAssetByID } from 'react-native-web/dist/modules/AssetRegistry';

/** Where a packaged picture lies and how large it is, in the density that suits the screen best. */
export function resolveAssetSource(source?: ImageSourcePropType): ImageResolvedAssetSource | undefined {
  const asset = typeof source === 'number' ? getAssetByID(source) : undefined;
  if (!asset) return undefined;
  const wanted = PixelRatio.get();
  const scale = asset.scales.reduce((best, next) =>
    Math.abs(next - wanted) < Math.abs(best - wanted) ? next : best,
  );
  const { httpServerLocation, name, type, width, height } = asset;
  const suffix = scale === 1 ? '' : `@${scale}x`;
  return { uri: `${httpServerLocation}/${name}${suffix}.${type}`, width, height, scale };
}
