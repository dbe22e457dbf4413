import { Children, Component, cloneElement, createRef, isValidElement } from 'react';
import type { Key, ReactElement, ReactNode } from 'react';
import {
  Animated,
  Dimensions,
  PixelRatio,
  ScrollView,
  StyleSheet,
  View,
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import clamp from 'lodash/clamp';
import isUndefined from 'lodash/isUndefined';
import omitBy from 'lodash/omitBy';
import { DefaultTabBar } from './DefaultTabBar';
import { positionAt, tradedPlace, type Detour } from './detour';
import { fromOtherEdge } from './fromOtherEdge';
import { PageSlot } from './PageSlot';
import type { PagerState, TabBarLook } from './tabBar';

export type PageScrollState = 'idle' | 'dragging' | 'settling';

export interface TabViewProps {
  /** A page each; the property `tabLabel` of a page is the name of its tab. */
  children?: ReactNode;
  initialPage?: number;
  /** The bar with the screen's own settings. The pager adds its state, and those `tabBar…` that are set. */
  renderTabBar?: () => ReactElement<TabBarLook & Partial<PagerState>> | null;
  style?: StyleProp<ViewStyle>;
  /** The page is on an e-ink screen, which shows no smooth motion. */
  is_ink?: boolean;
  scrollWithoutAnimation?: boolean;
  tabBarUnderlineStyle?: StyleProp<ViewStyle>;
  tabBarBackgroundColor?: string;
  tabBarActiveTextColor?: string;
  tabBarInactiveTextColor?: string;
  tabBarTextStyle?: StyleProp<TextStyle>;
  /** Once for each change of page; the page that shows first is none. */
  onChangeTab?: (change: { i: number; from: number }) => void;
  /**
   * The position in tabs, a whole number at rest. It comes again and again while a finger drags, also
   * where the pages cannot follow: so a pull past the last tab can be told from its arrival.
   */
  onScroll?: (position: number) => void;
  onPageScrollStateChanged?: (event: { nativeEvent: { pageScrollState: PageScrollState } }) => void;
}

type Page = ReactElement<{ tabLabel?: string }>;

interface State {
  children: ReactNode;
  pages: readonly Page[];
  tabs: readonly string[];
  width: number;
  page: number;
  /** The other page in view, while a finger moves them. */
  beside: number;
  /** The keys of all pages that have been in view. */
  seen: ReadonlySet<Key>;
  detour?: Detour;
}

function pagesOf(children: ReactNode) {
  const pages = Children.toArray(children).filter((child): child is Page => isValidElement(child));
  return { pages, tabs: pages.map(({ props }) => props.tabLabel ?? '') };
}

/**
 * Pages side by side under a tab bar, to be swiped or chosen by their tabs. A page is built when it first
 * comes into view, and kept from then on.
 */
export class TabView extends Component<TabViewProps, State> {
  private readonly scrollValue = new Animated.Value(this.props.initialPage ?? 0);
  private readonly strip = createRef<ScrollView>();
  private scrollState: PageScrollState = 'idle';
  /** Where the strip of pages stands, in pages, and which place between the tabs that is. */
  private slot = this.props.initialPage ?? 0;
  private position = this.props.initialPage ?? 0;
  /** Where the strip goes by itself; nothing while a finger moves it. */
  private heading?: number;
  /** Where it was told to stand at once, until it reports. */
  private jump? = this.props.initialPage;
  /** The width of a page as the strip shows it. */
  private laidOut = 0;
  private reported = this.props.initialPage ?? 0;

  override state: State = {
    children: undefined,
    pages: [],
    tabs: [],
    width: Dimensions.get('window').width,
    page: this.props.initialPage ?? 0,
    beside: this.props.initialPage ?? 0,
    seen: new Set(),
  };

  private readonly start = { x: this.state.page * this.state.width, y: 0 };

  static getDerivedStateFromProps({ children }: TabViewProps, state: State): Partial<State> {
    const { pages, tabs } = children === state.children ? state : pagesOf(children);
    const inView = [state.page, state.beside].flatMap((page) => pages[page]?.key ?? []);
    const seen = inView.every((key) => state.seen.has(key))
      ? state.seen
      : new Set([...state.seen, ...inView]);
    return { children, pages, tabs, seen };
  }

  override componentDidUpdate(_props: TabViewProps, before: State) {
    const { pages, page, detour } = this.state;
    if (page >= pages.length) this.goToPage(pages.length - 1, false);
    else if (detour !== before.detour) this.scrollTo(detour ? detour.beside : page, false);
  }

  /** Shows a page, with or without the slide that the screen's settings ask for. */
  goToPage = (page: number, animated = !this.props.scrollWithoutAnimation) => {
    if (page < 0 || page >= this.state.pages.length) return;
    if (page === this.slot && this.scrollState === 'idle') return;
    const from = this.state.page;
    const slides = animated && !this.props.is_ink;
    const far = page !== from && Math.abs(page - this.slot) >= 2;
    const detour = slides && far ? { from, beside: page - Math.sign(page - from), to: page } : undefined;
    this.heading = page;
    this.tell('settling');
    this.setState({ page, detour }, () => {
      this.scrollTo(page, slides);
      // A jump has no way, and a strip that stands there already reports nothing.
      if (!slides || page === this.slot) this.moveTo(page);
    });
    this.report(page);
  };

  private scrollTo(slot: number, animated: boolean) {
    const { width, pages } = this.state;
    const x = fromOtherEdge(slot * width, pages.length * width, width);
    this.jump = animated ? undefined : slot;
    this.strip.current?.scrollTo({ x, y: 0, animated });
  }

  /** Pages of another width begin elsewhere; only a strip that has been laid out can go there. */
  private align = (stripWidth: number) => {
    const { pages, page, detour } = this.state;
    const laidOut = Math.round(stripWidth / pages.length);
    if (laidOut === this.laidOut) return;
    this.laidOut = laidOut;
    this.scrollTo(tradedPlace(page, detour), false);
  };

  private measure = ({ nativeEvent }: LayoutChangeEvent) => {
    const { width } = nativeEvent.layout;
    if (width > 0 && width !== this.state.width) this.setState({ width });
  };

  private grab = () => {
    this.heading = undefined;
    this.jump = undefined;
    this.tell('dragging');
    this.moveTo(this.slot);
  };

  private release = () => {
    this.moveTo(this.slot);
    this.tell('settling');
    this.moveTo(this.slot);
  };

  private follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    const { width } = this.state;
    // A report from before a change of size says nothing about the present pages.
    if (Math.abs(layoutMeasurement.width - width) > 1) return;
    const at = fromOtherEdge(contentOffset.x, contentSize.width, layoutMeasurement.width) / width;
    const { jump } = this;
    this.jump = undefined;
    // Android may carry out a jump before the layout that it was meant for, which then undoes it.
    if (jump !== undefined && Math.round(at) !== jump) this.scrollTo(jump, false);
    else this.moveTo(at);
  };

  private moveTo(at: number) {
    const { width, pages, detour } = this.state;
    const dragged = this.scrollState === 'dragging';
    const nearest = Math.round(at);
    const pixelsAway = Math.abs(at - nearest) * width * PixelRatio.get();
    // Zoomed browsers round offsets to whole pixels; a phone that is a pixel away still moves.
    const rests = !dragged && pixelsAway < 0.9;
    const slot = rests ? nearest : at;
    const position = positionAt(slot, detour);
    this.slot = slot;
    if (position !== this.position || dragged) {
      this.position = position;
      this.scrollValue.setValue(position);
      this.props.onScroll?.(clamp(position, 0, pages.length - 1));
    }
    if (this.heading !== undefined && slot !== this.heading) return;
    if (rests) this.rest();
    else this.show();
  }

  /** The pages that a finger brings into view; the nearer one is the current one. */
  private show() {
    const { pages, detour, ...shown } = this.state;
    const pageAt = (slot: number) => tradedPlace(clamp(slot, 0, pages.length - 1), detour);
    const nearest = Math.round(this.slot);
    const page = pageAt(nearest);
    const beside = pageAt(nearest + Math.sign(this.slot - nearest));
    if (page !== shown.page || beside !== shown.beside) this.setState({ page, beside });
  }

  private rest() {
    const { detour, ...shown } = this.state;
    const page = tradedPlace(this.slot, detour);
    this.heading = undefined;
    this.slot = page;
    if (detour || page !== shown.page) this.setState({ page, detour: undefined });
    this.tell('idle');
    this.report(page);
  }

  private tell(pageScrollState: PageScrollState) {
    if (pageScrollState === this.scrollState) return;
    this.scrollState = pageScrollState;
    this.props.onPageScrollStateChanged?.({ nativeEvent: { pageScrollState } });
  }

  private report(i: number) {
    const from = this.reported;
    if (i === from) return;
    this.reported = i;
    this.props.onChangeTab?.({ i, from });
  }

  private renderTabBar() {
    const { renderTabBar = () => <DefaultTabBar />, ...props } = this.props;
    const { tabs, page } = this.state;
    const settings: TabBarLook = {
      underlineStyle: props.tabBarUnderlineStyle,
      backgroundColor: props.tabBarBackgroundColor,
      activeTextColor: props.tabBarActiveTextColor,
      inactiveTextColor: props.tabBarInactiveTextColor,
      textStyle: props.tabBarTextStyle,
    };
    const { goToPage, scrollValue } = this;
    const bar = renderTabBar();
    return (
      bar &&
      cloneElement(bar, { ...omitBy(settings, isUndefined), tabs, activeTab: page, goToPage, scrollValue })
    );
  }

  override render() {
    const { pages, page: current, width, seen, detour } = this.state;
    return (
      <View style={[styles.pager, this.props.style]}>
        {this.renderTabBar()}
        <ScrollView
          ref={this.strip}
          horizontal
          pagingEnabled
          directionalLockEnabled
          automaticallyAdjustContentInsets={false}
          keyboardShouldPersistTaps="handled"
          // A tap on the status bar belongs to the list in the page.
          scrollsToTop={false}
          showsHorizontalScrollIndicator={false}
          scrollEventThrottle={1}
          // Else Android gives drags to a pager around this one.
          nestedScrollEnabled
          contentOffset={this.start}
          style={styles.strip}
          contentContainerStyle={{ width: pages.length * width }}
          onLayout={this.measure}
          onContentSizeChange={this.align}
          onScroll={this.follow}
          onScrollBeginDrag={this.grab}
          onScrollEndDrag={this.release}
        >
          {pages.map((page, index) =>
            page.key !== null && seen.has(page.key) ? (
              <PageSlot
                key={page.key}
                start={tradedPlace(index, detour) * width}
                width={width}
                current={index === current}
              >
                {page}
              </PageSlot>
            ) : null,
          )}
        </ScrollView>
      </View>
    );
  }
}

const styles = StyleSheet.create({
  pager: { flex: 1 },
  strip: { flex: 1 },
});
