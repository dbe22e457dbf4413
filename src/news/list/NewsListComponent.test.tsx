import { fireEvent, screen } from '@testing-library/react-native';
import { fakeServices } from '#/common/testing/fakeServices';
import { wait } from '#/common/testing/wait';
import { openedPages } from '#/host/testing/fakeHost';
import { answer, categories, openHome, press } from '../testing/openHome';
import { newsPage, numbers, reachEnd, refresh, shown } from '../testing/screenList';
import { timeFormat } from '../timeTexts';

jest.mock('../timeTexts', () => {
  const actual = jest.requireActual('../timeTexts');
  return { ...actual, timeFormat: jest.fn(actual.timeFormat) };
});

const news = (first: number, count: number) => [200, newsPage(first, count)] as const;
const NEWS = { 'mints=': news(21, 3), 'maxts=': news(1, 20) };
const CAROUSEL = answer([
  { id: 'n2', title: '要闻', carousel: 'p', topic_flag: -1, publish_time: 998 },
  { id: 't', title: '安全月', topic_flag: 1, topics: ['5', '6'] },
]);
const A = categories('0', 'a');

beforeEach(() => jest.useFakeTimers());

test.each([
  ['section', { subcats: answer(A) }, 'categories/a/subnews', '', 'sub=true', 'a'],
  [
    'classification',
    { classifications: answer([{ id: 'x', title: 'x', categories: A }]) },
    'news',
    '&category=a%2C',
    'sub=false',
    'a%2C',
  ],
])('the news of a %s are asked for below their carousel', async (_name, home, path, category, sub, id) => {
  const { requests } = await openHome({ ...home, ...NEWS });
  const types = 'type=H5News%2CImageTextNews%2CImageNews';
  const scope = 'scope_id=o1&scope_type=1';
  const asked = requests().flatMap(({ address }) => (/maxts|carousel/.test(address) ? [address] : []));
  expect(asked).toEqual([
    `https://news/${path}?maxts=0&size=20&${types}${category}&${scope}`,
    `https://news/news/carousel?${sub}&${types}&category=${id}&${scope}`,
  ]);
});

test('pages follow each other without what the carousel shows; a refresh tells how much is new', async () => {
  const { host, requests } = await openHome({ subcats: answer(A), carousel: CAROUSEL, ...NEWS });
  const { toast } = host.QzInstances.tov_sys!;
  expect(shown()).toBe(`1,${numbers(3, 20)}`);
  jest.mocked(timeFormat).mockClear();
  await reachEnd(20);
  expect(shown()).toBe(`1,${numbers(3, 23)}`);
  // What was in sight at first is left alone.
  const drawn = jest.mocked(timeFormat).mock.calls.map(([{ id }]) => id.slice(1));
  expect(drawn.join()).toBe(numbers(10, 23));
  expect(requests().filter(({ address }) => address.includes('mints=980&'))).toHaveLength(1);

  await refresh();
  expect(toast).toHaveBeenLastCalledWith({ message: '没有更多新闻了' });
  fakeServices({ carousel: answer([]), counters: answer([]), 'maxts=': news(-3, 20) });
  await refresh();
  expect(toast).toHaveBeenLastCalledWith({ message: '更新了4条新闻' });
  expect(shown()).toBe(numbers(-3, 16));
});

test('who picks a category while older news are on their way gets the newest at once, and no gap', async () => {
  const slow = (page: object) => [200, new Promise((resolve) => setTimeout(resolve, 6000, page))] as const;
  const classifications = answer([{ id: 'x', title: '培训', categories: A }]);
  await openHome({ classifications, ...NEWS, 'mints=': slow(newsPage(21, 20)) });
  await reachEnd(20);
  const empty = answer([]);
  fakeServices({ carousel: empty, counters: empty, 'maxts=': news(-3, 20), 'mints=': slow(newsPage(17, 9)) });
  await press(/培训/);
  await press('全部');
  expect(shown()).toBe(numbers(-3, 16));
  await reachEnd(20);
  await wait(2000);
  expect(shown()).toBe(numbers(-3, 16));
  await wait(3000);
  expect(shown()).toBe(numbers(-3, 25));
});

test('a picture of the carousel opens its news or its topic, inside a container by the host', async () => {
  const services = { subcats: answer(A), carousel: CAROUSEL };
  const tap = async (title: string) => {
    fireEvent.press(screen.getAllByText(title, { includeHiddenElements: true })[0]);
    await wait(1000);
  };
  await openHome(services);
  await tap('安全月');
  expect(screen.getByRole('header', { name: '专题' })).toBeOnTheScreen();
  screen.unmount();

  await openHome(services, {}, { isFromInsideContainer: 'true' });
  await tap('安全月');
  await tap('要闻');
  const home = 'react://com.qz.tov.component.rnnews/';
  expect(openedPages()).toEqual([
    `${home}newsTopic?topicId=5,6&topic_flag=1&bizContextId=undefined&publishTime=undefined`,
    `${home}newsDetail?newsid=n2&bizContextId=undefined&publishTime=998`,
  ]);
});

test('a list is still there when its home shows again', async () => {
  const homes = ['s1', 's2'].map((scope_id) => ({ title: scope_id, scope_id, scope_type: '1' }));
  const { lists } = await openHome({
    'custom-news-page-tab': answer(homes),
    subcats: answer(categories('0', 'a', 'b')),
    ...NEWS,
  });
  const goTo = async (name: string) => {
    await press(/^s\d$/);
    fireEvent.press(screen.getByRole('menuitem', { name }));
    await wait(1000);
  };
  await goTo('s2');
  await goTo('s1');
  expect(lists()).toEqual(['0', '0']);
  expect(shown()).toBe(numbers(1, 20));
});
