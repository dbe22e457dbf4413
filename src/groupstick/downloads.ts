import { useSyncExternalStore } from 'react';
import { listenToDownloads, pauseDownload, startDownload } from '#/host/downloads';
import { createDirectory, getUrlForDentryId } from '#/host/files';

/* How the downloads of this page stand, by where the files will lie. Rows come and go, and find it here. */

export const FOLDER = '/files/';

interface Download {
  status: 'running' | 'paused' | 'failed' | 'complete';
  /** From 0 to 1, while it is running. */
  progress?: number;
  /** Known once it has begun. */
  url?: string;
}

const downloads = new Map<string, Download>();
const watchers = new Set<() => void>();

function put(filePath: string, download: Download) {
  downloads.set(filePath, download);
  for (const watcher of watchers) watcher();
}

function watch(watcher: () => void) {
  watchers.add(watcher);
  return () => void watchers.delete(watcher);
}

export const downloadStatus = (filePath: string) => downloads.get(filePath)?.status;

export const useDownloadStatus = (filePath: string) =>
  useSyncExternalStore(watch, () => downloadStatus(filePath));

export const useDownloadProgress = (filePath: string) =>
  useSyncExternalStore(watch, () => downloads.get(filePath)?.progress);

/** Hears from the host how the downloads go. Gives the operation that ends the listening. */
export function followDownloads(): () => void {
  return listenToDownloads((report) => {
    if (report.eventType === 'register') return;
    if (report.eventType === 'complete') {
      const filePath = FOLDER + report.path.split('/').at(-1);
      // Hosts tell the path from different places on.
      if (`/${report.path}`.endsWith(filePath)) put(filePath, { status: 'complete' });
      return;
    }
    for (const [filePath, download] of [...downloads]) {
      if (download.status !== 'running' || download.url !== report.url) continue;
      if (report.eventType === 'fail') put(filePath, { status: 'failed' });
      else put(filePath, { ...download, progress: report.current / report.total });
    }
  });
}

/** Begins to load a file, or goes on with it. One that is on its way is left alone. */
export async function downloadFile(filePath: string, dentryId: string): Promise<void> {
  if (downloadStatus(filePath) === 'running') return;
  const begun: Download = { status: 'running', progress: 0 };
  put(filePath, begun);
  await createDirectory(FOLDER);
  const url = await getUrlForDentryId(dentryId);
  // Stopped meanwhile, and perhaps begun anew.
  if (downloads.get(filePath) !== begun) return;
  put(filePath, { ...begun, url });
  const isStarted = url !== '' && startDownload(url, filePath.slice(FOLDER.length), FOLDER);
  if (!isStarted) put(filePath, { status: 'failed' });
}

export function stopDownload(filePath: string): void {
  const url = downloads.get(filePath)?.url;
  put(filePath, { status: 'paused' });
  if (url) pauseDownload(url);
}
