import { FlatList } from 'react-native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { slowServices } from '#/common/testing/slowServices';
import { wait } from '#/common/testing/wait';
import { fakeHost, toasts } from '#/host/testing/fakeHost';
import { IMGSMessageList } from './IMGSMessageList';

jest.mock('#/host/lang', () => ({
  hostTexts: () => ({
    messageList: { cancelStick: '取消所选', fetchMessagesFailed: '获取失败' },
    emptyView: { title: '暂无置顶' },
    message: { delete: '取消置顶' },
  }),
}));

const pageOf = (names: string) => ({
  items: [...names].map((name) => ({
    conv_id: 'c',
    conv_msg_id: name,
    msg_info: { content: name, content_type: 'text/plain' },
  })),
});

/** Opens a list whose service answers when the test says so. */
async function open(names: string) {
  jest.useFakeTimers();
  let status = 'WiFi';
  const host = fakeHost({
    PageUri: { _jol_page_param: { convid: 'c' } },
    QzInstances: {
      tov_network: { getStatus: () => Promise.resolve(status) },
      tov_uc: { getMACContent: (_request, ok) => ok('{"returnMessage":"MAC"}') },
      tov_kitestack: { getServiceConfig: (_question, ok) => ok('{"groupstick_host":"https://pins/"}') },
    },
  });
  const { answer } = slowServices();
  render(<IMGSMessageList navigation={{ state: { key: 'Init' }, setParams() {}, push() {}, goBack() {} }} />);
  await wait();
  await answer('GET', pageOf(names));
  const connect = async (to: string) => {
    status = to;
    act(() => host.EventCenter.trigger('tov_network_status_change', ''));
    await wait();
  };
  return { host, answer, connect };
}

const pull = () => act(async () => screen.UNSAFE_getByType(FlatList).props.refreshControl.props.onRefresh());
const shown = () => screen.queryAllByText(/^[a-z]$/).map(({ props }) => props.children);

test('a message that is un-pinned while the list loads anew does not come back with it', async () => {
  const { answer } = await open('abc');
  await pull();
  fireEvent.press(screen.getAllByRole('button', { name: '取消置顶' })[0]);
  await wait();
  await answer('POST', { code: 200 });
  expect(shown()).toEqual(['b', 'c']);
  await answer('GET', pageOf('abc'));
  expect(shown()).toEqual(['b', 'c']);
});

test('what was asked for before the connection broke does not count once the list is asked for anew', async () => {
  const { answer, connect } = await open('');
  await pull();
  await connect('Unknown');
  await connect('WiFi');
  await answer('GET', pageOf('old'));
  expect(shown()).toEqual([]);
  await answer('GET', pageOf('new'));
  expect(shown()).toEqual(['n', 'e', 'w']);
});

test('a list that did not load is not called empty, and a log-in loads it anew', async () => {
  const { host, answer } = await open('');
  expect(screen.getByText('暂无置顶')).toBeOnTheScreen();
  await pull();
  await answer('GET');
  expect(screen.getByText('获取失败')).toBeOnTheScreen();
  fireEvent.press(screen.getByText('重试'));
  await wait();
  await answer('GET');
  act(() => host.EventCenter.trigger('uc_on_login_success', ''));
  await wait();
  await answer('GET', pageOf('a'));
  expect(shown()).toEqual(['a']);
});

test('with a change of user the list begins anew, and nothing is heard of what the one before has asked for', async () => {
  const { host, answer } = await open('ab');
  fireEvent(screen.getByText('a'), 'longPress');
  fireEvent.press(screen.getAllByRole('checkbox')[0]);
  fireEvent.press(screen.getByText('取消所选'));
  await pull();
  act(() => host.EventCenter.trigger('uc_on_login_success', ''));
  await wait();
  expect(shown()).toEqual([]);
  expect(screen.queryByText('取消所选')).toBeNull();
  await answer('POST', { code: 200 });
  await answer('GET', pageOf('ab'));
  expect([shown(), toasts()]).toEqual([[], []]);
  await answer('GET', pageOf('c'));
  expect(shown()).toEqual(['c']);

  act(() => host.EventCenter.trigger('uc_on_logout_success', ''));
  expect(shown()).toEqual([]);
  await wait();
  await answer('GET');
  expect(screen.getByText('获取失败')).toBeOnTheScreen();
});

test('what was chosen and has left the list is not un-pinned with the rest', async () => {
  const { answer } = await open('abc');
  fireEvent(screen.getByText('a'), 'longPress');
  for (const index of [0, 1]) fireEvent.press(screen.getAllByRole('checkbox')[index]);
  await pull();
  await answer('GET', pageOf('bc'));
  fireEvent.press(screen.getByText('取消所选'));
  await wait();
  expect(jest.mocked(fetch).mock.lastCall?.[1]?.body).toBe('{"conv_msg_ids":["b"]}');
});
