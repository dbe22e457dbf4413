import { FlatList } from 'react-native';
import { fireEvent, screen } from '@testing-library/react-native';
import { fakeServices } from '#/common/testing/fakeServices';
import { wait } from '#/common/testing/wait';
import { openNews } from '../testing/openNews';
import { newsPage, numbers, reachEnd, refresh, shown } from '../testing/screenList';
import { timeFormat } from '../timeTexts';

jest.mock('../timeTexts', () => {
  const actual = jest.requireActual('../timeTexts');
  return { ...actual, timeFormat: jest.fn(actual.timeFormat) };
});

const COUNTERS = [200, { items: [{ comment_switch: true }, null, { comment_switch: true }] }] as const;

beforeEach(() => jest.useFakeTimers());

async function open(services: Parameters<typeof fakeServices>[0]) {
  const requests = fakeServices({ counters: COUNTERS, ...services });
  const getComponentConfig = (_question: unknown, ok: (text: string) => void) => ok('{"searchAccess":true}');
  const kitestack = { tov_kitestack: { getComponentConfig } };
  const host = openNews('newsTagPage', { tagId: "it's" }, { QzInstances: kitestack });
  await wait();
  return { host, pages: () => requests().flatMap(({ address }) => /page=\d+/.exec(address) ?? []), requests };
}

test('a list pages to its short page and shows what comes again once; a refresh starts anew', async () => {
  const { pages, requests } = await open({
    'page=1&': [200, newsPage(1, 20)],
    'page=2&': [200, newsPage(20, 20)],
    'page=3&': [200, newsPage(40, 7)],
  });
  const [first] = requests().filter(({ address }) => address.includes('/news?'));
  expect(first).toMatchObject({
    address:
      "https://news/news?tag=it's&page=1&size=20&type=H5News%2CImageTextNews%2CImageNews&scope_id=o1&scope_type=1",
    headers: { Authorization: 'MAC id="u1"' },
  });
  await reachEnd(20);
  expect(shown()).toBe(numbers(1, 39));
  await reachEnd(39);
  expect(shown()).toBe(numbers(1, 46));
  await reachEnd(46);
  expect(pages()).toEqual(['page=1', 'page=2', 'page=3']);
  await refresh();
  expect(shown()).toBe(numbers(1, 20));
  await reachEnd(20);
  expect(pages()).toEqual(['page=1', 'page=2', 'page=3', 'page=1', 'page=2']);
});

test('a page is full with a news that cannot be read', async () => {
  const items = [{ id: null }, ...newsPage(1, 19).items];
  const { pages } = await open({ 'page=1&': [200, { items }], 'page=2&': [200, newsPage(20, 7)] });
  await reachEnd(19);
  expect(shown()).toBe(numbers(1, 26));
  expect(pages()).toEqual(['page=1', 'page=2']);
});

test('pictures and comment switches complete a page, each news by its place', async () => {
  await open({ 'page=1&': [200, newsPage(1, 3)] });
  expect(screen.UNSAFE_getByType(FlatList).props.data).toMatchObject([
    { thumbnail: 'https://cs/file?size=160', commentSwitch: true },
    { thumbnail: '', commentSwitch: undefined },
    { thumbnail: '', commentSwitch: true },
  ]);
});

test('a page of no tag has no news, for the service would answer with all of them', async () => {
  const requests = fakeServices({ 'news?': [200, newsPage(1, 3)] });
  openNews('newsTagPage');
  await wait();
  expect(screen.getByText('暂无新闻')).toBeOnTheScreen();
  expect(requests().filter(({ address }) => address.includes('/news?'))).toEqual([]);
});

test('the search of the page keeps to the tag', async () => {
  const { host } = await open({ 'page=1&': [200, newsPage(1, 1)] });
  fireEvent.press(screen.getByRole('button', { name: '搜索新闻' }));
  expect(host.QzInstances.tov_kitestack?.goPage).toHaveBeenCalledWith({
    page: "cmp://com.qz.tov.component.rnnews/searchView?filter=tags%20eq%20'it''s'",
  });
});

test('a failure keeps what the list holds, and says so; an empty list can be pulled again', async () => {
  const { host } = await open({});
  expect(screen.getByText('网络异常，请检查网络')).toBeOnTheScreen();
  expect(host.QzInstances.tov_sys?.toast).toHaveBeenCalledTimes(1);
  fakeServices({ counters: COUNTERS, 'page=1&': [200, newsPage(1, 20)] });
  await refresh();
  await reachEnd(20);
  expect(shown()).toBe(numbers(1, 20));
  expect(host.QzInstances.tov_sys?.toast).toHaveBeenCalledTimes(2);
  fakeServices({ counters: COUNTERS, 'page=1&': [200, newsPage(1, 0)] });
  await refresh();
  expect(screen.getByText('暂无新闻')).toBeOnTheScreen();
});

test('reads count in the list, also for a row that is drawn anew', async () => {
  await open({ 'page=1&': [200, newsPage(1, 3)] });
  fireEvent.press(screen.getByText('news 2'));
  await wait(1000);
  expect(screen.getByText('新闻详情')).toBeOnTheScreen();
  expect(screen.UNSAFE_getByType(FlatList).props.data.map(({ hits }: { hits: number }) => hits)).toEqual([
    1, 2, 1,
  ]);
});

test('a new page leaves the rows above it alone: each is drawn once', async () => {
  jest.mocked(timeFormat).mockClear();
  await open({ 'page=1&': [200, newsPage(1, 20)], 'page=2&': [200, newsPage(21, 7)] });
  await reachEnd(20);
  await reachEnd(27);
  expect(
    jest
      .mocked(timeFormat)
      .mock.calls.map(([{ id }]) => id.slice(1))
      .join(),
  ).toBe(numbers(1, 27));
});
