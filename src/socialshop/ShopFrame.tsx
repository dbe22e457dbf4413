import { useMemo, useRef, useState, type ReactNode } from 'react';
import { RefreshControl, ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import * as StaticColor from '#/common/views/base/StaticColor';
import { Image } from '#/common/views/widget/image/Image';
import { isIOS } from '#/host/platform';
import { UIConfig } from '#/skin/UIConfig';
import { CustomNavBar, type CustomNavBarProps } from './bar/CustomNavBar';
import { ShopButtons } from './bar/ShopButtons';
import toTop from './res/social_mall_button_top.png';
import { texts } from './texts';

const { APPBAR_HEIGHT, STATUSBAR_HEIGHT } = UIConfig;
export const BAR_HEIGHT = APPBAR_HEIGHT + (isIOS() ? STATUSBAR_HEIGHT : 0);
/** The bar is all there once its lower edge has come so far down the page: to that of the banner, on most phones. */
const FADE_END = 205;

export type HeaderProps = Partial<CustomNavBarProps>;

export interface ShopFrameProps {
  headerProps?: HeaderProps;
  /** How much is in the cart. */
  unreadCount: number;
  refreshing: boolean;
  onRefresh: () => void;
  children: ReactNode;
}

/**
 * The scrolling page with what lies over it: the bar, which comes as the page scrolls, and then a button that leads
 * back to the top. Scrolling draws these anew and nothing of the page, and what comes into the page none of these.
 */
export function ShopFrame({ headerProps, unreadCount, refreshing, onRefresh, children }: ShopFrameProps) {
  const scroll = useRef<ScrollView>(null);
  const [backgroundAlpha, setBackgroundAlpha] = useState(0);
  // Icons only change when the bar is all there.
  const iconAlpha = Math.floor(backgroundAlpha);
  const buttons = useMemo(
    () => <ShopButtons unreadCount={unreadCount} backgroundAlpha={iconAlpha} />,
    [unreadCount, iconAlpha],
  );

  const follow = (offset: number) => {
    // Beyond both ends the bar looks the same.
    setBackgroundAlpha(Math.min(1, Math.max(0, offset / (FADE_END - BAR_HEIGHT))));
  };

  return (
    <View style={styles.page}>
      <ScrollView
        ref={scroll}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => follow(nativeEvent.contentOffset.y)}
        refreshControl={
          <RefreshControl
            refreshing={refreshing}
            onRefresh={onRefresh}
            // It turns clear of what lies over the page's upper edge: on Android of the bar, on iOS of a notch, where
            // it comes to stand in front of the banner.
            progressViewOffset={isIOS() ? STATUSBAR_HEIGHT : APPBAR_HEIGHT}
            style={styles.refresh}
          />
        }
        contentContainerStyle={styles.content}
      >
        {children}
      </ScrollView>
      <CustomNavBar
        right={buttons}
        backButtonAccessibility={texts.accessible.back}
        {...headerProps}
        backgroundAlpha={backgroundAlpha}
        style={styles.bar}
      />
      {backgroundAlpha > 0 ? (
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={texts.accessible.scrollToTop}
          activeOpacity={0.8}
          style={styles.toTop}
          onPress={() => scroll.current?.scrollTo({ y: 0, animated: true })}
        >
          <Image source={toTop} style={styles.toTopPicture} />
        </TouchableOpacity>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: StaticColor.COLOR10 },
  refresh: { zIndex: 1 },
  content: { paddingBottom: 70 },
  bar: { position: 'absolute', top: 0, start: 0, end: 0, pointerEvents: 'box-none' },
  toTop: { position: 'absolute', bottom: 20, end: 20 },
  toTopPicture: { width: 44, height: 44 },
});
