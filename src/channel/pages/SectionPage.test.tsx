import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { FlatList, View } from 'react-native';
import { fakeServices } from '#/common/testing/fakeServices';
import { later } from '#/common/testing/later';
import { wait } from '#/common/testing/wait';
import type { Host } from '#/host/contract';
import { openedPages, toasts } from '#/host/testing/fakeHost';
import type { ResourceQuery } from '../constants/ResourceQueryVo';
import type { Row } from '../sections/rowsOf';
import { openChannel, setUser } from '../testing/openChannel';

const tag = (id: string, children: object[] = []) => ({ id, title: id, children });
const TAGS = tag('', [tag('组', [tag('甲'), tag('乙')]), tag('二组', [tag('丙')])]);
const DISPLAY = { is_sort_enabled: true, is_show_price_filter: true, is_tag_show: true, order_type: 2 };
const list = { id: 'list', type: 4, setting: { data: {}, display: DISPLAY } };

/** 25 resources, which bear what was searched for. */
function search({ catalog, sort_type, is_free, page_no = 0 }: ResourceQuery) {
  const words = [catalog?.items.flatMap(({ ids }) => ids).join('+'), `${sort_type}`, is_free && '免费'];
  const items = Array.from({ length: 25 }, (_, index) => ({
    unit_id: `${index}`,
    title: `${words.filter(Boolean).join(' ')} #${index}`,
  }));
  return { total: 25, items: items.slice(10 * page_no, 10 * page_no + 10) };
}

/** A section with what a rule recommends. */
function recommended(rule_id: string, card_type = 1) {
  const display = { mobile: { display_type: 2, row_num: 1, column_num: 2, show_num: 2, card_type } };
  return {
    id: rule_id,
    type: 6,
    setting: { data: { data_type: 3, rules: [{ rule_id, status: 1 }] }, display },
  };
}

const HOSTS = { echannel_new_host: 'https://channel', erecommend_host: 'https://rules' };
const SERVICES = {
  '/sections': [200, [list]],
  '/tags/tree': [200, TAGS],
  '/resources': search,
} as const;

let now = 0;

beforeEach(async () => {
  // The guard against double taps remembers the last test's.
  jest.useFakeTimers({ now: (now += 1_000_000) });
  setUser('甲');
  await AsyncStorage.clear();
  // The panels open below their buttons, once these know where they are.
  jest.spyOn(View.prototype, 'measure').mockImplementation((tell) => tell(0, 0, 375, 600, 0, 0));
  jest.spyOn(View.prototype, 'measureInWindow').mockImplementation((tell) => tell(0, 100, 375, 44));
});

async function open(services: Parameters<typeof fakeServices>[0] = SERVICES, params = {}) {
  const requests = fakeServices(services);
  const host = openChannel(
    'channel',
    { channel_id: 'c', title: '频道', ...params },
    {
      Analytics: { trigger: jest.fn() },
      QzInstances: { tov_kitestack: { getServiceConfig: (_question, ok) => ok(JSON.stringify(HOSTS)) } },
    },
  );
  await wait();
  await wait(100);
  return { host, requests };
}

/** What the page lists, as "search #first-last"; of a long list only a part is drawn. */
function listed() {
  const rows: readonly Row[] = screen.UNSAFE_getByType(FlatList).props.data;
  const titles = rows.flatMap((row) => ('cards' in row ? row.cards.map(({ label01 }) => label01) : []));
  return titles.length > 0 ? `${titles[0]}-${titles.at(-1)?.split('#')[1]}` : '';
}

/** Lets the list see that its end is in view, as long as it is. */
async function scrollOn(time = 100) {
  fireEvent(screen.UNSAFE_getByType(FlatList), 'layout', { nativeEvent: { layout: { height: 500 } } });
  await wait(time);
}

/** By what it says, to the eye or to a screen reader. */
async function press(button: string) {
  fireEvent.press(screen.queryByLabelText(button) ?? screen.getByText(button));
  await wait(600);
}

async function choose(button: string, choice: string) {
  await press(button);
  await press(choice);
}

async function refresh() {
  const { refreshControl } = screen.UNSAFE_getByType(FlatList).props;
  act(() => void refreshControl.props.onRefresh());
  await wait();
}

test('filters hold for all pages of a list, and further pages come until its end', async () => {
  const { host } = await open(SERVICES, { sort_type: '0' });
  expect(listed()).toBe('2 #0-9');
  await choose('价格筛选', '免费');
  expect(listed()).toBe('2 免费 #0-9');
  expect(host.Analytics?.trigger).toHaveBeenLastCalledWith('CHANNEL_CHANGEPRICE_CLICK', {
    statusId: 2,
    type: 'is_free',
    name: '免费',
  });
  await choose('最热筛选', '最新');
  await scrollOn(5000);
  expect(listed()).toBe('1 免费 #0-24');
  expect(screen.getByText('没有更多数据啦')).toBeOnTheScreen();
});

test('filter and search know the tag that a link names by its code; a section.s own is not searched in', async () => {
  const coded = { ...tag('甲'), code: 'a' };
  const section = { ...list, setting: { data: { tag_id: '丙' }, display: DISPLAY } };
  const services = {
    ...SERVICES,
    '/sections': [200, [section]],
    '/tags/tree': [200, tag('', [tag('组', [coded, tag('乙')])])],
  } as const;
  const menuAction = '|search_icon|cmp://s?{catalog}';
  await open(services, { menuAction, tag_id: 'a' });
  await press('搜索');
  expect(openedPages()).toEqual([`cmp://s?${encodeURI('{"items":[{"ids":["a"]}]}')}`]);
  await press('标签筛选');
  expect(screen.getByRole('button', { name: '甲', selected: true })).toBeOnTheScreen();
  screen.unmount();

  await open(services, { menuAction });
  expect(listed()).toBe('丙 2 #0-9');
  await press('搜索');
  expect(openedPages()).toEqual(['cmp://s?']);
});

test('a second list shows the same resources as the first, whichever would have come last', async () => {
  const second = { id: 'second', type: 5, setting: { display: { ...DISPLAY, order_type: 3 } } };
  await open({ ...SERVICES, '/sections': [200, [list, second]] });
  await scrollOn(5000);
  expect(listed()).toBe('2 #0-24');
});

test('a failure shows in the place of what is missing, and beside what is there', async () => {
  await open({});
  fakeServices(SERVICES);
  await press('重试');
  expect(listed()).toBe('2 #0-9');

  fakeServices({ ...SERVICES, '/resources': [500, null] });
  await choose('价格筛选', '免费');
  expect(listed()).toBe('');
  expect(screen.queryByText(/个相关资源$/)).toBeNull();
  fakeServices(SERVICES);
  await press('重试');
  expect(listed()).toBe('2 免费 #0-9');

  fakeServices({});
  await refresh();
  expect(listed()).toBe('2 免费 #0-9');
  await scrollOn(1000);
  expect(screen.getByText('更多')).toBeOnTheScreen();
  fakeServices(SERVICES);
  await press('重试');
  expect(screen.queryByText('重试')).toBeNull();
  await scrollOn(1000);
  expect(listed()).toBe('2 免费 #0-19');
});

test('on a later visit nothing is shown that what is still to come would push away, for a second at most', async () => {
  const display = { is_title_show: true, display_type: 2 };
  const icons = { id: 1, type: 3, section_data_list: [{}], setting: { data: { title: '图标' }, display } };
  const kinds = { data: { items: [{ message_type: 1, message_title_front: '作业' }] } };
  const sections = [icons, { id: 'news', type: 7, setting: kinds }, list];
  const services = {
    ...SERVICES,
    '/sections': [200, sections],
    '/messages': [200, [{ message_type: 1 }]],
  } as const;
  await open(services);
  const shown = () => ['图标', '作业', '价格'].filter((text) => screen.queryByText(text)).join();
  expect(shown()).toBe('图标,作业,价格');
  screen.unmount();

  const { answer, promise } = later();
  await open({ ...services, '/messages': [200, promise] });
  expect(shown()).toBe('图标');
  answer([{ message_type: 1 }]);
  await wait();
  expect(shown()).toBe('图标,作业,价格');
  screen.unmount();

  await open({ ...services, '/messages': [500, null] });
  expect(shown()).toBe('图标,价格');
  screen.unmount();

  await open({ ...services, '/messages': [200, new Promise(() => {})] });
  expect(shown()).toBe('图标');
  await wait(1000);
  expect(shown()).toBe('图标,价格');
});

test('no further page follows the copy of the first one, which the fresh one is to replace', async () => {
  await open();
  screen.unmount();
  const { answer, promise } = later();
  await open({ ...SERVICES, '/tags/tree': [200, promise] });
  await scrollOn(5000);
  expect(listed()).toBe('2 #0-9');
  answer(TAGS);
  await scrollOn(5000);
  expect(listed()).toBe('2 #0-24');
});

test('a copy that an older app has left in another form shows as far as it can be read', async () => {
  await open();
  screen.unmount();
  const key = 'channel-resources-czh-CN';
  const copy = JSON.parse((await AsyncStorage.getItem(key)) ?? '');
  Object.assign(copy.items[0], { temp: 7, label02: { html: '' }, object: [] });
  await AsyncStorage.setItem(key, JSON.stringify(copy));
  await open({});
  expect(listed()).toBe('2 #0-9');
  expect(screen.getByText('2 #0')).toBeOnTheScreen();
});

test('icons in more columns than any window has stand in the usual ones', async () => {
  const display = { display_type: 2, column_num: 1e10 };
  const icons = { id: 1, type: 3, section_data_list: [{ title: '图标' }], setting: { display } };
  await open({ '/sections': [200, [icons]] });
  expect(screen.getByLabelText('图标按钮')).toBeOnTheScreen();
});

test('a search turns the sign of an iPhone only at the top of the list: elsewhere that would move it', async () => {
  await open();
  fakeServices({ ...SERVICES, '/resources': [200, new Promise(() => {})] });
  await choose('价格筛选', '免费');
  const turnsAt = (y: number) => {
    const layoutMeasurement = { width: 375, height: 500 };
    const scroll = {
      contentOffset: { x: 0, y },
      contentSize: { width: 375, height: 2000 },
      layoutMeasurement,
    };
    fireEvent.scroll(screen.UNSAFE_getByType(FlatList), { nativeEvent: scroll });
    return screen.UNSAFE_getByType(FlatList).props.refreshControl.props.refreshing;
  };
  expect([turnsAt(0), turnsAt(400), turnsAt(0)]).toEqual([true, false, true]);
});

test('the filters leave a bar at the top when they are scrolled away, and none while they are still to come', async () => {
  await open();
  const scrollTo = (y: number) =>
    fireEvent.scroll(screen.UNSAFE_getByType(FlatList), {
      nativeEvent: {
        contentOffset: { y },
        contentSize: { height: 2000 },
        layoutMeasurement: { height: 600 },
      },
    });
  const filters = () => screen.getAllByText('筛选');
  scrollTo(100);
  expect(filters()).toHaveLength(1);
  fireEvent(filters()[0], 'layout', { nativeEvent: { layout: { x: 0, y: 500, width: 375, height: 44 } } });
  scrollTo(200);
  expect(filters()).toHaveLength(1);
  scrollTo(600);
  expect(filters()).toHaveLength(2);
});

test('filters hold neither for the copy that the next visit begins with, nor for another list', async () => {
  await open();
  await choose('价格筛选', '免费');
  await refresh();
  expect(listed()).toBe('2 免费 #0-9');
  screen.unmount();
  await open({});
  expect(listed()).toBe('2 #0-9');

  fakeServices(SERVICES);
  await choose('价格筛选', '免费');
  fakeServices({ ...SERVICES, '/sections': [200, [{ ...list, id: 'other' }]] });
  await refresh();
  expect(listed()).toBe('2 #0-9');
});

test('the host hears once that the page has loaded, whatever loads do later', async () => {
  const { host } = await open({}, { secret: 's' });
  fakeServices(SERVICES);
  await press('重试');
  const loads = jest.mocked(host.EventCenter.trigger).mock.calls.filter(([name]) => name === 'CHANNEL_LOAD');
  expect(loads.map(([, payload]) => JSON.parse(payload))).toEqual([
    expect.objectContaining({ _jol_page_name: 'channel', channel_id: 'c', secret: 's' }),
  ]);
  const views = jest
    .mocked(host.Analytics!.trigger)
    .mock.calls.filter(([name]) => name === 'CHANNEL_APP001001');
  expect(views).toEqual([
    ['CHANNEL_APP001001', { op_time: expect.any(Number), channel_id: 'c', channel_title: '频道' }],
  ]);
});

test('messages that the user has read are counted anew when he comes back', async () => {
  const items = [{ message_type: 1, message_title_front: '作业', message_cmp: 'cmp://homework' }];
  const { host, requests } = await open({
    '/sections': [200, [{ id: 1, type: 7, setting: { data: { items } } }]],
    '/messages': [200, [{ message_type: 1 }, { message_type: 2 }]],
  });
  const comeBack = async () => {
    act(() => host.EventCenter.trigger('EVENTS_ASSIST_ON_READY_RESUME', ''));
    await wait();
    return requests().filter(({ address }) => address.includes('/messages')).length;
  };
  expect(await comeBack()).toBe(1);
  await press('作业');
  expect(host.QzInstances.tov_kitestack?.goPage).toHaveBeenCalledWith({ page: 'cmp://homework' });
  expect(await comeBack()).toBe(2);
  expect(await comeBack()).toBe(2);
});

describe('another user', () => {
  const kinds = { data: { items: [{ message_type: 1, message_title_front: '作业' }] } };
  const SECTIONS = [{ id: 'news', type: 7, setting: kinds }, recommended('r'), list];
  const servicesOf = (name: string) =>
    ({
      ...SERVICES,
      '/sections': [200, SECTIONS],
      '/messages': [200, [{ message_type: 1, message_content: `${name}的作业` }]],
      '/rules/': [200, { total: 1, items: [{ unit_id: '1', title: `${name}的推荐` }] }],
    }) as const;
  const SLOW = [200, new Promise(() => {})] as const;

  async function change(host: Host, id: string, services: Parameters<typeof fakeServices>[0]) {
    const requests = fakeServices(services);
    setUser(id);
    act(() => host.EventCenter.trigger(id === '0' ? 'uc_on_logout_success' : 'uc_on_login_success', ''));
    await wait();
    expect(screen.queryByText(/^甲的/)).toBeNull();
    return () => requests().map(({ address, body }) => `${address} ${decodeURI(String(body))}`);
  }

  test('finds all that is his own, and the place in the list', async () => {
    const { host } = await open(servicesOf('甲'));
    expect(screen.getAllByText(/^甲的/)).toHaveLength(2);
    await scrollOn(5000);
    const late = later();
    fakeServices({ '/rules/': [200, late.promise] });
    act(() => host.EventCenter.trigger('onEleRnSaveInterest', ''));
    await wait();
    await change(host, '乙', servicesOf('乙'));
    late.answer({ total: 1, items: [{ unit_id: '1', title: '甲的推荐' }] });
    await wait();
    expect(screen.getAllByText(/^乙的/)).toHaveLength(2);
    expect(listed()).toBe('2 #0-24');
  });

  test.each([
    ['are slow', { https: SLOW }, 0],
    ['fail', {}, 1],
  ])(
    'sees nothing of the one before while his services %s, but what all see',
    async (_, services, retries) => {
      const late = later();
      const { host } = await open({ ...servicesOf('甲'), '/messages': [200, late.promise] });
      await change(host, '0', services);
      late.answer([{ message_type: 1, message_content: '甲的作业' }]);
      await wait(5000);
      expect(screen.queryByText(/^甲的/)).toBeNull();
      expect(listed()).toBe('2 #0-9');
      expect(screen.queryAllByText('重试')).toHaveLength(retries);
    },
  );

  test.each(['', 'true'])(
    'searches for what he wants himself, on an X page ("%s") as on others',
    async (isXUi) => {
      const { host } = await open(SERVICES, { isXUi });
      const [first, chosen] = isXUi ? ['甲 2', '乙 2'] : ['2', '2 免费'];
      await (isXUi ? choose('甲', '乙') : choose('价格筛选', '免费'));
      expect(listed()).toBe(`${chosen} #0-9`);
      const requests = await change(host, '乙', SERVICES);
      expect(listed()).toBe(`${first} #0-9`);
      expect(requests().join()).not.toMatch(isXUi ? /乙/ : /is_free":true/);
    },
  );

  test('goes on with what he has chosen as a guest', async () => {
    setUser('0');
    const { host } = await open();
    await choose('价格筛选', '免费');
    await scrollOn(5000);
    await change(host, '乙', SERVICES);
    expect(listed()).toBe('2 免费 #0-24');
    await change(host, '丙', SERVICES);
    expect(listed()).toBe('2 #0-9');
  });
});

test('what was missing comes with a renewed session, and whoever reads on keeps his place', async () => {
  const items = [{ message_type: 1, message_title_front: '作业' }];
  const sections = [{ id: 'm', type: 7, setting: { data: { items } } }, list];
  const services = { ...SERVICES, '/sections': [200, sections] } as const;
  const { host } = await open(services);
  fakeServices({});
  await refresh();
  fakeServices({ ...services, '/messages': [200, [{ message_type: 1, message_content: '两份作业' }]] });
  await scrollOn(5000);
  expect(screen.getByText('重试')).toBeOnTheScreen();
  act(() => host.EventCenter.trigger('uc_on_login_success', ''));
  await wait(1000);
  expect(screen.getByText('两份作业')).toBeOnTheScreen();
  expect(screen.queryByText('重试')).toBeNull();
  expect(listed()).toBe('2 #0-24');
});

test('recommendations that somebody has read on in stay when the session is renewed', async () => {
  const messages = { id: 'm', type: 7, setting: { data: { items: [{ message_type: 1 }] } } };
  const block = recommended('r');
  block.setting.display.mobile.show_num = 9;
  const page = (...titles: string[]) =>
    [200, { total: 9, items: titles.map((title) => ({ unit_id: title, title })) }] as const;
  const { host } = await open({
    '/sections': [200, [messages, block]],
    'page_no=0': page('甲', '乙'),
    '/rules/': page('丙', '丁'),
  });
  await scrollOn(1500);
  expect(screen.getByText('丁')).toBeOnTheScreen();
  act(() => host.EventCenter.trigger('uc_on_login_success', ''));
  await wait(100);
  expect(screen.getByText('丁')).toBeOnTheScreen();
});

test('what is refused while the page still loads comes with the renewed session', async () => {
  const items = [{ message_type: 1, message_title_front: '作业' }];
  const sections = [{ id: 'm', type: 7, setting: { data: { items } } }, list];
  const services = { ...SERVICES, '/sections': [200, sections] } as const;
  const slow = later();
  const { host } = await open({ ...services, '/resources': [200, slow.promise], '/messages': [401, {}] });
  fakeServices({ ...services, '/messages': [200, [{ message_type: 1, message_content: '两份作业' }]] });
  act(() => host.EventCenter.trigger('uc_on_login_success', ''));
  await wait(1000);
  slow.answer({ items: [], total: 0 });
  await wait(1000);
  expect(screen.getByText('两份作业')).toBeOnTheScreen();
});

test.each(['/sections', '/tags/tree', '/resources'])(
  'the copy that stands in where %s is refused goes once the session is renewed',
  async (refused) => {
    await open();
    screen.unmount();
    const { host } = await open({ ...SERVICES, [refused]: [401, {}] });
    expect(listed()).toBe('2 #0-9');
    const requests = fakeServices(SERVICES);
    act(() => host.EventCenter.trigger('uc_on_login_success', ''));
    await wait(1000);
    expect(requests().some(({ address }) => address.includes(refused))).toBe(true);
  },
);

test('what shows already stays, however much comes above it', async () => {
  const icons = {
    id: 'icons',
    type: 3,
    section_data_list: [{ title: '图标', data_type: 1, channel_id: 'b' }],
    setting: { display: { display_type: 2 } },
  };
  const slow = later();
  await open({
    '/sections': [200, [...'abcdefgh'.split('').map((id) => recommended(id)), icons]],
    '/rules/a': [200, { items: [{ title: '推荐' }] }],
    '/rules/': [200, slow.promise],
  });
  await wait(1000);
  await wait(100);
  expect(screen.getByLabelText('图标按钮')).toBeOnTheScreen();
  slow.answer({ items: [{ title: '推荐' }] });
  await wait();
  expect(screen.getByLabelText('图标按钮')).toBeOnTheScreen();
  await wait(100);
  expect(screen.getAllByText('推荐')).toHaveLength(8);
});

test('other interests bring other recommendations, and the last block goes on to its end', async () => {
  const { host, requests } = await open({
    '/sections': [200, [recommended('batches', 2), recommended('r')]],
    '/rules/': [200, { total: 9, items: [{ unit_id: 'a' }, { unit_id: 'b' }] }],
  });
  // Another block that shows other recommendations does not keep this one from going on.
  await press('换一换');
  await scrollOn(5000);
  expect(screen.getByText('推荐的都是精华，先去学习吧~')).toBeOnTheScreen();
  act(() => host.EventCenter.trigger('onEleRnSaveInterest', ''));
  await wait();
  const pages = requests().map(({ address }) => /rules\/r\?.*page_no=(\d)/.exec(address)?.[1]);
  expect(pages.filter(Boolean)).toEqual(['0', '1', '0']);

  const save = (answer: unknown) => {
    fakeServices({ '/rules/': [200, answer] });
    act(() => host.EventCenter.trigger('onEleRnSaveInterest', ''));
  };
  const chosen = (title: string) => ({ total: 1, items: [{ unit_id: title, title }] });
  const old = later();
  save(old.promise);
  await wait();
  save(chosen('新兴趣'));
  await wait();
  old.answer(chosen('旧兴趣'));
  await wait();
  expect(screen.getByText('新兴趣')).toBeOnTheScreen();

  fakeServices({});
  await press('换一换');
  expect(toasts()).toEqual(['网络出现故障']);
});

describe('what another tab asks for', () => {
  const icon = (title: string, wish: object) => ({ title, data_type: 1, channel_id: 'b', ...wish });
  const icons = {
    id: 'icons',
    type: 3,
    section_data_list: [icon('标签', { tag_id: '甲' }), icon('整组', { tag_id: '二组' })],
    setting: { display: { display_type: 2 } },
  };
  const channels = ['a', 'b'].map((id) => ({
    id,
    title: id,
    source_type: 1,
    status: 1,
    mobile_enabled: true,
  }));

  async function openTabs(uiType: string, services: Parameters<typeof fakeServices>[0] = {}) {
    const tabs = { '/a/sections': [200, [icons]], '/app/channels?': [200, channels] } as const;
    fakeServices({ ...services, ...tabs, ...SERVICES });
    const host = openChannel('channelIndex', { uiType });
    await wait(100);
    return host;
  }

  test.each([
    ['on', 1500],
    ['back', 300],
  ])('comes to the top, however long that takes, until somebody reads %s', async (_, elsewhere) => {
    const scroll = jest.spyOn(FlatList.prototype, 'scrollToOffset');
    const slow = later();
    const messages = { id: 'm', type: 7, setting: { data: { items: [{ message_type: 1 }] } } };
    const services = { '/messages': [200, slow.promise], '/b/sections': [200, [messages, list]] } as const;
    await openTabs('', services);
    await press('标签按钮');
    await wait(2000);
    slow.answer([{ message_type: 1 }]);
    await wait(1500);
    const filters = screen.getByText('筛选');
    const place = (y: number) =>
      fireEvent(filters, 'layout', { nativeEvent: { layout: { x: 0, y, width: 375, height: 44 } } });
    place(900);
    expect(scroll).toHaveBeenLastCalledWith({ offset: 900, animated: true });

    const scrollTo = (y: number, height: number) =>
      fireEvent.scroll(filters, {
        nativeEvent: { contentOffset: { y }, contentSize: { height }, layoutMeasurement: { height: 600 } },
      });
    // An iPhone's sign that the list loads.
    scrollTo(-60, 5000);
    scrollTo(900, 5000);
    // The list has grown shorter.
    scrollTo(700, 1300);
    place(950);
    expect(scroll).toHaveBeenLastCalledWith({ offset: 950, animated: true });

    // By keys, a wheel or a screen reader, without a drag.
    scrollTo(elsewhere, 5000);
    scroll.mockClear();
    place(1000);
    expect(scroll).not.toHaveBeenCalledWith({ offset: 1000, animated: true });
  });

  test.each(['', 'xUi'])('shows in the tab of its channel, with the look "%s"', async (uiType) => {
    const host = await openTabs(uiType);
    await press('标签按钮');
    expect(screen.getAllByText(/^甲 2? ?#/)).not.toEqual([]);
    expect(host.QzInstances.tov_kitestack?.goPage).not.toHaveBeenCalled();
    if (!uiType) return;
    await choose('甲', '乙');
    await press('a按钮');
    await press('整组按钮');
    expect(screen.getAllByText(/^丙 2? ?#/)).not.toEqual([]);
  });

  test('opens as a page of its own where it is a whole group', async () => {
    const host = await openTabs('');
    await press('整组按钮');
    await wait(100);
    const page =
      'react://com.qz.tov.component.ele-channel/resources?channel_id=b&tag_id=%E4%BA%8C%E7%BB%84&title=b';
    expect(host.QzInstances.tov_kitestack?.goPage).toHaveBeenCalledWith({ page });
    expect(screen.getByLabelText('已选中a按钮')).toBeOnTheScreen();
  });
});

describe('an X page', () => {
  const X = { isXUi: 'true' };

  test('begins with the first tags, and next time with those that the same user has chosen', async () => {
    await open(SERVICES, X);
    expect(listed()).toBe('甲 2 #0-9');
    await choose('甲', '乙');
    expect(listed()).toBe('乙 2 #0-9');
    screen.unmount();
    setUser('another');
    await open(SERVICES, X);
    expect(listed()).toBe('甲 2 #0-9');
    screen.unmount();
    setUser('甲');
    await open(SERVICES, X);
    expect(listed()).toBe('乙 2 #0-9');
    screen.unmount();

    await open({ ...SERVICES, '/tags/tree': [200, tag('', [tag('二组', [tag('丙')])])] }, X);
    expect(listed()).toBe('丙 2 #0-9');
    screen.unmount();
    await open({ ...SERVICES, '/tags/tree': [200, tag('')] }, X);
    expect(listed()).toBe('2 #0-9');
  });

  test('a list that a guest has only pulled begins with what the one who logs in has chosen', async () => {
    await open(SERVICES, X);
    await choose('甲', '乙');
    screen.unmount();
    setUser('0');
    const { host } = await open(SERVICES, X);
    expect(listed()).toBe('甲 2 #0-9');
    await refresh();
    setUser('甲');
    act(() => host.EventCenter.trigger('uc_on_login_success', ''));
    await wait(100);
    expect(listed()).toBe('乙 2 #0-9');
  });
});
