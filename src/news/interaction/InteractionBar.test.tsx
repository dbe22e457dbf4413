import { createRef } from 'react';
import { Keyboard, NativeModules, Share } from 'react-native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { fakeServices } from '#/common/testing/fakeServices';
import { AppEventEmitter } from '#/common/utils/AppEventEmitter';
import { fakeHost } from '#/host/testing/fakeHost';
import { EventType } from '../constants/EventType';
import { emit } from '../events';
import type { ConfigState } from '../store/config';
import { renderWithStore } from '../testing/renderWithStore';
import { InteractionBar, type InteractionBarProps } from './InteractionBar';

const COMMENTS = 'com.qz.tov.component.rnnews_newsdetail_comments';
const INTERACTIONS = 'com.qz.tov.component.rnnews_newsdetail_interactions';

const push = jest.fn();
const navigator = { push, pop: jest.fn(), changePage: jest.fn(), navigationState: { key: 'k' } };
const validateRbac = jest.fn();
const ready = jest.fn();
const handleSendComment = jest.fn(() => Promise.resolve());
const detailInputStateChange = jest.fn();
let userId = 'u1';

const settle = () => act(async () => {});

async function open(config: ConfigState = {}, props: Partial<InteractionBarProps> = {}) {
  const { toast } = fakeHost({
    QzInstances: {
      tov_uc: { getCurrentUser: (ok) => ok(JSON.stringify({ user_id: userId, ip_area: '中国;福建;福州' })) },
      tov_kitestack: {
        goPage: jest.fn(),
        getServiceConfig: (_question, ok) => ok('{"interaction_url":"https://interaction"}'),
        getComponentConfig: (_question, ok) => ok('{"newsDetailUrl":"https://news/{id}"}'),
      },
    },
  }).QzInstances.tov_sys!;
  const bar = createRef<{ hanleChangeText: (text: string) => void }>();
  renderWithStore(
    <InteractionBar
      ref={bar}
      newsId="n1"
      navigator={{ ...navigator, route: { routeName: 'com.qz.tov.component.rnnews/AuditList' } }}
      commentSwitch
      parentObjectId="category"
      handleSendComment={handleSendComment}
      detailInputStateChange={detailInputStateChange}
      {...props}
    />,
    config,
  );
  await settle();
  return { bar, toast };
}

const shown = () => screen.queryAllByRole('button').map((button) => button.props.accessibilityLabel);
const press = async (name: string) => {
  fireEvent.press(screen.getByRole('button', { name }));
  await settle();
};

beforeEach(() => {
  jest.clearAllMocks();
  userId = 'u1';
  AppEventEmitter.removeAllListeners();
  AppEventEmitter.addListener(EventType.INTERACTION_BAR_READY, ready);
  Object.assign(NativeModules, { RbacModule: { validateRbac } });
  fakeServices({});
});

const ALL = { shareEnable: true, praiseEnable: true };

test.each<[string, ConfigState, string[] | Error, string[], boolean]>([
  ['all', ALL, [COMMENTS, INTERACTIONS], ['查看评论', '分享', '点赞'], true],
  ['sharing alone', ALL, [], ['分享'], false],
  ['no likes where they are off', { shareEnable: true }, [COMMENTS], ['查看评论', '分享'], true],
  ['nothing without rights and switches', {}, [], [], false],
  ['nothing where the host cannot tell', ALL, new Error('busy'), [], false],
])('the bar shows %s, and says when it knows', async (_what, config, rights, buttons, hasInput) => {
  validateRbac.mockImplementation((code) =>
    Array.isArray(rights) ? Promise.resolve(rights.includes(code)) : Promise.reject(rights),
  );
  await open(config);
  expect(shown()).toEqual(buttons);
  expect(screen.queryByLabelText('写评论') !== null).toBe(hasInput);
  expect(ready.mock.calls).toEqual([['n1']]);
  if (!config.praiseEnable) expect(validateRbac).not.toHaveBeenCalledWith(INTERACTIONS);
});

test('what a guest may do does not count after a log-in, however late the host tells', async () => {
  let tellGuest = (_mayComment: boolean) => {};
  validateRbac.mockReturnValueOnce(new Promise((resolve) => (tellGuest = resolve))).mockResolvedValue(true);
  await open(ALL);
  await act(async () => emit(EventType.LOGIN_STATE_CHANGE, true, true));
  await act(async () => tellGuest(false));
  expect(screen.getByLabelText('写评论')).toBeOnTheScreen();
});

test('closed comments can be read; a hidden count leaves its icon', async () => {
  validateRbac.mockResolvedValue(true);
  await open(ALL, { commentSwitch: false, shouldHideInteraction: true });
  expect(screen.queryByLabelText('写评论')).toBeNull();
  expect(screen.queryByText('0')).toBeNull();
  await press('查看评论');
  const passProps = { newsId: 'n1', commentSwitch: false, parentObjectId: 'category' };
  expect(push).toHaveBeenCalledWith(expect.objectContaining({ text: '评论', passProps }));
});

test('while the keyboard is there, the input has the bar to itself', async () => {
  validateRbac.mockResolvedValue(true);
  const listeners = jest.spyOn(Keyboard, 'addListener');
  const { bar } = await open(ALL);
  const tell = (name: string) =>
    act(() => {
      const event = { endCoordinates: { height: 300 } };
      for (const [heard, listener] of listeners.mock.calls) if (heard === name) listener(event as never);
    });
  tell('keyboardWillShow');
  expect(shown()).toEqual(['发送评论']);
  fireEvent.changeText(screen.getByLabelText('写评论'), '好');
  await press('发送评论');
  expect(handleSendComment).toHaveBeenCalledWith('好');
  act(() => bar.current?.hanleChangeText(''));
  tell('keyboardWillHide');
  expect(shown()).toEqual(['查看评论', '分享', '点赞']);
});

test('a guest leaves the text with the page, which hears of the log-in before it counts as sent', async () => {
  userId = '0';
  validateRbac.mockResolvedValue(true);
  await open(ALL);
  fireEvent.changeText(screen.getByLabelText('写评论'), '等');
  await press('发送评论');
  fireEvent.changeText(screen.getByLabelText('写评论'), '等我');
  detailInputStateChange.mockClear();
  AppEventEmitter.addListener(EventType.LOGIN_STATE_CHANGE, () =>
    expect(detailInputStateChange).not.toHaveBeenCalled(),
  );
  validateRbac.mockRejectedValue(new Error('busy'));
  await act(async () => emit(EventType.LOGIN_STATE_CHANGE, true, true));
  expect(detailInputStateChange.mock.calls).toEqual([[false, '等我']]);
  expect(handleSendComment).not.toHaveBeenCalled();
  expect(screen.getByLabelText('写评论')).toHaveDisplayValue('等我');
});

test('a tap likes the news, and takes the like back; figures are those of the service', async () => {
  validateRbac.mockResolvedValue(true);
  const counters = (praise: number, praised: boolean) =>
    [200, { object_id: 'n1', comment: 2, praise, praised }] as const;
  const { toast } = await open(ALL);
  fakeServices({ PRAISE: counters(7, true) });
  fireEvent.press(screen.getByRole('button', { name: '点赞' }));
  await press('点赞');
  expect(screen.getByText('7')).toBeOnTheScreen();
  expect(toast).toHaveBeenCalledWith({ message: '点赞成功' });
  const requests = fakeServices({ PRAISE: counters(6, false) });
  await press('取消点赞');
  expect(requests()).toMatchObject([
    { method: 'DELETE', address: 'https://interaction/interactions/PRAISE/NEWS/OBJECT/n1' },
  ]);
  expect(shown()).toContain('点赞');
  expect(toast).toHaveBeenCalledTimes(1);
});

test('users share the address of a news, and it is counted; guests are told to log in', async () => {
  validateRbac.mockResolvedValue(true);
  const share = jest.spyOn(Share, 'share').mockResolvedValue({ action: 'sharedAction' });
  const { toast } = await open(ALL);
  const trigger = jest.fn();
  globalThis.qzHost.Analytics = { trigger };
  await press('分享');
  expect(share).toHaveBeenCalledWith({ message: 'https://news/n1' });
  const params = { shareId: '第三方', cateId: 'category', newsId: 'n1', province: '福建', city: '福州' };
  expect(trigger).toHaveBeenCalledWith('social_news_share', params);
  userId = '0';
  await press('分享');
  expect(toast).toHaveBeenCalledWith({ message: '未登录!' });
  expect(share).toHaveBeenCalledTimes(1);
});

test('what may be done stays when the session is renewed and the host cannot tell', async () => {
  validateRbac.mockResolvedValue(false);
  await open(ALL);
  validateRbac.mockRejectedValue(new Error('busy'));
  await act(async () => emit(EventType.LOGIN_STATE_CHANGE, true, false));
  expect(shown()).toEqual(['分享']);
});

test.each([
  ['log-in of a guest who', true],
  ['renewed session of somebody who', false],
])('likes and comments come with the %s may do neither', async (_who, isOther) => {
  validateRbac.mockResolvedValue(false);
  await open(ALL);
  expect(shown()).toEqual(['分享']);
  validateRbac.mockResolvedValue(true);
  await act(async () => emit(EventType.LOGIN_STATE_CHANGE, true, isOther));
  expect(shown()).toEqual(['查看评论', '分享', '点赞']);
});
