import { Alert, FlatList, NativeModules } from 'react-native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ScreenBuilder } from '#/common/route/createScreen';
import { slowServices } from '#/common/testing/slowServices';
import { wait } from '#/common/testing/wait';
import { DebugLog } from '#/common/utils/DebugLog';
import { fakeHost } from '#/host/testing/fakeHost';
import { App } from './App';
import { createConfigStore } from './store/configureStore';

const log = jest.spyOn(DebugLog, 'log').mockImplementation();
const keys = { getKey: () => Promise.resolve({ appKey: 'k3y' }) };
beforeEach(() => {
  jest.useFakeTimers();
  NativeModules.AppKeyModule = keys;
});

const HOSTS = { my_study_host: 'https://study', channel_host: 'https://channel' };
const TIME = 'GET https://channel/v2/services/current_times';
const READ = 'PUT https://channel/v2/tag_subscribes/actions/read';
const page = (number: number) => `GET https://study/v1/mine/tag_subscribes?page_no=${number}&page_size=10`;

/** Groups by the titles of their channels, which are their ids, too. */
const groups = (titles: string, count = titles.length) => ({
  count,
  items: [...titles].map((title) => ({
    subscribe_id: title,
    channel_name: title,
    tags: [
      { id: 1, title: '安全' },
      { id: 2, title: '管理' },
    ],
    resources: { items: [] },
  })),
});

/** Opens the page over services whose answers the test gives. */
async function open() {
  const host = fakeHost({
    QzInstances: {
      tov_kitestack: { getServiceConfig: (_question, ok) => ok(JSON.stringify(HOSTS)) },
    },
  });
  const services = slowServices();
  const Screen = ScreenBuilder(App, 'subscription').store(createConfigStore()).create();
  render(<Screen navigation={{ state: { key: 'Init' }, setParams() {}, push() {}, goBack() {} }} />);
  await wait();
  return { host, ...services };
}

const press = async (name: string) => {
  fireEvent.press(screen.getByText(name));
  await wait();
};
const pull = () => act(async () => screen.UNSAFE_getByType(FlatList).props.refreshControl.props.onRefresh());
const titles = () => screen.queryAllByText(/^[甲乙丙丁]$/).map(({ props }) => props.children);

test('a host without an app key can be asked again; the list follows the clock, and what was new counts as seen', async () => {
  NativeModules.AppKeyModule = undefined;
  const { host, requests, answer } = await open();
  NativeModules.AppKeyModule = keys;
  await press('重试');
  expect(requests()).toEqual([TIME, READ]);
  await answer(READ, null);
  expect(host.EventCenter.trigger).toHaveBeenCalledWith('ele_subscription_state_callback', '{"state":false}');
  await answer(TIME);
  await answer(page(0));
  await press('重试');
  expect(screen.getByText('正在加载中，请稍后...')).toBeOnTheScreen();
  await answer(TIME, { current_time: '' });
  await answer(page(0), groups(''));
  expect(screen.getByText('您暂时没有订阅内容')).toBeOnTheScreen();
  for (const [, request] of jest.mocked(fetch).mock.calls) {
    expect(request?.headers).toMatchObject({ 'X-Oruna-Authorization': 'ORUNA id="k3y"' });
  }
  expect(JSON.stringify(log.mock.calls)).not.toContain('k3y');
});

test('pages follow each other, and none comes late into a list that was loaded anew', async () => {
  const { requests, answer } = await open();
  await answer(TIME, { current_time: '' });
  await answer(page(0), groups('甲乙', 5));
  const list = screen.UNSAFE_getByType(FlatList);
  const scrollToEnd = async (length: number) => {
    fireEvent(list, 'layout', { nativeEvent: { layout: { height: 500 } } });
    fireEvent(list, 'contentSizeChange', 300, length);
    await wait(1000);
  };
  await scrollToEnd(500);
  await answer(page(1), groups('乙丙', 5));
  expect(titles()).toEqual(['甲', '乙', '丙']);

  await scrollToEnd(700);
  await answer(page(2));
  expect(titles()).toEqual(['甲', '乙', '丙']);
  await press('重试');
  await pull();
  expect(requests()).toEqual([READ, page(2), page(0)]);
  await answer(page(0), groups('丁'));
  await answer(page(2), groups('丙', 5));
  expect(titles()).toEqual(['丁']);
  expect(screen.getByText('没有更多了...')).toBeOnTheScreen();
});

test('subscriptions of one user do not stay for the next', async () => {
  const { host, requests, answer } = await open();
  await answer(TIME, { current_time: '' });
  await answer(page(0), groups('甲'));
  expect(titles()).toEqual(['甲']);
  const ask = jest.spyOn(Alert, 'alert').mockImplementation();
  fireEvent.press(screen.getByLabelText('取消订阅'));
  await wait();
  await press('取消订阅');
  act(() => host.EventCenter.trigger('uc_on_login_success', ''));
  await wait();
  expect(titles()).toEqual([]);
  // The question is still there, and the next user answers it.
  ask.mock.lastCall?.[2]?.[0]?.onPress?.();
  await wait();
  expect(requests().filter((request) => request.startsWith('DELETE'))).toEqual([]);
  ask.mockRestore();
  await answer(TIME, { current_time: '' });
  await answer(page(0), groups('乙'));
  expect(titles()).toEqual(['乙']);
});

test('the subscription that was chosen last is cancelled, whatever loads meanwhile', async () => {
  const { host, requests, answer } = await open();
  const ask = jest.spyOn(Alert, 'alert').mockImplementation();
  const choose = async (row: number, answer: string) => {
    fireEvent.press(screen.getAllByLabelText('取消订阅')[row]);
    await wait();
    await press(answer);
  };
  await answer(READ, null);
  await answer(TIME, null);
  await answer(page(0), groups('甲乙'));

  await choose(0, '取消');
  expect(ask).not.toHaveBeenCalled();
  await pull();
  await choose(1, '取消订阅');
  const [title, message, buttons] = ask.mock.calls[0] ?? [];
  expect([title, message]).toEqual([
    '取消订阅',
    '正在取消订阅乙频道中安全-管理标签下的内容，取消后将不再收到更新提示',
  ]);
  // Whoever sees it still there may ask for the same again.
  for (let turn = 0; turn < 2; turn++) buttons?.[0]?.onPress?.();
  await wait();
  const cancel = `DELETE https://channel/v2/tag_subscribes/${encodeURIComponent('乙')}`;
  expect(requests()).toEqual([page(0), cancel]);
  await answer(cancel, null);
  expect(host.QzInstances.tov_sys?.toast).toHaveBeenCalledWith({ message: '已取消订阅' });
  await answer(page(0), groups('甲乙'));
  // The list that would show it does not come.
  await answer(page(0));
  expect(titles()).toEqual(['甲']);

  await choose(0, '取消订阅');
  ask.mock.lastCall?.[2]?.[0]?.onPress?.();
  await wait();
  await answer(requests()[0] ?? '');
  expect(host.QzInstances.tov_sys?.toast).toHaveBeenLastCalledWith({ message: '取消订阅失败' });
  expect([requests(), titles()]).toEqual([[], ['甲']]);
});
