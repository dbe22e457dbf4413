import { listenToDownloads, startDownload } from '#/host/downloads';
import { isOnline } from '#/host/network';

/** Keeps a picture on the phone, among the files that came with news. */
export async function savePhoto(url: string | null): Promise<void> {
  if (!url || !(await isOnline())) throw new Error('There is no picture to load');
  await new Promise<void>((resolve, reject) => {
    const end = listenToDownloads((report) => {
      const hasEnded = report.eventType === 'complete' || report.eventType === 'fail';
      if (!hasEnded || (report.url ?? url) !== url) return;
      end();
      if (report.eventType === 'complete') resolve();
      else reject(new Error('The picture did not load'));
    });
    if (!startDownload(url, `${Date.now()}.jpg`)) reject(new Error('The host loads no pictures'));
  });
}
