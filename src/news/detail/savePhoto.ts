import { listenToDownloads, startDownload } from '#/host/downloads';
import { isOnline } from '#/host/network';

/** Keeps a picture on the phone, among the files that came with news. */
export async function savePhoto(url: string | null): Promise<void> {
  if (!url || !(await isOnline())) throw new Error('There is no picture to load');
  await new Promise<void>((resolve) => {
    const end = listenToDownloads((report) => {
      if (report.eventType !== 'complete' || (report.url ?? url) !== url) return;
      end();
      resolve();
    });
    startDownload(url, `${Date.now()}.jpg`);
  });
}
