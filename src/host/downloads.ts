import type { Answer, DownloadReport } from './contract';
import { tellMissing, tryTo } from './hostAnswer';
import { isIOS } from './platform';

/* The host's downloader. It goes on with its work when a page has gone, and tells of all downloads alike. */

const downloader = () => globalThis.qzHost.QzInstances.tov_downloader;

/** Hears how downloads get on. Gives the operation that ends the listening. */
export function listenToDownloads(hear: Answer<DownloadReport>): () => void {
  let callbackId: string | undefined;
  let hasEnded = false;
  const end = () => {
    hasEnded = true;
    const request = callbackId && { callbackId };
    // Screens call this as they go: an error here would take the whole stack along.
    if (request) tryTo('stop telling of downloads', () => downloader()?.unregister(request));
  };
  tryTo('tell of downloads', () =>
    downloader()
      ?.register({})
      .progress((report) => {
        if (report.eventType === 'register') {
          callbackId = report.callbackId;
          if (hasEnded) end();
        } else if (!hasEnded) hear(report);
      }),
  );
  return end;
}

/** The name that a file gets in its folder. Names come from outside and must not lead to another one. */
const fileNameOf = (name: string) =>
  name
    .split(/[/\\]/)
    .at(-1)
    ?.replace(/^\.{0,2}$/, '_') ?? '_';

/** Also goes on with what was paused. Tells whether the host has a downloader. */
export function startDownload(url: string, name: string, path = '/newsFile/'): boolean {
  const service = downloader();
  if (service) tryTo('load a file', () => service.start({ url, filename: fileNameOf(name), path }));
  else tellMissing('tov_downloader');
  return service !== undefined;
}

export function pauseDownload(url: string): void {
  tryTo('pause a download', () => downloader()?.pause({ url }));
}

/** Where a downloaded file lies. iOS tells it from the folder of the page's business context. */
export async function wholePathOf(path: string): Promise<string> {
  if (!isIOS()) return path;
  const folder = await globalThis.qzHost.QzInstances.tov_rnnews?.basePathWithContext();
  return `${folder ?? ''}${path.replace(/^\/?/, '/')}`;
}
