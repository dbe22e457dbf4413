import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import * as StaticColor from '#/common/views/base/StaticColor';
import { Banner } from '#/common/views/widget/banner/Banner';
import type { Ads } from '../records';
import { texts } from '../texts';
import { openAd } from './openAd';

/** Width to height. */
export const BANNER_RATIO = 375 / 205;
const DOTS = { size: 6, color: StaticColor.COLOR7, activeColor: StaticColor.COLOR3 };

/** The ads at the top of the home. What they lead to stands in the order of the pictures. */
export const ShopBanner = memo(function ShopBanner({ adImages, adList }: Ads) {
  if (adImages.length === 0) return null;
  return (
    <View style={styles.frame}>
      <Banner
        banners={adImages}
        whRatio={BANNER_RATIO}
        dots={DOTS}
        accessibilityLabel={texts.accessible.banner}
        onPress={(index) => openAd(adList?.items?.[index])}
      />
    </View>
  );
});

const styles = StyleSheet.create({ frame: { backgroundColor: StaticColor.COLOR10 } });
