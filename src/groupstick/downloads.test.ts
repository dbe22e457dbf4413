import { fakeDownloader } from '#/host/testing/fakeDownloader';
import { fakeHost } from '#/host/testing/fakeHost';
import { downloadFile, downloadStatus, followDownloads, stopDownload } from './downloads';

/** A host whose content service answers when the test says so. */
function start() {
  const { service, tell } = fakeDownloader();
  const answers: ((url: string) => void)[] = [];
  fakeHost({
    QzInstances: {
      tov_downloader: service,
      tov_filemanager: { create: (_request, ok) => ok('') },
      tov_cs: { getDownLoadUrlByDentryId: (_request, ok) => void answers.push(ok) },
    },
  });
  const answer = async (url: string) => {
    await new Promise(setImmediate);
    answers.splice(0).forEach((ok) => ok(url));
    await new Promise(setImmediate);
  };
  return { service, tell, answer, stop: followDownloads() };
}

test('a file is loaded once however often it is asked for, and its state follows the reports of its own', async () => {
  const { service, tell, answer } = start();
  void downloadFile('/files/a.pdf', '1');
  void downloadFile('/files/a.pdf', '1');
  stopDownload('/files/a.pdf');
  void downloadFile('/files/a.pdf', '1');
  await answer('https://cs/1');
  expect(service.start.mock.calls).toEqual([[{ url: 'https://cs/1', filename: 'a.pdf', path: '/files/' }]]);

  tell({ eventType: 'fail', url: 'https://cs/2' });
  tell({ eventType: 'complete', path: '/newsFile/a.pdf' });
  expect(downloadStatus('/files/a.pdf')).toBe('running');
  tell({ eventType: 'fail', url: 'https://cs/1' });
  expect(downloadStatus('/files/a.pdf')).toBe('failed');

  void downloadFile('/files/a.pdf', '1');
  await answer('https://cs/1');
  stopDownload('/files/a.pdf');
  expect(service.pause).toHaveBeenCalledWith({ url: 'https://cs/1' });
  // The host may tell a failure of what was stopped.
  tell({ eventType: 'fail', url: 'https://cs/1' });
  expect(downloadStatus('/files/a.pdf')).toBe('paused');
  tell({ eventType: 'complete', path: 'storage/files/a.pdf' });
  expect(downloadStatus('/files/a.pdf')).toBe('complete');
});

test('a file without an address has failed, and so has any without a downloader', async () => {
  const { service, answer } = start();
  void downloadFile('/files/b.pdf', 'gone');
  await answer('');
  expect(downloadStatus('/files/b.pdf')).toBe('failed');
  expect(service.start).not.toHaveBeenCalled();

  globalThis.qzHost.QzInstances.tov_downloader = undefined;
  void downloadFile('/files/c.pdf', '3');
  await answer('https://cs/3');
  expect(downloadStatus('/files/c.pdf')).toBe('failed');
});
