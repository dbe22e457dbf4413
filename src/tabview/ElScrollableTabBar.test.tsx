import { Animated, I18nManager, ScrollView, StyleSheet, View, type ViewProps } from 'react-native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ElScrollableTabBar } from './ElScrollableTabBar';

const BAR = 300;
const WIDTHS = [100, 300, 200, 400, 500];
const NAMES = WIDTHS.map((_, page) => `标签${page}`);

const sum = (widths: readonly number[]) => widths.reduce((total, width) => total + width, 0);

/** A tab, the row that it lies in, and the bar around them: each wants to know its own layout. */
function measuredAt(page: number) {
  const found = [];
  for (let node = screen.getByRole('button', { name: RegExp(`标签${page}`) }); node; node = node.parent) {
    if (typeof node.type === 'string' && node.props.onLayout) found.push(node);
  }
  return found;
}

/** Tells the tabs (0), the row (1) or the bar (2) where they lie. */
function lay(part: number, widths = WIDTHS) {
  const tell = (page: number, x: number, width: number) => {
    const node = measuredAt(page)[part];
    if (node) fireEvent(node, 'layout', { nativeEvent: { layout: { x, y: 0, width, height: 44 } } });
  };
  if (part === 1) return tell(0, 0, sum(widths));
  if (part === 2) return tell(0, 0, BAR);
  widths.forEach((width, page) => {
    const before = sum(widths.slice(0, page));
    tell(page, I18nManager.isRTL ? sum(widths) - before - width : before, width);
  });
}

/** Where the underline stands in its row, and how far the row was scrolled last. */
function placed() {
  const views: { props: ViewProps }[] = screen.UNSAFE_getAllByType(View);
  const underline = views
    .map(({ props }) => StyleSheet.flatten(props.style))
    .find((style) => style?.height === 2);
  const { scrollTo } = screen.UNSAFE_getByType(ScrollView).instance;
  return { start: underline?.start, width: underline?.width, x: scrollTo.mock.lastCall?.[0].x };
}

function renderBar(position: number) {
  const scrollValue = new Animated.Value(position);
  const bar = (activeTab: number) => (
    <ElScrollableTabBar tabs={NAMES} activeTab={activeTab} scrollValue={scrollValue} />
  );
  const { rerender, unmount } = render(bar(position));
  return {
    unmount,
    scrollValue,
    moveTo: (value: number) => act(() => scrollValue.setValue(value)),
    activate: (page: number) => rerender(bar(page)),
  };
}

test.each([
  [[0, 1, 2], false, 350],
  [[2, 1, 0], false, 350],
  [[1, 2, 0], true, sum(WIDTHS) - BAR - 350],
])(
  'row and underline find their place when all is measured (order %j, right to left: %s)',
  (order, rtl, x) => {
    jest.replaceProperty(I18nManager, 'isRTL', rtl);
    const { moveTo } = renderBar(2);
    const { scrollTo } = screen.UNSAFE_getByType(ScrollView).instance;
    scrollTo.mockClear();
    for (const part of order) {
      expect(placed()).toMatchObject({ start: 0, width: 0 });
      lay(part);
    }
    expect(placed()).toEqual({ start: 400, width: 200, x });
    // Not for each of what may be hundreds of tabs.
    expect(scrollTo).toHaveBeenCalledTimes(1);
    moveTo(2.5);
    expect(placed()).toMatchObject({ start: 500, width: 300 });
    moveTo(4.1);
    expect(placed()).toMatchObject({ start: 500, width: 300 });
    jest.restoreAllMocks();
  },
);

test('tabs that change their widths take the underline along, though the pager stands still', () => {
  renderBar(1);
  [0, 1, 2].forEach((part) => lay(part));
  const wider = WIDTHS.map((width) => width + 20);
  [0, 1].forEach((part) => lay(part, wider));
  expect(placed()).toEqual({ start: 120, width: 320, x: 130 });
});

test('the row lets go of its width for tabs that grow, not for those that a phone rounds by a pixel', () => {
  renderBar(0);
  [0, 1, 2].forEach((part) => lay(part));
  const held = () => StyleSheet.flatten(measuredAt(0)[1]?.props.style).width;
  const grown = (by: number) => WIDTHS.map((width) => width + by);
  lay(0, grown(0.4));
  expect(held()).toBe(sum(WIDTHS));
  lay(0, grown(20));
  expect(held()).toBeUndefined();
});

test('a row that a hand has moved comes back on the way to the next page, not at once', () => {
  const { moveTo, activate } = renderBar(0);
  [0, 1, 2].forEach((part) => lay(part));
  const row = screen.UNSAFE_getByType(ScrollView);
  fireEvent(row, 'scrollBeginDrag');
  fireEvent.scroll(row, {
    nativeEvent: {
      contentOffset: { x: 1000 },
      contentSize: { width: 1500 },
      layoutMeasurement: { width: BAR },
    },
  });
  activate(4);
  moveTo(0.4);
  expect(placed().x).toBeCloseTo(1010);
  moveTo(4);
  expect(placed().x).toBe(1100);
});

test('a change of page draws two tabs anew, and a bar that is gone hears no more of the pager', () => {
  const scrollValue = new Animated.Value(0);
  const renderTab = jest.fn(() => null);
  const bar = (activeTab: number) => (
    <ElScrollableTabBar
      tabs={NAMES}
      activeTab={activeTab}
      scrollValue={scrollValue}
      renderTab={renderTab}
      tabStyle={{ height: 44 }}
    />
  );
  const { rerender, unmount } = render(bar(0));
  renderTab.mockClear();
  rerender(bar(0));
  expect(renderTab).not.toHaveBeenCalled();
  rerender(bar(3));
  expect(renderTab).toHaveBeenCalledTimes(2);
  expect(scrollValue.hasListeners()).toBe(true);
  unmount();
  expect(scrollValue.hasListeners()).toBe(false);
});

test('more than four tabs can be offered all at once; the page changes when the panel is gone', () => {
  const goToPage = jest.fn(() => expect(screen.queryByText('切换栏目')).toBeNull());
  const bar = (count: number) => (
    <ElScrollableTabBar showDropdown tabs={NAMES.slice(0, count)} activeTab={1} goToPage={goToPage} />
  );
  const { rerender } = render(bar(4));
  expect(screen.queryByRole('button', { name: '全部栏目' })).toBeNull();
  rerender(bar(5));
  fireEvent.press(screen.getByRole('button', { name: '全部栏目' }));
  expect(screen.getByRole('button', { name: '标签1', selected: true })).toBeOnTheScreen();
  fireEvent.press(screen.getAllByRole('button', { name: /标签3/ }).at(-1));
  expect(goToPage).toHaveBeenCalledWith(3);
  expect(goToPage).toHaveBeenCalledTimes(1);
});
