import { NativeModules, Platform, ScrollView } from 'react-native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createScreen } from '#/common/route/createScreen';
import { fakeServices } from '#/common/testing/fakeServices';
import { wait } from '#/common/testing/wait';
import { DebugLog } from '#/common/utils/DebugLog';
import { fakeHost, openedPages } from '#/host/testing/fakeHost';
import { App } from './App';

const log = jest.spyOn(DebugLog, 'log').mockImplementation();
beforeEach(() => jest.useFakeTimers());

/** The shop's answers by their paths; a path without one answers an error. */
type Answers = Readonly<Record<string, unknown>>;

const good = (name: string) => ({ id: name, good: { id: 7, name } });
const ANSWERS: Answers = {
  ads: { adImages: [{ title: '甲' }], adList: { items: [{ url: '', cmp: 'cmp://ad' }] } },
  shortcuts: [{ title: '文具', address: 'cmp://pens' }],
  recommends: [{ type: '4', children: [good('雨伞'), good('书包')] }],
  zones: [
    { id: 1, title: '只有图', ad: { thumbnail: 'p' } },
    { id: 1, title: '只有货', data: [good('耳机')] },
    { id: 2, title: '空的', ad: { thumbnail: '' }, data: [] },
    { id: 3, title: '没有' },
  ],
  'cart/count': { data: { quantity: '5' } },
  balance: { balance: 80 },
};

/**
 * Opens the shop for a guest or a user; without an id the host does not know who it is. Both what it answers and who
 * looks at it can change.
 */
async function open({ user = 'u1', config = '{}', answers = ANSWERS } = {}) {
  const state = { user, answers, network: 'WiFi' };
  const host = fakeHost({
    QzInstances: {
      tov_network: { getStatus: () => Promise.resolve(state.network) },
      tov_uc: {
        getCurrentUser: (ok) => ok(JSON.stringify({ user_id: state.user || undefined })),
        getMACContent: (_request, ok) => ok(JSON.stringify({ returnMessage: `MAC id="${state.user}"` })),
      },
      tov_cs: { getDownLoadUrlByDentryId: ({ dentryId }, ok) => ok(`https://cs/?id=${dentryId}`) },
      tov_kitestack: {
        getServiceConfig: (_question, ok) => ok(JSON.stringify({ shop_host: 'https://shop' })),
        getComponentConfig: (_question, ok) => ok(config),
      },
    },
  });
  const pathOf = ({ address }: { address: string }) => address.replace('https://shop/v1/', '');
  const requests = fakeServices({ https: (_body, asked) => state.answers[pathOf(asked)] });
  const Screen = createScreen(App, 'shop');
  render(<Screen navigation={{ state: { key: 'Init' }, setParams() {}, push() {}, goBack() {} }} />);
  await wait();
  return {
    host,
    state,
    opened: openedPages,
    /** What was asked for since the last look. */
    requests: () => {
      const paths = requests().map(pathOf);
      jest.mocked(fetch).mockClear();
      return paths.sort();
    },
  };
}

const page = () => screen.UNSAFE_getAllByType(ScrollView)[0];
const pull = () => act(async () => page().props.refreshControl.props.onRefresh());
const isRefreshing = () => page().props.refreshControl.props.refreshing;
const press = async (name: string) => {
  fireEvent.press(screen.queryByText(name) ?? screen.getByLabelText(name));
  await wait();
};

test('a part that fails stays as it was and ends the pull, while the others still come', async () => {
  const { state } = await open();
  expect(screen.getByText('只有图')).toBeOnTheScreen();
  expect(screen.getByText('只有货')).toBeOnTheScreen();
  expect(screen.queryByText(/空的|没有/)).toBeNull();
  expect(screen.getByText('5')).toBeOnTheScreen();

  let answerLate = (_answer: unknown) => {};
  const late = new Promise((resolve) => (answerLate = resolve));
  state.answers = {
    shortcuts: [{ title: '数码' }],
    recommends: { message: 'busy' },
    'cart/count': late,
  };
  await pull();
  expect(isRefreshing()).toBe(false);
  for (const text of ['数码', '雨伞', '只有货', '5', '80']) expect(screen.getByText(text)).toBeOnTheScreen();
  answerLate({ data: { quantity: 120 } });
  await wait();
  expect(screen.getByText('99+')).toBeOnTheScreen();

  state.answers = { ...ANSWERS, zones: new Promise(() => {}) };
  await pull();
  expect(isRefreshing()).toBe(true);
});

test('a guest has no cart and no balance; the log-in loads all anew, until the page has closed', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  // The page loads all the same.
  const refreshBalanceView = jest.fn().mockImplementationOnce(() => {
    throw new Error('busy');
  });
  NativeModules.SocialShopBalanceViewManager = { refreshBalanceView };
  const { host, state, requests } = await open({ user: '0' });
  const { trigger } = host.EventCenter;
  const forAll = ['ads', 'recommends', 'shortcuts', 'zones'];
  expect(requests()).toEqual(forAll);

  const ads = new Promise((resolve) => setTimeout(resolve, 100, ANSWERS.ads));
  Object.assign(state, { user: 'u1', answers: { ...ANSWERS, ads } });
  act(() => trigger('uc_on_login_success', ''));
  await wait();
  expect(isRefreshing()).toBe(true);
  await wait(100);
  expect(isRefreshing()).toBe(false);
  expect(requests()).toEqual([...forAll, 'balance', 'cart/count'].sort());
  expect(refreshBalanceView).toHaveBeenCalledTimes(1);
  expect(warn).toHaveBeenCalledWith('The host did not refresh its balance');
  warn.mockRestore();
  expect(screen.getByText('5')).toBeOnTheScreen();
  expect(screen.getByText('80')).toBeOnTheScreen();

  state.answers = { 'cart/count': { data: {} } };
  trigger('social_rn_cart_num_refresh', '');
  await wait();
  expect(requests()).toEqual(['cart/count']);
  expect(screen.getByText('5')).toBeOnTheScreen();

  screen.unmount();
  trigger('social_rn_cart_num_refresh', '');
  trigger('uc_on_login_success', '');
  await wait();
  expect(requests()).toEqual([]);
});

test('goods that waited for a host that did not know its user show after the next pull', async () => {
  const { state } = await open({ user: '' });
  expect(screen.queryByText('雨伞')).toBeNull();
  state.user = 'u1';
  await pull();
  await wait();
  expect(screen.getByText('雨伞')).toBeOnTheScreen();
});

test.each([
  ['his own zones', ANSWERS, ['只有图', '只有货']],
  ['none', { ...ANSWERS, zones: undefined }, []],
])('what was asked for a guest comes too late for the user, who gets %s', async (_title, answers, zones) => {
  const late = new Promise((resolve) =>
    setTimeout(resolve, 1000, [{ id: 1, title: '访客', data: [good('a')] }]),
  );
  const { host, state } = await open({ user: '0', answers: { ...ANSWERS, zones: late } });
  Object.assign(state, { user: 'u1', answers });
  act(() => host.EventCenter.trigger('uc_on_login_success', ''));
  await wait(1000);
  expect(screen.queryAllByText(/^(访客|只有.)$/).map(({ props }) => props.children)).toEqual(zones);
});

test('parts wait a second for those above them, which would push them away', async () => {
  const slow = (time: number, answer: unknown) => new Promise((resolve) => setTimeout(resolve, time, answer));
  const { shortcuts, recommends } = ANSWERS;
  await open({
    answers: { ...ANSWERS, shortcuts: slow(500, shortcuts), recommends: slow(2000, recommends) },
  });
  const shown = () => ['文具', '雨伞', '只有货'].filter((text) => screen.queryByText(text));
  expect(shown()).toEqual([]);
  await wait(500);
  expect(shown()).toEqual(['文具']);
  await wait(500);
  expect(shown()).toEqual(['文具', '只有货']);
  await wait(1000);
  expect(shown()).toEqual(['文具', '雨伞', '只有货']);
});

test('a shop that was opened without a connection is there once the phone has one', async () => {
  const { host, state } = await open({ answers: {} });
  const connect = async (network: string) => {
    state.network = network;
    host.EventCenter.trigger('tov_network_status_change', '');
    await wait();
  };
  await connect('Unknown');
  state.answers = ANSWERS;
  await connect('WiFi');
  for (const text of ['雨伞', '80']) expect(screen.getByText(text)).toBeOnTheScreen();
});

test('the next user sees neither cart nor balance of the one before, also when there are none to be had', async () => {
  const { host, state } = await open();
  Object.assign(state, { user: 'u2', answers: {} });
  act(() => host.EventCenter.trigger('uc_on_login_success', ''));
  await wait();
  expect(screen.getByText('--')).toBeOnTheScreen();
  expect(screen.queryByText('5')).toBeNull();
});

test('after a log-out neither the cart nor the balance of the user shows, even where they come late', async () => {
  const { host, state } = await open();
  expect(screen.getByText('5')).toBeOnTheScreen();
  expect(screen.getByText('80')).toBeOnTheScreen();
  const late = new Promise((resolve) => setTimeout(resolve, 1000, { data: { quantity: 6 }, balance: 90 }));
  state.answers = { 'cart/count': late, balance: late };
  await pull();
  state.user = '0';
  act(() => host.EventCenter.trigger('uc_on_logout_success', ''));
  await wait(1000);
  expect(screen.getByText('--')).toBeOnTheScreen();
  expect(screen.queryByText(/^[56]$/)).toBeNull();
});

test.each([
  ['{}', true, true],
  ['{"enableCart":false,"enableAftersale":"no"}', false, true],
  ['{"enableCart":0,"enableAftersale":"false"}', true, false],
  ['', false, false],
])(
  'with the switches %s the cart is there: %s, and the after-sale service: %s',
  async (config, cart, sale) => {
    await open({ config });
    await press('菜单');
    expect(screen.queryByLabelText('购物车') !== null).toBe(cart);
    expect(screen.queryByText('售后服务') !== null).toBe(sale);
  },
);

test.each([
  ['ios', 'show_type=1'],
  ['android', 'open_guest_mode=fasle'],
] as const)('on %s a guest who wants the orders is led to the log-in page', async (os, way) => {
  const platform = jest.replaceProperty(Platform, 'OS', os);
  const { state, opened } = await open({ user: '0' });
  await press('菜单');
  await press('商品分类');
  await press('菜单');
  await press('我的订单');
  await wait(90);
  const shop = 'cmp://com.qz.social.socialshop';
  expect(opened()).toEqual([`${shop}/categories`]);
  await wait(10);
  expect(opened().slice(1)).toEqual([`cmp://com.qz.tov.uc_component/login?${way}`]);

  state.user = 'u1';
  await press('菜单');
  await press('收货地址');
  await wait(1000);
  expect(opened().slice(2)).toEqual([`${shop}/addressList?isFromTarnik=1`]);
  platform.restore();
});

test('the bar comes as the page scrolls, with its title at the end', async () => {
  await open();
  const scrollTo = (y: number) => {
    fireEvent.scroll(page(), { nativeEvent: { contentOffset: { x: 0, y } } });
    return [screen.queryByText('商城') !== null, screen.queryByLabelText('回到顶部') !== null];
  };
  // The bar is 64 high, and the banner counts as 205.
  expect([0, 1, 140, 141, 900, -40].map(scrollTo)).toEqual([
    [false, false],
    [false, true],
    [false, true],
    [true, true],
    [true, true],
    [false, false],
  ]);
});

test('pictures, shortcuts, zones and goods lead on', async () => {
  const { opened } = await open();
  await press('广告 甲');
  await press('文具');
  await press('只有货');
  await press('雨伞');
  expect(opened()).toEqual([
    'cmp://ad',
    'cmp://pens',
    `cmp://com.qz.social.socialshop/tagDetail?tagId=1&title=${encodeURI('只有货')}`,
    'cmp://com.qz.social.socialshop/goodsDetail?goodsId=7',
  ]);
  expect(log).not.toHaveBeenCalledWith(expect.stringContaining('MAC'));
});
