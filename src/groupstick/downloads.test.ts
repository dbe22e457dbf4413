import { fakeDownloader } from '#/host/testing/fakeDownloader';
import { fakeHost } from '#/host/testing/fakeHost';
import { downloadFile, downloadStatus, followDownloads, hasCopy, stopDownload } from './downloads';

const named = (place: string, fileDentryID: string) => ({ filePath: `/files/${place}.pdf`, fileDentryID });
const A = named('a', '1');

/** A host whose content service answers when the test says so. */
function start() {
  const { service, tell } = fakeDownloader();
  const answers: ((url: string) => void)[] = [];
  const files = new Set<string>();
  fakeHost({
    QzInstances: {
      tov_downloader: service,
      tov_filemanager: {
        create: (_request, ok) => ok(''),
        getFileInfo: ({ path }, ok, fail) => (files.has(path) ? ok('') : fail?.('')),
      },
      tov_cs: { getDownLoadUrlByDentryId: (_request, ok) => void answers.push(ok) },
    },
  });
  const answer = async (url: string) => {
    await new Promise(setImmediate);
    answers.splice(0).forEach((ok) => ok(url));
    await new Promise(setImmediate);
  };
  return { service, tell, answer, files, stop: followDownloads() };
}

test('a file is loaded once however often it is asked for, and its state follows the reports of its own', async () => {
  const { service, tell, answer } = start();
  void downloadFile(A);
  void downloadFile(A);
  stopDownload(A);
  void downloadFile(A);
  await answer('https://cs/1');
  expect(service.start.mock.calls).toEqual([[{ url: 'https://cs/1', filename: 'a.pdf', path: '/files/' }]]);

  tell({ eventType: 'fail', url: 'https://cs/2' });
  tell({ eventType: 'complete', path: '/newsFile/a.pdf' });
  expect(downloadStatus(A)).toBe('running');
  tell({ eventType: 'fail', url: 'https://cs/1' });
  expect(downloadStatus(A)).toBe('failed');

  void downloadFile(A);
  await answer('https://cs/1');
  stopDownload(A);
  expect(service.pause).toHaveBeenCalledWith({ url: 'https://cs/1' });
  // The host may tell a failure of what was stopped.
  tell({ eventType: 'fail', url: 'https://cs/1' });
  expect(downloadStatus(A)).toBe('paused');
  tell({ eventType: 'complete', path: 'storage/files/a.pdf' });
  expect(downloadStatus(A)).toBe('complete');
});

test('a file without an address has failed, and so has any without a downloader', async () => {
  const { service, answer } = start();
  const [B, C] = [named('b', 'gone'), named('c', '3')] as const;
  void downloadFile(B);
  await answer('');
  expect(downloadStatus(B)).toBe('failed');
  expect(service.start).not.toHaveBeenCalled();

  globalThis.qzHost.QzInstances.tov_downloader = undefined;
  void downloadFile(C);
  await answer('https://cs/3');
  expect(downloadStatus(C)).toBe('failed');
});

test("a copy counts for the file that it was loaded from, and not for another's that names the same place", async () => {
  const { tell, answer, files, stop } = start();
  const [mine, theirs] = [named('d', 'mine'), named('d', 'theirs')];
  const areThere = () => Promise.all([mine, theirs].map(hasCopy));
  void downloadFile(theirs);
  await answer('https://cs/theirs');
  files.add(mine.filePath);
  // The page may have gone before the download has ended: then nothing but the storage knows whose it is.
  expect(await areThere()).toEqual([false, true]);

  void downloadFile(mine);
  await answer('https://cs/mine');
  // Whichever of the two lies there now.
  expect(await areThere()).toEqual([false, false]);
  tell({ eventType: 'complete', path: mine.filePath });
  await new Promise(setImmediate);
  expect(await areThere()).toEqual([true, false]);
  stop();
});
