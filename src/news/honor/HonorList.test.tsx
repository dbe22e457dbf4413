import { fireEvent, screen } from '@testing-library/react-native';
import { fakeServices } from '#/common/testing/fakeServices';
import { wait } from '#/common/testing/wait';
import { fakeHost } from '#/host/testing/fakeHost';
import { fetchHonorList } from '../store/honorListActions';
import { configureStore } from '../store/configureStore';
import { openNews } from '../testing/openNews';

const honor = (number: number) => ({
  id: `h${number}`,
  title: `honour ${number}`,
  publish_time: number,
  scope_id: '2001',
});
const page = (newest: number, size: number) =>
  [200, { items: Array.from({ length: size }, (_, index) => honor(newest - index)) }] as const;
const CATEGORY = [200, { items: [{ id: 'c1' }, { id: 'c2' }] }] as const;

const settle = () => wait();
const press = async (name: string) => {
  fireEvent.press(screen.getByRole('button', { name }));
  await settle();
};

async function open(services: Parameters<typeof fakeServices>[0], grade = '2') {
  const requests = fakeServices(services);
  const host = openNews('newsHomePage', { gid: '2001', grade });
  await settle();
  return { host, requests };
}

beforeEach(() => jest.useFakeTimers());

test('an editor deletes an honour after a question; it is gone from the board at once', async () => {
  const { host, requests } = await open({
    categories: CATEGORY,
    'news/h2': [200, null],
    'news?': page(3, 3),
  });
  expect(requests().map(({ address }) => address)).toEqual([
    'https://news/categories?size=100&scope_id=2001&scope_type=11',
    'https://news/news?maxts=0&category=c1&size=15&type=H5News%2CImageTextNews%2CImageNews&scope_id=2001&scope_type=11',
  ]);
  expect(screen.queryByRole('button', { name: '删除 honour 2' })).toBeNull();
  await press('删除荣誉');
  await press('删除 honour 2');
  fakeServices({ 'news/h2': [200, null] });
  await press('确定');
  expect(screen.queryByText('honour 2')).toBeNull();
  expect(host.QzInstances.tov_sys?.toast).toHaveBeenCalledWith({ message: '删除成功!' });
  await press('完成');
  expect(screen.queryByRole('button', { name: '删除 honour 1' })).toBeNull();
});

test.each([
  ['暂时没有板块哦。', { categories: [200, { items: [] }] }],
  ['暂时还没有荣誉信息。', { categories: CATEGORY, 'news?': [200, { items: [] }] }],
  ['网络异常，请检查网络', { categories: CATEGORY }],
] as const)(
  'a board without honours says "%s"; others than editors can change nothing',
  async (text, services) => {
    await open(services, '1');
    expect(screen.getByText(text)).toBeOnTheScreen();
    expect(screen.queryByRole('button', { name: '发布荣誉' })).toBeNull();
  },
);

test('each class has a board of its own, and goes on with what is older than all that it holds', async () => {
  fakeHost({
    QzInstances: {
      tov_kitestack: { getServiceConfig: (_question, ok) => ok('{"news_url":"https://news"}') },
    },
  });
  const store = configureStore();
  const titles = (scope: string) => store.getState().honorList.articles[scope]?.items.map(({ id }) => id);
  const requests = fakeServices({
    categories: CATEGORY,
    'mints=6&': page(5, 2),
    // One that cannot be read counts, too: the page is full.
    'scope_id=1&': [200, { items: [{}, ...page(19, 14)[1].items] }],
    'scope_id=2&': page(9, 1),
  });
  const footer = () => store.getState().honorList.articles['1']?.footerState;
  await store.dispatch(fetchHonorList('1', 'FIRSTLOADING'));
  expect(footer()).toBe('NORMAL');
  await store.dispatch(fetchHonorList('2', 'FIRSTLOADING'));
  await store.dispatch(fetchHonorList('1', 'LOADINGMORE'));
  expect(requests().at(-1)?.address).toContain('news?mints=6&category=c1&');
  expect(titles('1')).toHaveLength(16);
  expect(titles('2')).toEqual(['h9']);
  expect(footer()).toBe('NO_MORE');
});
