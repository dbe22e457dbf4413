import { FlatList, ScrollView } from 'react-native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { wait } from '#/common/testing/wait';

/* What a person does with the one list on the screen. */

/** Shows the list's end, wherever it is by now. */
export async function reachEnd(rows: number) {
  const [width, height] = [300, 500];
  const list = screen.UNSAFE_getByType(FlatList).findByType(ScrollView);
  fireEvent(list, 'layout', { nativeEvent: { layout: { width, height } } });
  fireEvent(list, 'contentSizeChange', width, rows * 100);
  fireEvent(list, 'scroll', {
    nativeEvent: {
      contentOffset: { x: 0, y: rows * 100 - height },
      contentSize: { width, height: rows * 100 },
      layoutMeasurement: { width, height },
    },
  });
  // Until then a list that has not grown may still draw rows.
  await wait(1000);
}

export async function refresh() {
  act(() => void screen.UNSAFE_getByType(FlatList).props.refreshControl.props.onRefresh());
  await wait();
}

/** The numbers in the ids of the rows' news. */
export const shown = () =>
  screen
    .UNSAFE_getByType(FlatList)
    .props.data.map(({ id }: { id: string }) => id.slice(1))
    .join();

export const numbers = (first: number, last: number) =>
  Array.from({ length: last - first + 1 }, (_, index) => first + index).join();

/** A page of news, newest first; only the first has a picture. */
export const newsPage = (first: number, count: number) => ({
  items: Array.from({ length: count }, (_, index) => ({
    id: `n${first + index}`,
    title: `news ${first + index}`,
    thumbnail: index ? '' : 'file',
    publish_time: 1000 - first - index,
    layout: 1,
    hits: 1,
    topic_flag: -1,
  })),
});
