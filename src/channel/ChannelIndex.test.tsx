import AsyncStorage from '@react-native-async-storage/async-storage';
import { useEffect, useImperativeHandle, useState } from 'react';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { ChannelPage } from './pages/ChannelPage';
import type { ChannelPageProps, TabPage } from './pages/ChannelPageProps';
import { fakeServices } from '#/common/testing/fakeServices';
import { later } from '#/common/testing/later';
import { wait } from '#/common/testing/wait';
import { openedPages, toasts } from '#/host/testing/fakeHost';
import { openChannel, setUser } from './testing/openChannel';

type TabbedPage = ChannelPageProps & TabPage;

const refreshed = jest.fn();
/** The channels whose pages were built, in that order, and what the page of each was given. */
let built: unknown[] = [];
const pages = new Map<unknown, TabbedPage>();

jest.mock('./pages/ChannelPage', () => ({ ChannelPage: jest.fn() }));
jest.mocked(ChannelPage).mockImplementation(function TestPage({ ref, ...props }) {
  const { id } = props.channelItem;
  useImperativeHandle(ref, () => ({ refreshChannel: (...wish) => refreshed(id, ...wish) }));
  useState(() => built.push(id));
  useEffect(() => void pages.set(id, props as TabbedPage));
  return <></>;
});

const channel = (id: string, rest = {}) => ({
  id,
  title: id.toUpperCase(),
  source_type: 1,
  status: 1,
  mobile_enabled: true,
  ...rest,
});
const list = (...ids: string[]) => ids.map((id) => channel(id));
const LIST = '/v1/app/channels';

const tab = (name: string) => screen.getByRole('button', { name: new RegExp(`${name}按钮`) });
const selected = () => screen.getByRole('button', { name: /^已选/ }).props.accessibilityLabel;
const tap = async (name: string) => {
  fireEvent.press(tab(name));
  await wait();
};

beforeEach(async () => {
  jest.useFakeTimers();
  await AsyncStorage.clear();
  built = [];
  refreshed.mockClear();
});

async function open(services: Parameters<typeof fakeServices>[0], params = {}, componentConfig = '') {
  const requests = fakeServices(services);
  const host = openChannel('channelIndex', params, {
    Analytics: { trigger: jest.fn() },
    QzInstances: {
      tov_kitestack: { goPage: jest.fn(), getComponentConfig: (_question, ok) => ok(componentConfig) },
    },
  });
  await wait();
  return { requests, host, tell: (event: string) => act(() => host.EventCenter.trigger(event, '')) };
}

test('the last list stands in for a service that fails; without one the page can try again', async () => {
  const { host } = await open({});
  const loads = () =>
    jest.mocked(host.EventCenter.trigger).mock.calls.filter(([name]) => name === 'CHANNEL_LOAD');
  expect(loads()).toHaveLength(1);
  fireEvent.press(screen.getByText('重试'));
  await wait();
  expect(loads()).toHaveLength(1);

  const requests = fakeServices({ [LIST]: [200, [...list('a', 'b'), channel('c', { status: 2 })]] });
  fireEvent.press(screen.getByText('重试'));
  await wait();
  expect(requests().map(({ address }) => address)).toEqual([`https://service${LIST}?language=zh-CN`]);
  expect(screen.queryByText('C')).toBeNull();
  screen.unmount();

  await open({ [LIST]: [500, null] });
  expect(tab('B')).toBeOnTheScreen();
  screen.unmount();
  await open({ [LIST]: [200, []] });
  expect(screen.getByText('没有数据')).toBeOnTheScreen();
});

test("with another app's key in its address a page neither leaves its list behind nor finds one's own", async () => {
  const foreign = { app_key: 'other' };
  await open({ [LIST]: [200, list('their', 'channels')] }, foreign);
  expect(tab('THEIR')).toBeOnTheScreen();
  screen.unmount();
  await open({});
  expect(screen.getByText('重试')).toBeOnTheScreen();
  screen.unmount();

  await open({ [LIST]: [200, list('a', 'b')] });
  screen.unmount();
  await open({}, foreign);
  expect(screen.getByText('重试')).toBeOnTheScreen();
});

test('the last list never takes the place of the fresh one', async () => {
  let find: (stored: string) => void = () => {};
  jest.spyOn(AsyncStorage, 'getItem').mockReturnValueOnce(new Promise((resolve) => (find = resolve)));
  await open({ [LIST]: [200, list('a', 'b')] });
  find(JSON.stringify(list('a', 'old')));
  await wait();
  expect(tab('B')).toBeOnTheScreen();
});

test('a page is built when its tab is first shown, and stays', async () => {
  await open({ [LIST]: [200, list('a', 'b', 'c')] });
  expect(built).toEqual(['a']);
  await tap('C');
  await tap('A');
  expect(built).toEqual(['a', 'c']);
});

test('pages refresh the list as often as the host allows, and each user gets it at once', async () => {
  const { tell } = await open({ [LIST]: [200, list('a', 'b')] }, {}, '{"refreshPeriod":"3000"}');
  const refresh = () => pages.get('a')?.onRefreshChannel();
  const requests = fakeServices({ [LIST]: [200, list('a', 'b')] });
  refresh();
  await wait(2999);
  refresh();
  expect(requests()).toHaveLength(1);
  expect(toasts()).toEqual([]);

  fakeServices({ [LIST]: [200, list('a', 'guests')] });
  tell('uc_on_logout_success');
  await wait();
  expect(tab('GUESTS')).toBeOnTheScreen();
  fakeServices({ [LIST]: [200, list('a', 'members')] });
  tell('uc_on_login_success');
  await wait();
  expect(tab('MEMBERS')).toBeOnTheScreen();
  expect(toasts()).toContain('内容已更新');
});

test('a list that was asked for before a log-in comes too late, however slow the one for the new user is', async () => {
  const [old, fresh] = [later(), later()];
  const { tell } = await open({ [LIST]: [200, old.promise] });
  fakeServices({ [LIST]: [200, fresh.promise] });
  setUser('2');
  tell('uc_on_login_success');
  await wait();
  old.answer(list('a', 'guests'));
  await wait();
  expect(screen.getByText(/^正在加载中/)).toBeOnTheScreen();
  fresh.answer(list('a', 'members'));
  await wait();
  expect(tab('MEMBERS')).toBeOnTheScreen();
});

test('new tabs come in around the first one, or are built anew around any other', async () => {
  const { tell } = await open({ [LIST]: [200, list('a', 'b')] });
  const refresh = async (...ids: string[]) => {
    fakeServices({ [LIST]: [200, list(...ids)] });
    tell('uc_on_logout_success');
    await wait(1);
  };
  await refresh('a', 'b', 'c');
  expect(built).toEqual(['a']);
  await tap('C');
  await refresh('a', 'x', 'b', 'c');
  expect(built).toEqual(['a', 'c', 'c']);
  await refresh('x', 'a');
  expect(built).toEqual(['a', 'c', 'c', 'x']);
});

test("a page can ask for another channel's tab, with a wish for what to show there", async () => {
  await open({ [LIST]: [200, list('a', 'b', '7')] });
  const { onSwitchChannel, getSecondPageEvent } = pages.get('a') ?? fail();
  const ask = async (...wanted: Parameters<typeof onSwitchChannel>) => {
    let isThere;
    act(() => {
      isThere = onSwitchChannel(...wanted);
    });
    await wait();
    return isThere;
  };
  expect(await ask('a', 'elsewhere', 'tag')).toBe(false);
  expect(await ask('a', 7, 'tag', 2)).toBe(true);
  expect(built).toEqual(['a', '7']);
  const wish = { fromChannelId: 'a', tagId: 'tag', sortType: 2, scrollToTag: true };
  expect(getSecondPageEvent('7')).toEqual(wish);
  expect(getSecondPageEvent('7', true)).toEqual(wish);
  expect(getSecondPageEvent('7')).toBeUndefined();
  expect(refreshed).not.toHaveBeenCalled();

  await ask('7', 'a');
  await ask('a', '7', 0, 0);
  expect(refreshed).not.toHaveBeenCalled();
  await ask('a', '7', '', 1);
  expect(refreshed).toHaveBeenCalledWith('7', '', 1, true);
  await ask('7', 'a', 3);
  expect(refreshed).toHaveBeenCalledWith('a', 3, undefined, true);
});

test.each([
  ['a page of a component', 1, 'cmp://other/学', 'cmp://other/%E5%AD%A6'],
  ['a web page in its tab', 1, 'https://other', undefined],
  ['a page by itself', 2, 'https://other', 'https://other'],
])('an outside channel that is %s', async (_, url_redirect_mode, mobile_url, opened) => {
  const outside = channel('out', { source_type: 2, url_redirect_mode, mobile_url });
  const { host } = await open({ [LIST]: [200, [channel('a'), outside]] });
  const goPage = host.QzInstances.tov_kitestack?.goPage;
  await tap('OUT');
  expect(host.Analytics?.trigger).toHaveBeenCalledWith('CHANNEL_SELECTED', {
    channelId: 'out',
    title: 'OUT',
  });
  if (opened) expect(goPage).toHaveBeenCalledWith({ page: opened });
  else expect(goPage).not.toHaveBeenCalled();
  await wait(666);
  expect(selected()).toBe(`已选中${opened ? 'A' : 'OUT'}按钮`);
});

test('outside channels give way to the one before them, though other tabs were tapped and the list is new', async () => {
  const outside = (id: string) => channel(id, { source_type: 2, url_redirect_mode: 2, mobile_url: id });
  const { tell } = await open({ [LIST]: [200, [...list('a', 'b'), outside('out'), outside('off')]] });
  await tap('B');
  await tap('OUT');
  await tap('OFF');
  await wait(2000);
  expect(selected()).toBe('已选中B按钮');

  await tap('OUT');
  await tap('A');
  await wait(666);
  expect(selected()).toBe('已选中A按钮');

  await tap('OUT');
  fakeServices({ [LIST]: [200, [channel('new'), channel('a'), outside('out')]] });
  tell('uc_on_login_success');
  await wait(666);
  expect(selected()).toBe('已选中A按钮');
  expect(openedPages()).toEqual(['out', 'off', 'out', 'out']);
});
