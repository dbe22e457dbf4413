import { FlatList, Text } from 'react-native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useNextPage } from './useNextPage';

interface RowsProps {
  count: number;
  load: (() => void) | undefined;
}

function Rows({ count, load }: RowsProps) {
  const rows = Array.from({ length: count }, (_, row) => row);
  const nextPage = useNextPage({ last: rows.at(-1), load });
  return <FlatList {...nextPage} data={rows} renderItem={({ item }) => <Text>{item}</Text>} />;
}

/** A list that shows five rows at a time. */
function renderRows(count: number, drawn = count) {
  jest.useFakeTimers();
  const load = jest.fn();
  const { rerender, unmount } = render(<Rows count={count} load={load} />);
  const tell = (event: string, ...news: unknown[]) =>
    fireEvent(screen.UNSAFE_getByType(FlatList), event, ...news);
  const draw = (rows: number) => tell('contentSizeChange', 300, rows * 100);
  tell('layout', { nativeEvent: { layout: { height: 500 } } });
  draw(drawn);
  return {
    unmount,
    draw,
    scrollTo: (row: number) =>
      tell('scroll', {
        nativeEvent: { contentOffset: { y: row * 100 }, contentSize: {}, layoutMeasurement: {} },
      }),
    drag: () => tell('scrollBeginDrag'),
    load: (rows: number) => rerender(<Rows count={rows} load={undefined} />),
    show: (rows: number) => rerender(<Rows count={rows} load={load} />),
    /** How often it has loaded after so long. */
    loads(time = 100) {
      act(() => jest.advanceTimersByTime(time));
      return load.mock.calls.splice(0).length;
    },
  };
}

test('a list loads when its end comes near, once for each page', () => {
  const { loads, load, scrollTo, show, draw } = renderRows(20);
  expect(loads()).toBe(0);
  scrollTo(12);
  scrollTo(13);
  expect(loads()).toBe(1);
  load(20);
  scrollTo(15);
  expect(loads()).toBe(0);
  show(22);
  draw(22);
  expect(loads()).toBe(1);
  show(40);
  draw(40);
  expect(loads(1000)).toBe(0);
});

test('a short list loads on, also after a page that makes it no longer', () => {
  const { loads, show } = renderRows(3);
  expect(loads()).toBe(1);
  show(4);
  expect(loads(1000)).toBe(1);
});

test('a page that brings nothing is asked for again only by another drag, or after scrolling away and back', () => {
  const { loads, load, scrollTo, show, drag } = renderRows(20);
  scrollTo(15);
  expect(loads()).toBe(1);
  load(20);
  show(20);
  scrollTo(14);
  expect(loads(1000)).toBe(0);
  drag();
  expect(loads()).toBe(1);
  load(20);
  // While one is on its way, a drag asks for no further one.
  drag();
  show(20);
  expect(loads(1000)).toBe(0);
  scrollTo(0);
  expect(loads()).toBe(0);
  scrollTo(15);
  expect(loads()).toBe(1);
});

test('rows that are drawn late are no end, and a list that is gone loads nothing', () => {
  const { loads, draw, scrollTo, unmount } = renderRows(20, 5);
  expect(loads(50)).toBe(0);
  draw(10);
  expect(loads(50)).toBe(0);
  draw(20);
  expect(loads()).toBe(0);
  scrollTo(15);
  unmount();
  expect(loads()).toBe(0);
});
