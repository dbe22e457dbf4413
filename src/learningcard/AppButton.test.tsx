import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { NativeModules, Platform } from 'react-native';
import type { Host } from '#/host/contract';
import { fakeHost } from '#/host/testing/fakeHost';
import { AppButton } from './AppButton';
import { ElLearningCardNew } from './ElLearningCardNew';
import { prepareCard } from './prepareCard';

const DIRECT = 'https://packages/a.apk';
const INDIRECT = 'https://packages/latest/a';
const COUNT = 'https://market/v5.0/gateway/mobile/download/info?id=7%268';

let host: Host;
const isInstalled = jest.fn();
const open = jest.fn();
const request = jest.fn();

beforeEach(() => {
  jest.clearAllMocks();
  host = fakeHost({
    QzInstances: { tov_kitestack: { getServiceConfig: (_question, ok) => ok('{"host":"https://market"}') } },
  });
  NativeModules.AppLauncher = { isInstalled, open };
  request.mockImplementation(() => Promise.resolve(Response.json({ url: DIRECT })));
  globalThis.fetch = request;
});

const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 0)));

test.each`
  os           | result       | indirect | caption   | event                                                          | opened    | requests
  ${'android'} | ${true}      | ${false} | ${'打开'} | ${['APP_MARKET_EVENT_OPEN_APP', '{"packageName":"a"}']}        | ${[]}     | ${[]}
  ${'android'} | ${false}     | ${false} | ${'下载'} | ${['APP_MARKET_EVENT_DOWNLOAD_APP', `{"apkUrl":"${DIRECT}"}`]} | ${[]}     | ${[]}
  ${'android'} | ${undefined} | ${true}  | ${'下载'} | ${['APP_MARKET_EVENT_DOWNLOAD_APP', `{"apkUrl":"${DIRECT}"}`]} | ${[]}     | ${[INDIRECT, COUNT]}
  ${'ios'}     | ${false}     | ${false} | ${'打开'} | ${undefined}                                                   | ${DIRECT} | ${[]}
  ${'ios'}     | ${false}     | ${true}  | ${'打开'} | ${undefined}                                                   | ${DIRECT} | ${[INDIRECT]}
`(
  '$os, installed: $result, indirect: $indirect',
  async ({ os, result, indirect, caption, event, opened, requests }) => {
    jest.replaceProperty(Platform, 'OS', os);
    isInstalled.mockResolvedValue({ result });
    const address = indirect
      ? { downloadUrl: INDIRECT, isIndirect: true, countedAs: '7&8' }
      : { downloadUrl: DIRECT };
    render(<AppButton packageName="a" {...address} />);
    await settle();
    fireEvent.press(screen.getByText(caption));
    await settle();

    expect(jest.mocked(host.EventCenter.trigger).mock.calls).toEqual(event ? [event] : []);
    expect(open.mock.calls.flat()).toEqual([opened].flat());
    expect(request.mock.calls.map(([url]) => url)).toEqual(requests);
  },
);

test('an address that leads to no package starts nothing and counts nothing', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  isInstalled.mockRejectedValue(new Error('no answer'));
  request.mockImplementation(() => Promise.resolve(Response.json({ message: 'gone' }, { status: 404 })));
  const { rerender } = render(<AppButton packageName="a" downloadUrl={INDIRECT} isIndirect countedAs="7" />);
  await settle();
  fireEvent.press(screen.getByText('下载'));
  await settle();
  rerender(<AppButton packageName="a" />);
  fireEvent.press(screen.getByText('下载'));
  await settle();

  expect(warn.mock.calls.map(([text]) => text)).toEqual(['get download url error: ', 'downloadUrl invalid']);
  expect(host.EventCenter.trigger).not.toHaveBeenCalled();
  expect(request).toHaveBeenCalledTimes(1);
});

test('a card asks where its package is when the app is wanted, and again after a failure', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  jest.spyOn(console, 'warn').mockImplementation();
  isInstalled.mockResolvedValue({ result: false });
  request.mockRejectedValueOnce(new Error('offline'));
  render(<ElLearningCardNew {...prepareCard({ type: 'app', extra: { download_url: INDIRECT } })} />);
  await settle();
  expect(request).not.toHaveBeenCalled();

  for (const started of [0, 1]) {
    fireEvent.press(screen.getByText('下载'));
    await settle();
    expect(host.EventCenter.trigger).toHaveBeenCalledTimes(started);
  }
  expect(request.mock.calls.map(([url]) => url)).toEqual([INDIRECT, INDIRECT]);
});

test.each(['android', 'ios'] as const)(
  '%s: a host that refuses is reported, and nothing counts',
  async (os) => {
    jest.replaceProperty(Platform, 'OS', os);
    const warn = jest.spyOn(console, 'warn').mockImplementation();
    isInstalled.mockResolvedValue({ result: false });
    const refuse = () => {
      throw new Error('not now');
    };
    jest.mocked(host.EventCenter.trigger).mockImplementation(refuse);
    open.mockImplementationOnce(refuse);
    render(<AppButton downloadUrl={DIRECT} countedAs="7" />);
    await settle();
    fireEvent.press(screen.getByRole('button'));
    await settle();

    expect(warn).toHaveBeenCalledTimes(1);
    expect(request).not.toHaveBeenCalled();
  },
);

test('the caption belongs to the newest app, and follows the phone when the card is drawn again', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  let answerLate = (_answer: { result: boolean }) => {};
  isInstalled.mockReturnValueOnce(new Promise((resolve) => (answerLate = resolve)));
  isInstalled.mockResolvedValueOnce({ result: false }).mockResolvedValueOnce({ result: true });

  const { rerender } = render(<AppButton packageName="old" installCaption="安装" openCaption="启动" />);
  rerender(<AppButton packageName="new" installCaption="安装" openCaption="启动" />);
  answerLate({ result: true });
  await settle();
  expect(screen.getByText('安装')).toBeOnTheScreen();

  rerender(<AppButton packageName="new" installCaption="安装" openCaption="启动" />);
  await settle();
  expect(screen.getByText('启动')).toBeOnTheScreen();
  expect(isInstalled).toHaveBeenCalledTimes(3);
});
