import { StyleSheet, TouchableOpacity } from 'react-native';
import type { Ad } from '../records';
import { texts } from '../texts';
import { openAd } from './openAd';
import { ShopImageView } from './ShopImageView';

/** The advertisement of a zone, as far as it has one. */
export function StoreAdView({ ad }: { ad?: Ad }) {
  if (!ad?.thumbnail) return null;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={texts.accessible.banner}
      style={styles.frame}
      onPress={() => openAd(ad)}
    >
      <ShopImageView dentryId={ad.thumbnail} style={styles.picture} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  frame: { marginBottom: 3 },
  picture: { width: '100%', aspectRatio: 375 / 120 },
});
