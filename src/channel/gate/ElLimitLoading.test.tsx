import { createRef } from 'react';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { fakeHost } from '#/host/testing/fakeHost';
import { fakeServices } from '#/common/testing/fakeServices';
import { wait } from '#/common/testing/wait';
import { ElLimitLoading, type GateHandle } from './ElLimitLoading';
import { forgetVerdicts, sComponentLimitState } from './verdicts';

const PAGE = 'react://com.qz.a/index?id=1';
const OTHER = 'cmp://com.qz.b/list';
const WAITING = '正在加载中，请稍后...';
const TOO_BUSY = /^应用太热门/;

beforeEach(() => {
  jest.useFakeTimers();
  forgetVerdicts();
  fakeHost({
    ConfigManager: { getServiceConfig: () => ({ limit_host: 'https://limit' }), getAppConfig: () => ({}) },
  });
});
afterEach(() => jest.useRealTimers());

function openGate() {
  const gate = createRef<GateHandle>();
  const gopageClick = jest.fn();
  render(<ElLimitLoading ref={gate} gopageClick={gopageClick} />);
  return {
    gopageClick,
    show: (address: string) => act(() => gate.current?.show(address)),
    /** Lets answers come, too. */
    wait: (seconds: number) => wait(seconds * 1000),
  };
}

test('only pages of components need an answer', async () => {
  const asked = fakeServices({ '/v1/user_limits/actions/query': [200, { is_allow: true }] });
  const { show, wait, gopageClick } = openGate();
  const addresses = ['https://qz.com/a/b', 'cmp:', 'cmp:///index', PAGE];
  for (const address of addresses) {
    show(address);
    await wait(0);
  }
  expect(gopageClick.mock.calls.flat()).toEqual(addresses);
  expect(asked().map(({ body }) => body)).toEqual(['{"entrance":"com.qz.a","type":1}']);
});

test.each([
  [
    'an allowance as long as it is used',
    200,
    { is_allow: true, expire_seconds: 600 },
    [500, 500, 500, 601],
    2,
  ],
  ['an allowance without a time not at all', 200, { is_allow: true }, [0, 0], 3],
  ['a refusal for five minutes', 200, { is_allow: false, expire_seconds: 9 }, [200, 99, 2], 2],
  ['an empty answer like a refusal', 200, null, [299, 2], 2],
  ['a failure for five minutes', 500, null, [200, 99, 2], 2],
])('the gate remembers %s', async (_what, status, answer, pauses, questions) => {
  const asked = fakeServices({ '/v1/user_limits/actions/query': [status, answer] });
  const { show, wait, gopageClick } = openGate();
  for (const pause of [0, ...pauses]) {
    await wait(pause);
    show(PAGE);
    await wait(0);
  }
  expect(asked()).toHaveLength(questions);
  const mayOpen = status === 500 || answer?.is_allow === true;
  expect(gopageClick).toHaveBeenCalledTimes(mayOpen ? pauses.length + 1 : 0);
  expect(screen.queryAllByText(TOO_BUSY)).toHaveLength(mayOpen ? 0 : 1);
});

test('who closes the waiting window still gets to the page; a refusal says why, and opens nothing', async () => {
  const { show, wait, gopageClick } = openGate();
  fakeServices({ 'https://limit': [200, { is_allow: true }] });
  show(PAGE);
  fireEvent(screen.getByLabelText(WAITING), 'requestClose');
  expect(screen.queryByLabelText(WAITING)).toBeNull();
  await wait(0);
  expect(gopageClick.mock.calls).toEqual([[PAGE]]);

  fakeServices({ 'https://limit': [200, { is_allow: false, error_msg: '明天再来' }] });
  show(OTHER);
  await wait(0);
  expect(screen.getByText('明天再来')).toBeOnTheScreen();
  fireEvent.press(screen.getByText('我知道了'));
  expect(screen.queryByText('明天再来')).toBeNull();
  expect(gopageClick).toHaveBeenCalledTimes(1);
});

test('what is said of one user holds for no other, and opens nothing any more', async () => {
  const asked = fakeServices({ 'https://limit': [200, { is_allow: true, expire_seconds: 60 }] });
  const { show, wait, gopageClick } = openGate();
  show(PAGE);
  forgetVerdicts();
  await wait(0);
  expect(screen.queryByLabelText(WAITING)).toBeNull();
  expect(gopageClick).not.toHaveBeenCalled();
  show(PAGE);
  await wait(0);
  expect(asked()).toHaveLength(2);
  expect(gopageClick.mock.calls).toEqual([[PAGE]]);
});

test('of several addresses that wait only the newest opens, and none once its page has closed', async () => {
  fakeServices({ 'https://limit': [200, { is_allow: true, expire_seconds: 60 }] });
  const { show, wait, gopageClick } = openGate();
  show(PAGE);
  show(OTHER);
  await wait(0);
  expect(gopageClick.mock.calls).toEqual([[OTHER]]);
  expect([...sComponentLimitState.keys()]).toEqual(['com.qz.a', 'com.qz.b']);

  show('cmp://com.qz.c/index');
  screen.unmount();
  await wait(0);
  expect(gopageClick).toHaveBeenCalledTimes(1);
});
