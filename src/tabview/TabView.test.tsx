import { createRef } from 'react';
import { ScrollView, Text } from 'react-native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { TabView, type TabViewProps } from './TabView';

const WIDTH = 300;

const Page = ({ tabLabel }: { tabLabel: string }) => <Text>{`内容 ${tabLabel}`}</Text>;

function renderTabs(names: readonly string[], props?: TabViewProps) {
  const view = createRef<TabView>();
  const element = (labels: readonly string[]) => (
    <TabView ref={view} {...props}>
      {labels.map((name) => (
        <Page key={name} tabLabel={name} />
      ))}
    </TabView>
  );
  const { rerender } = render(element(names));
  const strip = () => screen.UNSAFE_getByType(ScrollView);
  fireEvent(strip(), 'layout', { nativeEvent: { layout: { width: WIDTH } } });
  return {
    goToPage: (page: number) => act(() => view.current?.goToPage(page)),
    /** The strip of pages passes these places. */
    pass: (...places: readonly number[]) => {
      for (const place of places) {
        fireEvent.scroll(strip(), {
          nativeEvent: {
            contentOffset: { x: place * WIDTH, y: 0 },
            contentSize: { width: names.length * WIDTH, height: 500 },
            layoutMeasurement: { width: WIDTH, height: 500 },
          },
        });
      }
    },
    grab: () => fireEvent(strip(), 'scrollBeginDrag'),
    letGo: () => fireEvent(strip(), 'scrollEndDrag'),
    change: (labels: readonly string[]) => rerender(element(labels)),
  };
}

const built = () =>
  screen
    .queryAllByText(/^内容/, { includeHiddenElements: true })
    .map(({ props }) => String(props.children).slice(3));

test('a page is built when it first comes into view, and kept', () => {
  const { grab, pass, letGo, goToPage } = renderTabs(['甲', '乙', '丙', '丁', '戊']);
  expect(built()).toEqual(['甲']);
  grab();
  expect(built()).toEqual(['甲']);
  pass(0.1);
  expect(built()).toEqual(['甲', '乙']);
  letGo();
  pass(0);
  goToPage(4);
  pass(3, 3.5, 4);
  expect(built()).toEqual(['甲', '乙', '戊']);
});

test('a change is told once, however the page came, and the position is whole at rest', () => {
  const onChangeTab = jest.fn();
  const onScroll = jest.fn();
  const onPageScrollStateChanged = jest.fn();
  const tabs = renderTabs(['甲', '乙', '丙', '丁'], { onChangeTab, onScroll, onPageScrollStateChanged });
  const told = () => onChangeTab.mock.calls.splice(0).flat();

  tabs.grab();
  tabs.pass(0.4, 0.7);
  tabs.letGo();
  expect(told()).toEqual([]);
  tabs.pass(0.9, 0.999, 1, 1);
  expect(told()).toEqual([{ i: 1, from: 0 }]);
  expect(onScroll.mock.calls.flat()).toEqual([0, 0.4, 0.7, 0.7, 0.9, 1]);
  expect(onPageScrollStateChanged.mock.calls.map(([event]) => event.nativeEvent.pageScrollState)).toEqual([
    'dragging',
    'settling',
    'idle',
  ]);

  tabs.grab();
  tabs.pass(1.6);
  tabs.letGo();
  tabs.pass(1.2, 1);
  expect(told()).toEqual([]);

  fireEvent.press(screen.getByRole('button', { name: /丁/ }));
  expect(told()).toEqual([{ i: 3, from: 1 }]);
  tabs.pass(2, 2.5);
  // A finger catches the pages on their way and pulls the old one back.
  tabs.grab();
  tabs.pass(2.2);
  tabs.letGo();
  tabs.pass(2);
  expect(told()).toEqual([{ i: 1, from: 3 }]);
  fireEvent.press(screen.getByRole('button', { name: /乙/ }));
  expect(told()).toEqual([]);
});

test('a pull past the last tab reports it twice, an arrival once', () => {
  const onScroll = jest.fn();
  const { grab, letGo, pass } = renderTabs(['甲', '乙'], { onScroll });
  grab();
  pass(0.8);
  letGo();
  pass(1, 1);
  expect(onScroll.mock.calls.flat().filter((position) => position === 1)).toHaveLength(1);
  onScroll.mockClear();
  grab();
  pass(1.1);
  letGo();
  expect(new Set(onScroll.mock.calls.flat())).toEqual(new Set([1]));
  expect(onScroll.mock.calls.length).toBeGreaterThan(1);
});

test('when the current page goes away, the last one that is left shows', () => {
  const onChangeTab = jest.fn();
  const { goToPage, pass, change } = renderTabs(['甲', '乙', '丙'], { onChangeTab });
  goToPage(2);
  pass(1, 2);
  change(['甲', '乙']);
  expect(onChangeTab).toHaveBeenLastCalledWith({ i: 1, from: 2 });
  expect(built()).toEqual(['甲', '乙']);
});

test('the first page keeps its place when the strip is laid out after it was told, or anew', () => {
  const onChangeTab = jest.fn();
  const { pass } = renderTabs(['甲', '乙', '丙'], { initialPage: 2, onChangeTab });
  const strip = screen.UNSAFE_getByType(ScrollView);
  const told = () => strip.instance.scrollTo.mock.lastCall?.[0].x;
  pass(0);
  expect(told()).toBe(2 * WIDTH);
  pass(2);
  expect(built()).toEqual(['丙']);

  fireEvent(strip, 'layout', { nativeEvent: { layout: { width: 2 * WIDTH } } });
  fireEvent(strip, 'contentSizeChange', 6 * WIDTH, 500);
  expect(told()).toBe(4 * WIDTH);
  expect(onChangeTab).not.toHaveBeenCalled();
});

test('a start page beyond the last one counts as the last, and is no change', () => {
  const onChangeTab = jest.fn();
  renderTabs(['甲', '乙'], { initialPage: 9, onChangeTab });
  expect(built()).toEqual(['乙']);
  expect(screen.getByRole('button', { name: /^已选中乙/ })).toBeOnTheScreen();
  expect(onChangeTab).not.toHaveBeenCalled();
});

test('a page that is asked for while a finger holds the strip comes once it lets go', () => {
  const onChangeTab = jest.fn();
  const { grab, pass, letGo, goToPage } = renderTabs(['甲', '乙', '丙'], { onChangeTab });
  const strip = screen.UNSAFE_getByType(ScrollView);
  grab();
  pass(0.3);
  goToPage(2);
  pass(0.6);
  strip.instance.scrollTo.mockClear();
  letGo();
  expect(strip.instance.scrollTo).toHaveBeenLastCalledWith({ x: 2 * WIDTH, y: 0, animated: true });
  pass(1, 1.5, 2);
  expect(onChangeTab.mock.calls).toEqual([[{ i: 2, from: 0 }]]);
});

test('a drag that the system has taken away ends with the next touch', () => {
  jest.useFakeTimers();
  const { grab, pass } = renderTabs(['甲', '乙']);
  const strip = screen.UNSAFE_getByType(ScrollView);
  grab();
  pass(0.1);
  strip.instance.scrollTo.mockClear();
  act(() => jest.advanceTimersByTime(1000));
  expect(strip.instance.scrollTo).not.toHaveBeenCalled();
  fireEvent(strip, 'touchStart');
  act(() => jest.advanceTimersByTime(300));
  expect(strip.instance.scrollTo).toHaveBeenLastCalledWith({ x: 0, y: 0, animated: false });
});
