import { Component, createRef, type ReactNode } from 'react';
import {
  Animated,
  Dimensions,
  ScrollView,
  StyleSheet,
  View,
  type LayoutChangeEvent,
  type LayoutRectangle,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import isEqual from 'lodash/isEqual';
import { replacing } from '#/common/utils/secondTap';
import * as StaticColor from '#/common/views/base/StaticColor';
import { isRTL } from '#/host/platform';
import { ALL_TABS_BUTTON_WIDTH, AllTabsButton } from './AllTabsButton';
import { DropdownItemModal } from './DropdownItemModal';
import { ElTabItemView } from './ElTabItemView';
import { fromOtherEdge } from './fromOtherEdge';
import { sameLook } from './sameLook';
import { NO_PAGER, positionOf, tabItemLook, type PagerState, type TabBarLook } from './tabBar';
import {
  between,
  mirrored,
  partOfWay,
  scrollTarget,
  splitPosition,
  underlineAt,
  type TabMeasurement,
} from './tabGeometry';
import { LangComponent } from './texts';

/** A bar with more tabs than these can offer them all at once. */
const FEW_TABS = 4;

type GoToPage = PagerState['goToPage'];
type LayoutHandler = (event: LayoutChangeEvent) => void;

export interface ScrollableTabBarProps extends TabBarLook, PagerState {
  /** The look of the row of tabs inside the bar. */
  tabsContainerStyle?: StyleProp<ViewStyle>;
  /** Draws a tab in the bar's stead. The bar must hear of the tab's layouts: the underline goes by them. */
  renderTab?: (
    name: string,
    page: number,
    active: boolean,
    goToPage: GoToPage,
    onLayout: LayoutHandler,
  ) => ReactNode;
  /** Hears how the row of tabs scrolls. */
  onScroll?: (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
  showDropdown: boolean;
  dropdownTitle: string;
  /** What stays clear above the drop-down, the status bar of iOS aside. */
  dropdownModalMarginTop: number;
  tabWidthFixed: boolean;
}

interface State {
  /** The width that the row of tabs is held to; without it the row is as wide as its tabs. */
  _containerWidth?: number;
}

/**
 * The bar for many tabs: they scroll, and the current one stays in the middle. Row and underline follow the
 * pager's position frame by frame, past React, as soon as all that they need has been measured.
 */
export class ElScrollableTabBar extends Component<ScrollableTabBarProps, State> {
  static defaultProps = {
    ...NO_PAGER,
    showDropdown: false,
    dropdownTitle: LangComponent.dropdownTitle,
    dropdownModalMarginTop: 0,
    tabWidthFixed: true,
  };

  override state: State = {};

  private readonly _tabsMeasurements: (TabMeasurement | undefined)[] = [];
  private _tabContainerMeasurements?: LayoutRectangle;
  private _containerMeasurements?: LayoutRectangle;
  private readonly _leftTabUnderline = new Animated.Value(0);
  private readonly _widthTabUnderline = new Animated.Value(0);
  private readonly row = createRef<ScrollView>();
  private readonly dropdownModalRef = createRef<DropdownItemModal>();
  private listener = '';
  private drawn?: {
    settings: Omit<ScrollableTabBarProps, 'activeTab'>;
    activeTab: number;
    items: readonly ReactNode[];
  };

  /** The pager's position that row and underline show. */
  private position?: number;
  private pageOffset = 0;

  private rowOffset = 0;
  /** A hand has moved the row since the pager did. */
  private handled = false;
  /** Where it left the row, and where the pager stood. The pager's next move brings the row back gently. */
  private astray?: { offset: number; since: number };

  override componentDidMount() {
    this.listener = this.props.scrollValue.addListener(this.updateView);
  }

  /** Screens make the bar anew whenever the pager draws, mostly with the same settings. */
  override shouldComponentUpdate(props: ScrollableTabBarProps, state: State) {
    return state !== this.state || props.renderTab !== this.props.renderTab || !sameLook(props, this.props);
  }

  override componentDidUpdate({ tabs }: ScrollableTabBarProps) {
    if (this.state._containerWidth !== undefined && !isEqual(tabs, this.props.tabs)) this.releaseRow();
  }

  override componentWillUnmount() {
    this.props.scrollValue.removeListener(this.listener);
  }

  /** Lets the row take its own width, to be measured anew. */
  private releaseRow() {
    this.setState({ _containerWidth: undefined });
  }

  measureTab(page: number, { nativeEvent }: LayoutChangeEvent) {
    const { x, width, height } = nativeEvent.layout;
    const before = this._tabsMeasurements[page];
    this._tabsMeasurements[page] = { left: x, right: x + width, width, height };
    // A font that came late makes names wider than the row was held to. Phones round widths to pixels by where
    // a tab stands, so a smaller change says nothing, and would come back with each layout.
    if (before && Math.abs(before.width - width) > 1) this.releaseRow();
    const { position } = splitPosition(positionOf(this.props.scrollValue));
    if (page === position || page === position + 1) this.placeAgain();
  }

  onTabContainerLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    this._tabContainerMeasurements = nativeEvent.layout;
    const { width } = nativeEvent.layout;
    if (width !== this.state._containerWidth) this.setState({ _containerWidth: width });
    this.placeAgain();
  };

  onContainerLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    const before = this._containerMeasurements;
    this._containerMeasurements = nativeEvent.layout;
    if (before && before.width !== nativeEvent.layout.width) this.releaseRow();
    this.placeAgain();
  };

  private placeAgain() {
    this.updateView({ value: positionOf(this.props.scrollValue) }, true);
  }

  /** What was measured anew moves row and underline even where the pager stands still. */
  updateView = ({ value }: { value: number }, measured = false) => {
    const { position, fraction } = splitPosition(value);
    const last = this.props.tabs.length - 1;
    if (value < 0 || value > last) return;
    if (!this.necessarilyMeasurementsCompleted(position, position === last)) return;
    if (!measured && position === this.position && fraction === this.pageOffset) return;

    if (measured) this.astray = undefined;
    else if (this.handled && this.position !== undefined) {
      this.astray = { offset: this.rowOffset, since: this.position + this.pageOffset };
    }
    this.handled = false;
    this.position = position;
    this.pageOffset = fraction;
    this.updateTabPanel(position, fraction);
    this.updateTabUnderline(position, fraction, last + 1);
  };

  necessarilyMeasurementsCompleted(page: number, isLast: boolean): boolean {
    const nextIsKnown = isLast || this._tabsMeasurements[page + 1] !== undefined;
    const allIsLaidOut = Boolean(this._tabContainerMeasurements && this._containerMeasurements);
    return this._tabsMeasurements[page] !== undefined && nextIsKnown && allIsLaidOut;
  }

  private tabAt(page: number): TabMeasurement | undefined {
    const tab = this._tabsMeasurements[page];
    const row = this._tabContainerMeasurements;
    return tab && row && isRTL() ? mirrored(tab, row.width) : tab;
  }

  private rowTarget(position: number, fraction: number): number {
    const tab = this.tabAt(position);
    const bar = this._containerMeasurements;
    return tab && bar ? scrollTarget(bar.width, tab, this.tabAt(position + 1), fraction) : 0;
  }

  updateTabPanel(position: number, fraction: number) {
    let offset = this.rowTarget(position, fraction);
    if (this.astray) {
      const { offset: from, since } = this.astray;
      const { activeTab } = this.props;
      const done = partOfWay(since, activeTab, position + fraction);
      // On a long way the tabs between would drag the row to and fro.
      const goal = Math.abs(activeTab - since) > 1 ? this.rowTarget(activeTab, 0) : offset;
      offset = between(from, goal, done);
      if (done === 1) this.astray = undefined;
    }
    const rowWidth = this._tabContainerMeasurements?.width ?? 0;
    const contentWidth = rowWidth + (this.offersAllTabs() ? ALL_TABS_BUTTON_WIDTH : 0);
    const x = fromOtherEdge(offset, contentWidth, this._containerMeasurements?.width ?? 0);
    this.row.current?.scrollTo({ x, y: 0, animated: false });
  }

  updateTabUnderline(position: number, fraction: number, count: number) {
    const tab = this.tabAt(position);
    if (!tab) return;
    const isLast = position === count - 1;
    const { left, width } = underlineAt(tab, isLast ? tab : this.tabAt(position + 1), fraction);
    this._leftTabUnderline.setValue(left);
    this._widthTabUnderline.setValue(width);
  }

  renderTab = (name: string, page: number, active: boolean, goToPage: GoToPage, onLayout: LayoutHandler) => (
    <ElTabItemView
      key={`${name}_${page}`}
      {...tabItemLook(this.props, name, active)}
      tabWidthFixed={this.props.tabWidthFixed}
      onPress={() => goToPage(page)}
      onLayout={onLayout}
    />
  );

  private onRowScroll = (event: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, contentSize, layoutMeasurement } = event.nativeEvent;
    this.rowOffset = fromOtherEdge(contentOffset.x, contentSize.width, layoutMeasurement.width);
    this.props.onScroll?.(event);
  };

  private onRowDrag = () => {
    this.handled = true;
  };

  // The row is going to move, and another tab comes under the finger.
  private switchTo: GoToPage = replacing((page) => this.props.goToPage(page));

  /** A change of page draws two tabs anew, however many there are. */
  private renderTabs(): readonly ReactNode[] {
    const { activeTab, ...settings } = this.props;
    const { tabs, renderTab = this.renderTab } = settings;
    const before = this.drawn;
    const same = before?.settings.renderTab === settings.renderTab && sameLook(before?.settings, settings);
    const items = tabs.map((name, page) => {
      const active = page === activeTab;
      if (same && active === (page === before?.activeTab)) return before?.items[page];
      return renderTab(name, page, active, this.switchTo, (event) => this.measureTab(page, event));
    });
    this.drawn = { settings, activeTab, items };
    return items;
  }

  private offersAllTabs() {
    return this.props.showDropdown && this.props.tabs.length > FEW_TABS;
  }

  getMoreIcon() {
    return this.offersAllTabs() ? (
      <AllTabsButton onPress={() => this.dropdownModalRef.current?.show()} />
    ) : null;
  }

  getShowMoreModal() {
    if (!this.offersAllTabs()) return null;
    const { dropdownModalMarginTop, dropdownTitle, activeTab, tabs, goToPage } = this.props;
    const settings = { dropdownModalMarginTop, dropdownTitle, activeTab, tabs, goToPage };
    return <DropdownItemModal ref={this.dropdownModalRef} {...settings} />;
  }

  override render() {
    const { backgroundColor, style, tabsContainerStyle, underlineStyle } = this.props;
    return (
      <View style={[styles.bar, { backgroundColor }, style]} onLayout={this.onContainerLayout}>
        <ScrollView
          ref={this.row}
          horizontal
          automaticallyAdjustContentInsets={false}
          bounces={false}
          overScrollMode="never"
          // Else Android gives drags to a pager around the bar.
          nestedScrollEnabled
          directionalLockEnabled
          scrollsToTop={false}
          showsHorizontalScrollIndicator={false}
          scrollEventThrottle={16}
          contentContainerStyle={this.offersAllTabs() ? styles.clearOfButton : null}
          onScroll={this.onRowScroll}
          onScrollBeginDrag={this.onRowDrag}
        >
          <View
            style={[
              styles.tabs,
              { minWidth: Dimensions.get('window').width, width: this.state._containerWidth },
              tabsContainerStyle,
            ]}
            onLayout={this.onTabContainerLayout}
          >
            {this.renderTabs()}
            <Animated.View
              style={[
                styles.underline,
                { start: this._leftTabUnderline, width: this._widthTabUnderline },
                underlineStyle,
              ]}
            />
          </View>
        </ScrollView>
        {this.getMoreIcon()}
        {this.getShowMoreModal()}
      </View>
    );
  }
}

const styles = StyleSheet.create({
  bar: { height: 44, borderBottomWidth: 0.5, borderBottomColor: StaticColor.COLOR5 },
  tabs: { flexDirection: 'row', justifyContent: 'space-around' },
  // Else the last tab could never leave the shade.
  clearOfButton: { paddingEnd: ALL_TABS_BUTTON_WIDTH },
  underline: { position: 'absolute', bottom: 0, height: 2, backgroundColor: '#3298fd' },
});
