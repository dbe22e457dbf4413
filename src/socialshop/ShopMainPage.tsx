import { useCallback, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import * as StaticColor from '#/common/views/base/StaticColor';
import { ShortCut } from '#/common/views/widget/shortcut/ShortCut';
import { listen } from '#/host/eventCenter';
import { tryTo } from '#/host/hostAnswer';
import { goPage } from '#/host/kitestack';
import { nativeModule } from '#/host/nativeModules';
import { watchOnline } from '#/host/network';
import { isIOS } from '#/host/platform';
import { followUser } from '#/host/user';
import { BalanceView, type BalanceViewHandle } from './BalanceView';
import { distinct } from './goods/distinct';
import { BANNER_RATIO, ShopBanner } from './goods/ShopBanner';
import { StoreViewFactory } from './goods/StoreViewFactory';
import { BAR_HEIGHT, ShopFrame, type HeaderProps } from './ShopFrame';
import { useShopData } from './useShopData';

/** The start page of the shop. */
export function ShopMainPage({ headerProps }: { headerProps?: HeaderProps }) {
  const shop = useShopData();
  const { isComplete, requestData, refresh, forgetUser, requestCartAmount } = shop;
  const balance = useRef<BalanceViewHandle>(null);

  const refreshBalance = useCallback(() => {
    balance.current?.refreshBalanceView();
    if (isIOS()) {
      tryTo('refresh its balance', () => nativeModule('SocialShopBalanceViewManager')?.refreshBalanceView());
    }
  }, []);
  const refreshAll = useCallback(() => {
    refreshBalance();
    refresh();
  }, [refreshBalance, refresh]);
  const beginAnew = useCallback(() => {
    balance.current?.forgetBalance();
    forgetUser();
    refreshAll();
  }, [forgetUser, refreshAll]);

  // Whoever goes on with a renewed session sees no sign of that.
  const refreshQuietly = useCallback(() => {
    refreshBalance();
    requestData();
  }, [refreshBalance, requestData]);

  useEffect(requestData, [requestData]);
  useEffect(() => listen('social_rn_cart_num_refresh', requestCartAmount), [requestCartAmount]);
  useEffect(
    () => followUser(({ isOther }) => (isOther ? beginAnew() : refreshQuietly())),
    [beginAnew, refreshQuietly],
  );
  useEffect(
    () =>
      watchOnline((online) => {
        if (online && !isComplete.current) refreshAll();
      }),
    [isComplete, refreshAll],
  );

  return (
    <ShopFrame
      headerProps={headerProps}
      unreadCount={shop.unreadCount}
      refreshing={shop.refreshing}
      onRefresh={refreshAll}
    >
      <View style={shop.areAdsKnown ? styles.belowBar : styles.bannerToCome}>
        <ShopBanner adImages={shop.adImages} adList={shop.adList} />
      </View>
      <BalanceView ref={balance} />
      <View style={styles.separator} />
      {shop.shortCutList.length > 0 ? (
        <>
          <View style={styles.separator} />
          <ShortCut
            items={shop.shortCutList}
            columnNum={5}
            displayType={ShortCut.DISPLAY_ALL}
            style={styles.shortCuts}
            onItemClick={({ address }) => {
              if (address) goPage(address);
            }}
          />
        </>
      ) : null}
      <View style={styles.recommend}>
        {distinct(shop.recommend.map(StoreViewFactory.createRecommendViewItem))}
      </View>
      {distinct(shop.zones.map(StoreViewFactory.createZoneViewItem))}
    </ShopFrame>
  );
}

const styles = StyleSheet.create({
  // The bar lies over the banner. Without one the page still begins below the bar.
  belowBar: { minHeight: BAR_HEIGHT },
  bannerToCome: { aspectRatio: BANNER_RATIO },
  separator: { height: StyleSheet.hairlineWidth, backgroundColor: StaticColor.COLOR9 },
  shortCuts: { marginBottom: 5, backgroundColor: StaticColor.COLOR7 },
  recommend: { marginBottom: 2 },
});
