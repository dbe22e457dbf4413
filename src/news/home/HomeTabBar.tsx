import { useState } from 'react';
import { StyleSheet, TouchableOpacity, type LayoutChangeEvent } from 'react-native';
import { format } from '#/common/utils/textTable';
import { QZText } from '#/common/views/QZText';
import { Image } from '#/common/views/widget/image/Image';
import { skinColors } from '#/skin/skinColors';
import { DefaultTabBar } from '#/tabview/DefaultTabBar';
import { ElScrollableTabBar } from '#/tabview/ElScrollableTabBar';
import type { PagerState } from '#/tabview/tabBar';
import { DynamicColorKey } from '../constants/DynamicColorKey';
import { useEvent } from '../events';
import arrowDown from '../res/general_arrow_down_icon_normal.png';
import arrowUp from '../res/general_arrow_up_icon_normal.png';
import { texts } from '../texts';
import type { HomeLayout } from './homeLayout';

/** A bar whose tabs have menus is higher than the others. */
export const MENU_BAR_HEIGHT = 55;

const {
  NAVIGATION_TITLE_SECOND_PRESSED_COLOR: ACTIVE,
  NAVIGATION_TITLE_SECOND_COLOR: INACTIVE,
  NAVIGATION_TITLE_SECOND_LINE_COLOR: LINE,
  NAVIGATION_TITLE_SECOND_BG_COLOR: BACKGROUND,
} = DynamicColorKey;

export interface HomeTabBarProps extends Partial<PagerState> {
  layout: HomeLayout;
  /** Which page of the home the bar belongs to. */
  parentKey: string;
  /** Hears of a tap on the tab whose page shows. */
  onPressCurrent: (page: number) => void;
}

/** The bar of a news home, in the form that its layout asks for. */
export function HomeTabBar({ layout, parentKey, onPressCurrent, ...pager }: HomeTabBarProps) {
  const { tabs, bar, button } = layout;
  if (!bar) return null;

  const hasMenus = bar === 'expanding';
  const { tab_selected, tab_default } = texts.accessible;
  const renderTab = (
    name: string,
    page: number,
    active: boolean,
    goToPage: PagerState['goToPage'],
    onLayout?: (event: LayoutChangeEvent) => void,
  ) => (
    <TouchableOpacity
      key={page}
      accessibilityRole="button"
      accessibilityLabel={format(active ? tab_selected : tab_default, name, tabs.length, page + 1)}
      style={[styles.tab, bar === 'shared' ? styles.share : null]}
      onPress={() => (active ? onPressCurrent(page) : goToPage(page))}
      onLayout={onLayout}
    >
      <QZText
        numberOfLines={1}
        style={[
          styles.name,
          { color: skinColors[active ? ACTIVE : INACTIVE], fontSize: hasMenus ? 14 : 15 },
          // A bar that scrolls would shift with the width of its tabs.
          active && bar === 'shared' ? styles.current : null,
        ]}
      >
        {name}
      </QZText>
      {hasMenus && tabs[page]?.items.length ? <MenuArrow parentKey={parentKey} active={active} /> : null}
    </TouchableOpacity>
  );

  const look = {
    ...pager,
    renderTab,
    backgroundColor: skinColors[BACKGROUND],
    underlineStyle: { height: hasMenus ? 0 : 2, backgroundColor: skinColors[LINE] },
    style: { height: hasMenus ? MENU_BAR_HEIGHT : 45 },
  };
  if (bar === 'shared') return <DefaultTabBar {...look} />;
  return <ElScrollableTabBar {...look} tabsContainerStyle={button ? styles.clearOfButton : null} />;
}

/** Points up while the menu of the tab that shows is open. */
function MenuArrow({ parentKey, active }: { parentKey: string; active: boolean }) {
  const [isOpen, setOpen] = useState(false);
  useEvent('CLASSIFICATION_BUTTON_TOGGLE', (opens, key) => {
    if (key === parentKey) setOpen(opens);
  });
  return <Image source={active && isOpen ? arrowUp : arrowDown} resizeMode="contain" style={styles.arrow} />;
}

const styles = StyleSheet.create({
  clearOfButton: { paddingEnd: 69 },
  tab: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', paddingHorizontal: 12 },
  share: { flex: 1, paddingHorizontal: 4 },
  name: { flexShrink: 1 },
  current: { fontWeight: 'bold' },
  arrow: { width: 10, height: 10, marginStart: 4 },
});
