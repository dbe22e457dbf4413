import { Animated, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import * as StaticColor from '#/common/views/base/StaticColor';
import type { TabItemLook } from './ElTabItemView';
import { LangComponent } from './texts';

/* What all tab bars have in common: what they get, and what they hand to their tabs. */

/** The pager adds this to the bar that its screen returns. */
export interface PagerState {
  tabs: readonly string[];
  activeTab: number;
  goToPage: (page: number) => void;
  /** 0 on the first page, 1 on the second, and fractions between them while the pages move. */
  scrollValue: Animated.Value;
}

/** What a bar goes by until a pager has taken it in. */
export const NO_PAGER: PagerState = {
  tabs: [],
  activeTab: 0,
  goToPage: () => {},
  scrollValue: new Animated.Value(0),
};

/** Where the pager stands. The toolkit tells it only while it stops what moves the value; nothing does. */
export function positionOf(scrollValue: Animated.Value): number {
  let position = 0;
  scrollValue.stopAnimation((value) => {
    position = value;
  });
  return position;
}

export interface TabBarLook {
  backgroundColor?: string;
  activeTextColor?: string;
  inactiveTextColor?: string;
  style?: StyleProp<ViewStyle>;
  tabStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  /** The box behind the current tab's name. */
  textStylebg?: StyleProp<ViewStyle>;
  /** The box behind every other tab's name. */
  intextStylebg?: StyleProp<ViewStyle>;
  underlineStyle?: StyleProp<ViewStyle>;
  /** Screens give it to every bar; none of these two shows it. */
  underlayColor?: string;
  /** The host shows the page on an e-ink screen. */
  is_ink?: boolean;
}

export const ACTIVE_TEXT_COLOR = StaticColor.COLOR14;
export const INACTIVE_TEXT_COLOR = StaticColor.COLOR1;

const FEW_TABS = 2;

export function tabItemLook(bar: TabBarLook & PagerState, name: string, active: boolean): TabItemLook {
  const { activeTextColor = ACTIVE_TEXT_COLOR, inactiveTextColor = INACTIVE_TEXT_COLOR } = bar;
  const { readyselected, buttons } = LangComponent;
  return {
    accessible: true,
    accessibilityLabel: `${active ? readyselected : ''}${name}${buttons}`,
    accessibilityTraits: 'button',
    name,
    textColor: active ? activeTextColor : inactiveTextColor,
    textStyle: bar.textStyle,
    viewTextBgStyle: active ? bar.textStylebg : bar.intextStylebg,
    tabStyle: bar.tabStyle,
    fontSize: bar.tabs.length > FEW_TABS ? 15 : 17,
    is_ink: bar.is_ink,
  };
}
