import { Fragment, type ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import * as StaticColor from '#/common/views/base/StaticColor';
import { ElTabItemView } from './ElTabItemView';
import { NO_PAGER, tabItemLook, type PagerState, type TabBarLook } from './tabBar';

export interface DefaultTabBarProps extends TabBarLook, Partial<PagerState> {
  /** Draws a tab in the bar's stead. */
  renderTab?: (name: string, page: number, active: boolean, goToPage: PagerState['goToPage']) => ReactNode;
}

/** The fixed bar, for few tabs: they share its width. */
export function DefaultTabBar({ renderTab, ...props }: DefaultTabBarProps) {
  const bar = { ...NO_PAGER, ...props };
  const { tabs, activeTab, goToPage, scrollValue } = bar;
  const share = 100 / tabs.length;
  return (
    <View style={[styles.bar, { backgroundColor: bar.backgroundColor }, bar.style]}>
      {tabs.map((name, page) => (
        <Fragment key={`${name}_${page}`}>
          {renderTab ? (
            renderTab(name, page, page === activeTab, goToPage)
          ) : (
            <ElTabItemView
              {...tabItemLook(bar, name, page === activeTab)}
              tabStyle={[styles.tab, bar.tabStyle]}
              onPress={() => goToPage(page)}
            />
          )}
        </Fragment>
      ))}
      {tabs.length > 0 ? (
        <Animated.View
          style={[
            styles.underline,
            {
              width: `${share}%`,
              start: scrollValue.interpolate({ inputRange: [0, 1], outputRange: ['0%', `${share}%`] }),
            },
            bar.underlineStyle,
          ]}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', height: 44, borderBottomWidth: 0.5, borderBottomColor: StaticColor.COLOR5 },
  tab: { flexBasis: 0, flexGrow: 1, flexShrink: 1, paddingHorizontal: 4 },
  underline: { position: 'absolute', bottom: 0, height: 2, backgroundColor: '#3298fd' },
});
