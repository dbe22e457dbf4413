import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { wait } from '#/common/testing/wait';
import type { DownloadReport } from '#/host/contract';
import { fakeDownloader } from '#/host/testing/fakeDownloader';
import { fakeHost } from '#/host/testing/fakeHost';
import { RouteName } from '../constants/RouteName';
import { NewsDetailFileDownloadView } from './NewsDetailFileDownloadView';

const URL = 'https://cs/file?';
const pop = jest.fn();
const navigator = {
  ...{ push() {}, pop, changePage() {}, navigationState: { key: 'k' } },
  route: { routeName: RouteName.AuditList },
} as const;

async function open(name = '报表.pdf', hasDownloader = true) {
  const { service: downloader, tell } = fakeDownloader();
  const host = fakeHost({
    QzInstances: {
      tov_downloader: hasDownloader ? downloader : undefined,
      tov_cs: { getDownLoadUrlByDentryId: (_request, ok) => ok(URL) },
      tov_network: { getStatus: () => Promise.resolve('Unknown') },
      tov_rnnews: { basePathWithContext: () => Promise.resolve('/base') },
    },
  });
  render(<NewsDetailFileDownloadView dentryId="1" name={name} navigator={navigator} />);
  await wait();
  const report = (event: DownloadReport) => act(async () => tell(event));
  return { host, downloader, report };
}

beforeEach(() => {
  jest.useFakeTimers();
  pop.mockClear();
});

test('a download shows how far it is, can pause, and ends with its own file only', async () => {
  const { host, downloader, report } = await open('../../报表.pdf');
  const started = { url: URL, filename: '报表.pdf', path: '/newsFile/' };
  expect(downloader.start).toHaveBeenCalledWith(started);
  await report({ eventType: 'progress', url: 'other', current: 1, total: 2 });
  expect(screen.queryByText(/M\//)).toBeNull();
  await report({ eventType: 'progress', url: URL, current: 1_250_000, total: 4_000_000 });
  expect(screen.getByText('1.25M/4.00M')).toBeOnTheScreen();
  expect(screen.getByLabelText('已下载31.3%')).toBeOnTheScreen();

  fireEvent.press(screen.getByLabelText('暂停下载'));
  await wait();
  expect(downloader.pause).toHaveBeenCalledWith({ url: URL });
  fireEvent.press(screen.getByLabelText('继续下载'));
  await wait();
  expect(downloader.start).toHaveBeenCalledTimes(2);

  // What breaks off can go on, too.
  await report({ eventType: 'progress', url: URL, current: 2_000_000, total: 4_000_000 });
  await report({ eventType: 'fail', url: URL });
  expect(host.QzInstances.tov_sys?.toast).toHaveBeenCalledWith({ message: '没有连接网络，请检查后再试' });
  fireEvent.press(screen.getByLabelText('继续下载'));
  await wait();
  expect(downloader.start).toHaveBeenCalledTimes(3);

  await report({ eventType: 'complete', url: 'other', path: '/newsFile/other' });
  expect(pop).not.toHaveBeenCalled();
  await report({ eventType: 'complete', url: URL, path: 'newsFile/报表.pdf' });
  expect(pop).toHaveBeenCalledTimes(1);
  expect(host.EventCenter.trigger).toHaveBeenCalledWith(
    'rnnews_open_file',
    JSON.stringify({ eventType: 'complete', url: URL, path: '/base/newsFile/报表.pdf' }),
  );
});

test('on Android the file opens once the page has closed, and a missing network is told', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const { host, downloader, report } = await open();
  expect(host.QzInstances.tov_sys?.toast).toHaveBeenCalledWith({ message: '没有连接网络，请检查后再试' });
  await report({ eventType: 'complete', path: 'newsFile/报表.pdf' });
  expect([
    jest.mocked(pop).mock.calls.length,
    jest.mocked(host.EventCenter.trigger).mock.calls.length,
  ]).toEqual([1, 0]);
  // The page may be gone before the host has told by which id it knows it.
  screen.unmount();
  await report({ eventType: 'register', callbackId: 'c' });
  expect(downloader.unregister).toHaveBeenCalledWith({ callbackId: 'c' });
  await wait(100);
  expect(jest.mocked(host.EventCenter.trigger).mock.lastCall?.[1]).toContain('"path":"newsFile/报表.pdf"');
  jest.restoreAllMocks();
});

test('where the host has no downloader, the page says that the file cannot be had', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  const { host } = await open(undefined, false);
  expect(host.QzInstances.tov_sys?.toast).toHaveBeenCalledWith({ message: '请求失败，请稍后再试' });
});
