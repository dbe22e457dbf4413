import { act, fireEvent, screen } from '@testing-library/react-native';
import { Linking, NativeModules } from 'react-native';
import { fakeServices } from '#/common/testing/fakeServices';
import { later } from '#/common/testing/later';
import { wait } from '#/common/testing/wait';
import { keep } from '#/common/utils/storage';
import type { InteractionBarProps } from '../interaction/InteractionBar';
import { sendComment } from '../store/commentActions';
import { openNews } from '../testing/openNews';

let bar: InteractionBarProps;
jest.mock('../interaction/InteractionBar', () => {
  const { InteractionBar } = jest.requireActual('../interaction/InteractionBar');
  return {
    InteractionBar: (props: InteractionBarProps) => {
      bar = props;
      return InteractionBar(props);
    },
  };
});
jest.mock('../store/commentActions', () => ({
  ...jest.requireActual('../store/commentActions'),
  // Takes its time.
  sendComment: jest.fn(() => () => new Promise((resolve) => setTimeout(resolve, 2000))),
}));

const settle = (time = 1000) => wait(time);
const web = () => screen.UNSAFE_root.findAll(({ type }: { type: unknown }) => type === 'WebView')[0]?.props;
const html = () => web()?.source.html;

/** By which an article's page speaks to the app. */
const pageId = () => /"uuid":"(\w+)"/.exec(html())?.[1];
/** Has the page of an article speak. */
const say = async (...messages: object[]) => {
  await act(async () =>
    messages.forEach((message) => web().onMessage({ nativeEvent: { data: JSON.stringify(message) } })),
  );
  await settle();
};

let clock = Date.now();
// The taps of the test before are long ago.
beforeEach(() => jest.useFakeTimers({ now: (clock += 60_000) }));

async function open(params: Record<string, string>, services: Parameters<typeof fakeServices>[0]) {
  const requests = fakeServices(services);
  const host = openNews('newsDetail', params);
  await settle();
  return { host, asked: (part: string) => requests().filter(({ address }) => address.includes(part)).length };
}

const NEWS = { type: 1, title: '一千天', scope_id: 's', categories: ['c'], content: '<p>' };

test('a news that was read opens without its service, which then learns of the reader; one that was not is an error', async () => {
  const online = await open({ newsid: '7' }, { 'news/7': [200, NEWS], comment_switch: [200, {}] });
  expect(html()).toContain('一千天');
  expect([online.asked('news/7'), online.asked('comment_switch/NEWS/7')]).toEqual([1, 1]);
  screen.unmount();

  const offline = await open({ newsid: '7', commentSwitch: 'false' }, { 'news/7': [500, {}] });
  expect(html()).toContain('一千天');
  expect([offline.asked('news/7'), offline.asked('comment_switch')]).toEqual([2, 0]);
  screen.unmount();

  await open({ newsid: '8' }, { 'news/8': [200, 'busy'] });
  expect(screen.getByText('网络异常，请检查网络')).toBeOnTheScreen();
});

test.each([401, 403, 404, 410])(
  'a news that its service refuses with %s does not show, and leaves no copy on the phone',
  async (status) => {
    for (const [answer, shows] of [
      [NEWS, true],
      [status, false],
      [500, false],
    ] as const) {
      await open({ newsid: '7' }, { 'news/7': typeof answer === 'number' ? [answer, {}] : [200, answer] });
      expect(html() !== undefined).toBe(shows);
      screen.unmount();
    }
  },
);

test('the page of an article stays where it is, and only the page itself opens something', async () => {
  const { host } = await open({ newsid: '7' }, { 'news/7': [200, NEWS] });
  const loads = (request: object) => web().onShouldStartLoadWithRequest(request);
  const elsewhere = { url: 'https://elsewhere', isTopFrame: true };
  expect([loads(elsewhere), loads({ ...elsewhere, isTopFrame: false })]).toEqual([false, true]);

  const tap = { command: 'onclick tag', payload: { tagId: '1' } };
  await say(tap);
  await say({ ...tap, uuid: 'guessed' });
  expect(screen.queryByText('标签新闻')).toBeNull();
  const uuid = pageId();

  const addresses = [
    'javascript:a',
    ' file:///a',
    'java\nscript:a',
    'intent://a#Intent;end',
    'cmp://a/b',
    '\n HTTPS://a',
  ];
  for (const url of addresses) {
    const follow = { command: 'jump actOrPoll', payload: { url }, uuid };
    // A quick second tap opens nothing more.
    await say(follow, follow);
  }
  const { goPage } = host.QzInstances.tov_kitestack!;
  expect(jest.mocked(goPage).mock.calls).toEqual([[{ page: 'cmp://a/b' }], [{ page: 'HTTPS://a' }]]);

  const getUserInfo = jest.fn();
  Object.assign(host.QzInstances.tov_uc!, { getUserInfo });
  await say({ command: 'pic comment', payload: { urls: ['stranger'] }, uuid });
  expect(getUserInfo).not.toHaveBeenCalled();

  await say({ ...tap, uuid });
  expect(screen.getByText('标签新闻')).toBeOnTheScreen();
  // Nobody can have tapped what is covered.
  await say({ command: 'jump actOrPoll', payload: { url: 'cmp://c' }, uuid });
  expect(goPage).toHaveBeenCalledTimes(2);
});

const COMMENTS = {
  'comments/list': [200, { count: 1, items: [{ id: 'c', cmt_id: 1, content: '写得好' }] }],
} as const;
test.each([
  ['come with the log-in, had they been refused', {}, COMMENTS],
  ['stay at the log-in, though their service fails', COMMENTS, {}],
])('the comments below an article that a guest reads %s', async (_, before, after) => {
  let user_id = '0';
  const tov_uc = { getCurrentUser: (ok: (user: string) => void) => ok(JSON.stringify({ user_id })) };
  fakeServices({ 'news/7': [200, NEWS], ...before });
  const { EventCenter } = openNews('newsDetail', { newsid: '7' }, { QzInstances: { tov_uc } });
  await settle();
  await say({ command: 'bridge ready', uuid: pageId() });
  user_id = 'u1';
  fakeServices(after);
  act(() => EventCenter.trigger('uc_on_login_success', ''));
  await settle();
  const told = jest
    .mocked(EventCenter.trigger)
    .mock.calls.filter(([, text]) => text.includes('comment change'));
  expect(told.at(-1)?.[1]).toContain('写得好');
});

test('a phone number in an article goes to the phone itself', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockRejectedValue(new Error('No such app'));
  const { host } = await open({ newsid: '7' }, { 'news/7': [200, NEWS] });
  await say({ command: 'jump actOrPoll', payload: { url: 'tel:0591-12345678' }, uuid: pageId() });
  expect(openURL).toHaveBeenCalledWith('tel:0591-12345678');
  expect(host.QzInstances.tov_kitestack!.goPage).not.toHaveBeenCalled();
});

test('a file that an article links cannot hide what it is', async () => {
  await open({ newsid: '7' }, { 'news/7': [200, NEWS] });
  const payload = { dentryId: 'f', name: '工资表\u202egpj.apk' };
  await say({ command: 'open file', payload, uuid: pageId() });
  expect(screen.getByText('工资表gpj.apk')).toBeOnTheScreen();
});

test('pictures of an article close when the user changes', async () => {
  const { host } = await open({ newsid: '7' }, { 'news/7': [200, NEWS] });
  await say({ command: 'view bigPic', payload: { urls: ['https://a'], selected: 0 }, uuid: pageId() });
  expect(screen.getByLabelText('1/1')).toBeOnTheScreen();
  act(() => host.EventCenter.trigger('uc_on_logout_success', ''));
  await settle();
  expect(screen.queryByLabelText('1/1')).toBeNull();
});

test('the news before and after it in its list take the place of a news', async () => {
  await keep('list', [{ id: '1', title: '一' }, { id: '2' }]);
  const photos = { type: 2, images: [{ url: 'a', desc: 'photo' }] };
  const { host } = await open(
    { newsid: '1', storageKey: 'list' },
    { 'news/1': [200, photos], 'news/2': [200, { type: 4 }] },
  );
  expect(screen.getByText('photo')).toBeOnTheScreen();
  fireEvent.press(screen.getByText('上一篇'));
  expect(host.QzInstances.tov_sys?.toast).toHaveBeenCalledWith({ message: '没有更多新闻了' });
  fireEvent.press(screen.getByText('下一篇'));
  await settle();
  expect(screen.queryByText('photo')).toBeNull();
  fireEvent.press(screen.getByText('上一篇'));
  await settle();
  expect(screen.getByText('photo')).toBeOnTheScreen();
});

test('a news that was taken back after it was read says so when somebody comes back to it', async () => {
  await keep('list', [{ id: '1' }, { id: '2' }]);
  const photos = { type: 2, images: [{ url: 'a', desc: 'photo' }] };
  const params = { newsid: '1', storageKey: 'list' };
  await open(params, { 'news/1': [200, photos], 'news/2': [200, { type: 4 }] });
  fireEvent.press(screen.getByText('下一篇'));
  await settle();
  fakeServices({ 'news/1': [410, {}] });
  fireEvent.press(screen.getByText('上一篇'));
  await settle();
  expect(screen.getByText('网络异常，请检查网络')).toBeOnTheScreen();
});

test('the files of a photo open in a panel that a button closes; one without a name has one to tap', async () => {
  const photos = {
    type: 2,
    images: [{ url: 'a' }],
    files: [{ dentry_id: 'f', name: '\u202e名单' }, { dentry_id: 'g' }],
  };
  await open({ newsid: '1' }, { 'news/1': [200, photos] });
  fireEvent.press(screen.getByRole('button', { name: '查看全部附件' }));
  expect(screen.getByRole('button', { name: '名单' })).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: '附件' })).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button', { name: '关闭附件列表' }));
  expect(screen.queryByRole('button', { name: '名单' })).toBeNull();
});

test('a guest’s comment waits for a log-in and is sent once, if the user may comment', async () => {
  const { host } = await open({ newsid: '7', commentSwitch: 'true' }, { 'news/7': [200, NEWS] });
  const logIn = () => {
    act(() => host.EventCenter.trigger('uc_on_login_success', ''));
    return settle();
  };
  const toast = host.QzInstances.tov_sys?.toast;
  bar.detailInputStateChange(true, ' 好 ');
  await logIn();
  expect(toast).toHaveBeenLastCalledWith({ message: '您没有评论的权限' });
  expect(sendComment).not.toHaveBeenCalled();

  NativeModules.RbacModule = { validateRbac: () => Promise.resolve(true) };
  bar.detailInputStateChange(true, ' 好 ');
  await logIn();
  await act(() => bar.handleSendComment('好'));
  await logIn();
  await settle();
  expect(jest.mocked(sendComment).mock.calls).toEqual([['7', '好', undefined, 'c']]);
  expect(toast).toHaveBeenLastCalledWith({ message: '评论成功' });
});

test('each user gets the news anew, and what was written below it stays', async () => {
  NativeModules.RbacModule = { validateRbac: () => Promise.resolve(true) };
  const photosOf = (desc: string) => ({ type: 2, images: [{ url: 'a', desc }] });
  const { host } = await open({ newsid: '7', commentSwitch: 'true' }, { 'news/7': [200, photosOf('anna')] });
  fireEvent.changeText(screen.getByLabelText('写评论'), '写了很久');

  const [ben, carl] = [later(), later()];
  for (const { promise } of [ben, carl]) {
    fakeServices({ 'news/7': [200, promise] });
    act(() => host.EventCenter.trigger('uc_on_login_success', ''));
    await settle();
    expect(screen.queryByText('anna')).toBeNull();
  }
  for (const [slow, name] of [
    [carl, 'carl'],
    [ben, 'ben'],
  ] as const) {
    slow.answer(photosOf(name));
    await settle();
  }
  expect(screen.getByText('carl')).toBeOnTheScreen();
  expect(screen.getByLabelText('写评论')).toHaveDisplayValue('写了很久');
});
