import { Alert, FlatList } from 'react-native';
import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { fakeServices } from '#/common/testing/fakeServices';
import { wait } from '#/common/testing/wait';
import { openedPages } from '#/host/testing/fakeHost';
import { openNews } from '../testing/openNews';

const message = (number: number, audit_status: number | string) => ({
  message: `m${number}`,
  audit_status,
  audit_content: `n${number}`,
  url: number === 1 ? 'nowhere' : `https://erp:81/a/b?id=${number}&name=五#x`,
});
const PAGES = {
  'page=1&': [200, { count: 5, items: [message(1, 2), message(2, '2'), message(3, 3)] }],
  'page=2&': [200, { count: 5, items: [message(4, 2), message(5, 2)] }],
} as const;

const settle = () => wait(100);
const press = async (name: string, index = 0) => {
  fireEvent.press(screen.getAllByRole('button', { name })[index]);
  await settle();
};
const shown = () => screen.queryAllByText(/^m\d$/).map(({ children }) => children.join());

async function open(services: Parameters<typeof fakeServices>[0]) {
  const requests = fakeServices(services);
  const { QzInstances, EventCenter } = openNews('newsAuditPage');
  await settle();
  return { requests, EventCenter, ...QzInstances };
}

beforeEach(() => jest.useFakeTimers());

test('older messages come above the others; a page that fails leaves what is there, and can be asked for again', async () => {
  const { tov_sys, requests } = await open({ 'page=1&': PAGES['page=1&'] });
  expect(requests()[0]?.address).toBe('https://news/audits?$count=true&size=3&page=1&scope_id=o1%2C0');
  expect(shown()).toEqual(['m3', 'm2', 'm1']);
  await press('更多消息');
  expect(tov_sys?.toast).toHaveBeenCalledTimes(1);
  expect(shown()).toEqual(['m3', 'm2', 'm1']);
  fakeServices(PAGES);
  await press('更多消息');
  expect(shown()).toEqual(['m5', 'm4', 'm3', 'm2', 'm1']);
  expect(screen.queryByText('更多消息')).toBeNull();
  expect(Number(await AsyncStorage.getItem('AUDIT_CHECK_TIMEu1')) % 1000).toBe(0);
});

test('a first page that fails says so, and can be pulled anew', async () => {
  await open({});
  expect(screen.getByText('网络异常，请检查网络')).toBeOnTheScreen();
  fakeServices({ 'page=1&': [200, null] });
  act(() => void screen.UNSAFE_getByType(FlatList).props.refreshControl.props.onRefresh());
  await settle();
  expect(screen.getByText('暂无消息')).toBeOnTheScreen();
});

test('the next user sees no messages of the one before, also when there are none to be had', async () => {
  const { EventCenter } = await open(PAGES);
  fakeServices({});
  act(() => EventCenter.trigger('uc_on_login_success', ''));
  await settle();
  expect(shown()).toEqual([]);
});

test('an approved news can be opened, and each message where its record is', async () => {
  const { tov_sys } = await open(PAGES);
  expect(screen.getAllByRole('button', { name: '查看新闻' })).toHaveLength(1);
  await press('查看新闻');
  await press('查看详情');
  expect(openedPages()).toEqual([
    'react://com.qz.tov.component.rnnews/newsDetail?newsid=n1&bizContextId=undefined',
    'cmp://com.qz.erp.vask/erpOtherMsgJump/?id=3&name=%E4%BA%94&weburl=https://erp:81/Default.aspx&bizContextId=undefined',
  ]);
  await press('查看详情', 2);
  expect(openedPages()).toHaveLength(2);
  expect(tov_sys?.toast).toHaveBeenCalledTimes(1);
});

test('all messages go after a question, but not by one that was put to the user before', async () => {
  const alert = jest.spyOn(Alert, 'alert');
  const { EventCenter, requests } = await open({ ...PAGES, 'time=': [200, null] });
  const confirm = async () => {
    act(() => alert.mock.lastCall?.[2]?.[1]?.onPress?.());
    await settle();
  };
  const deletions = () => requests().flatMap(({ method, address }) => (method === 'DELETE' ? [address] : []));
  await press('清空审核消息');
  act(() => EventCenter.trigger('uc_on_login_success', ''));
  await settle();
  await confirm();
  expect(deletions()).toEqual([]);
  await press('清空审核消息');
  await confirm();
  expect(deletions()).toEqual([expect.stringMatching(/audits\?time=\d+000&scope_id=o1%2C0$/)]);
  expect(screen.getByText('暂无消息')).toBeOnTheScreen();
});
