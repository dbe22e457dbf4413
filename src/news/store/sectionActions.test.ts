import { waitFor } from '@testing-library/react-native';
import { fakeServices } from '#/common/testing/fakeServices';
import { later } from '#/common/testing/later';
import { readStored } from '#/common/utils/storage';
import { fakeHost } from '#/host/testing/fakeHost';
import { listenToNextUser } from '#/host/user';
import { configureStore } from './configureStore';
import { fetchSectionList, unMountSectionList } from './sectionActions';

type Answers = Parameters<typeof fakeServices>[0];

const category = (id: string, parent_category_id = '0') => ({ id, parent_category_id });
const categories = (...ids: string[]) => [200, { items: ids.map((id) => category(id)) }] as const;
const NONE = [200, { items: [] }] as const;
const CHOOSES = [200, { categories: { user_subscribe_flag: true, columns: '4' } }] as const;

const MINE = 'subscriptions/my';
const USUAL = {
  [MINE]: NONE,
  subscriptions: [200, null],
  classifications: NONE,
  configs: CHOOSES,
} as const;

function hostWith({ user_id = 'u', status = 'WiFi' }) {
  fakeHost({
    QzInstances: {
      tov_uc: {
        getCurrentUser: (ok) => ok(JSON.stringify({ user_id, org_id: user_id === '0' ? undefined : 'o' })),
      },
      tov_kitestack: { getServiceConfig: (_question, ok) => ok('{"news_url":"https://news"}') },
      tov_network: { getStatus: () => Promise.resolve(status) },
    },
  });
}

/** Loads a home, and gives it with the requests that it took. */
async function load(answers: Answers, { scope = {}, source = '', user_id = 'u', status = 'WiFi' } = {}) {
  hostWith({ user_id, status });
  const requests = fakeServices({ ...USUAL, ...answers });
  const store = configureStore();
  const failure = await store
    .dispatch(fetchSectionList({ index: 0, scope, source, bizContextId: 'b' }))
    .catch((error) => error);
  const asked = requests().map(({ method, address }) => `${method} ${address.replace('https://news/', '')}`);
  return { home: store.getState().sectionList[0], failure, asked, requests };
}

test('a home asks in its own scope, and for what is chosen in the one that its page names', async () => {
  const { home, asked, requests } = await load({ configs: CHOOSES, subcats: categories('a', 'b') });
  expect(asked.sort()).toEqual([
    'GET categories/0/subcats?scope_id=o&scope_type=1',
    'GET classifications?detail=true&scope_id=o&scope_type=1',
    'GET configs/o?scope_id=o&scope_type=1',
    'GET subscriptions/my?scope_id=0&scope_type=0',
    'POST subscriptions',
  ]);
  const saved = requests().find(({ method }) => method === 'POST')!;
  expect(JSON.parse(saved.body as string)).toEqual({
    target_ids: ['a', 'b'],
    target_type: 'CATEGORY',
    scope_id: '0',
    scope_type: '0',
  });
  expect(saved.headers).toMatchObject({ _jol_biz_context: 'b' });
  expect(home).toMatchObject({ config: { columns: 4 }, resultScope: { scopeId: 'o', scopeType: '1' } });
  expect(await readStored('sectionList')).toMatchObject([{ id: 'a' }, { id: 'b' }]);
});

const MANY = Array.from({ length: 12 }, (_, index) => `c${index}`);
const FIRST = ['0', ...MANY.slice(0, 10)].join();
const mine = (...target_ids: string[]) => [200, { items: [{ target_ids }] }] as const;
const BROKEN = [500, null] as const;

test.each<[string, Answers, string, boolean]>([
  ['what is still there', { [MINE]: mine('c11', 'gone', '', 'c1', 'c11') }, '0,c11,c1', false],
  ['the first ones where nothing was chosen', {}, FIRST, true],
  [
    'the first ones where "none" is no list',
    { [MINE]: [200, { items: null }], classifications: [200, {}] },
    FIRST,
    true,
  ],
  ['the first ones where nothing is left', { [MINE]: mine('gone') }, FIRST, true],
  ['all where the first ones cannot be saved', { subscriptions: BROKEN }, '', true],
  ['all where nobody tells', { [MINE]: BROKEN }, '', false],
  ['all where users cannot choose', { [MINE]: mine('c1'), configs: [200, {}] }, '', false],
])('a user sees %s', async (_name, answers, expected, saves) => {
  const items = [category('below', 'c0'), ...['0', ...MANY].map((id) => category(id))];
  const { home, asked } = await load({ subcats: [200, { items }], ...answers });
  expect(home?.subscriptionList.map(({ id }) => id).join()).toBe(expected);
  expect(asked.includes('POST subscriptions')).toBe(saves);
});

test('a first choice is made for nobody who has left meanwhile, though the host has yet to tell', async () => {
  hostWith({});
  const slow = later();
  const requests = fakeServices({ ...USUAL, subcats: [200, slow.promise] });
  const store = configureStore();
  const stop = listenToNextUser(() => void store.dispatch({ type: 'USER_CHANGED' }));
  const loading = store.dispatch(fetchSectionList({ index: 0, scope: {} }));
  await waitFor(() => expect(requests().some(({ address }) => address.includes('subcats'))).toBe(true));
  const { EventCenter, QzInstances } = globalThis.qzHost;
  QzInstances.tov_uc!.getCurrentUser = (ok) => void setTimeout(() => ok('{"user_id":"v"}'), 100);
  EventCenter.trigger('uc_on_login_success', '');
  slow.answer({ items: [category('a')] });
  await loading;
  stop();
  expect(requests().filter(({ method }) => method === 'POST')).toEqual([]);
});

test('a guest has chosen nothing', async () => {
  const { home, asked } = await load({ subcats: categories('a') }, { user_id: '0' });
  expect(home).toMatchObject({ subscriptionList: [], resultScope: { scopeId: '0', scopeType: '0' } });
  expect(asked.join()).not.toContain('subscriptions');
});

test('classifications take the place of categories, each with one that stands for all of its own', async () => {
  const items = [
    { id: 'x', categories: [category('a'), category('b')] },
    { id: 'y', categories: [] },
  ];
  const { home } = await load({ classifications: [200, { items }] });
  const shown = home?.classifications.map(({ categories = [] }) =>
    categories.map(({ id, isSelected }) => [id, isSelected]),
  );
  expect(shown).toEqual([
    [
      ['a,b,', true],
      ['a', false],
      ['b', false],
    ],
    [],
  ]);
});

test('one classification is found by its name, or by the same text as the id of a category', async () => {
  const source = '专刊/a';
  const named = await load(
    { 'categories?classification=%E4%B8%93%E5%88%8A%2Fa&': categories('a') },
    { source },
  );
  expect(named.home?.sectionsAllList).toMatchObject([{ id: 'a' }]);
  const other = await load(
    { 'classification=': NONE, '%E4%B8%93%E5%88%8A%2Fa/subcats': categories('b') },
    { source },
  );
  expect(other.home?.sectionsAllList).toMatchObject([{ id: 'b' }]);
});

test('a failure tells what the user may read, and nothing once the home has gone', async () => {
  const failed = await load({ subcats: BROKEN });
  expect(failed.home?.ViewState).toBe('ERROR');
  expect(failed.failure).toMatchObject({ message: '获取新闻版块失败', code: undefined });
  expect((await load({ subcats: BROKEN }, { status: 'Unknown' })).failure).toMatchObject({
    message: '网络异常',
    code: 'NO_NETWORK',
  });

  const store = configureStore();
  const loading = store.dispatch(fetchSectionList({ index: 0, scope: {} }));
  store.dispatch(unMountSectionList(0));
  await expect(loading).resolves.toBeUndefined();
  expect(store.getState().sectionList).toEqual({});
});
