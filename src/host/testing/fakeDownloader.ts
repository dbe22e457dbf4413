import type { Answer, Downloader, DownloadReport, Progress } from '../contract';

/** A downloader that does nothing by itself: a test tells its reports. */
export function fakeDownloader() {
  const listeners: Answer<DownloadReport>[] = [];
  const service = {
    register: jest.fn(() => {
      const promise: Progress<DownloadReport> = Object.assign(new Promise<never>(() => {}), {
        progress(listener: Answer<DownloadReport>) {
          listeners.push(listener);
          return promise;
        },
      });
      return promise;
    }),
    start: jest.fn(),
    pause: jest.fn(),
    unregister: jest.fn(),
  } satisfies Downloader;
  return { service, tell: (report: DownloadReport) => listeners.forEach((listener) => listener(report)) };
}
