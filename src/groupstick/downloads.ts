import { useSyncExternalStore } from 'react';
import { forget, keep, readStored } from '#/common/utils/storage';
import { listenToDownloads, pauseDownload, startDownload } from '#/host/downloads';
import { createDirectory, getUrlForDentryId, isFileExist } from '#/host/files';
import { asText } from '#/host/json';

/*
 * How the downloads of this page stand, by where the files will lie. Rows come and go, and find it here.
 *
 * Whoever sends a file also says where its copy lies, and may name the place of somebody else's. So a copy counts only
 * for the file that it was loaded from, whose id is kept beside it.
 */

export const FOLDER = '/files/';

/** A file that a message names. */
export interface NamedFile {
  /** Where its copy lies on the phone. */
  filePath: string;
  /** By this id the content service knows it. */
  fileDentryID: string;
}

interface Download extends Pick<NamedFile, 'fileDentryID'> {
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

/** Nothing where this page has loaded nothing to the file's place, "replaced" where that was another file. */
export function downloadStatus({ filePath, fileDentryID }: NamedFile) {
  const download = downloads.get(filePath);
  return download && download.fileDentryID !== fileDentryID ? 'replaced' : download?.status;
}

export const useDownloadStatus = (file: NamedFile) => useSyncExternalStore(watch, () => downloadStatus(file));

export const useDownloadProgress = (file: NamedFile) =>
  useSyncExternalStore(watch, () =>
    downloadStatus(file) === 'running' ? downloads.get(file.filePath)?.progress : undefined,
  );

const sourceKey = (filePath: string) => `pinned-file-source${filePath}`;

/** Whether the phone has a copy of this very file. */
export async function hasCopy(file: NamedFile): Promise<boolean> {
  if (!(await isFileExist(file.filePath))) return false;
  return (
    downloadStatus(file) === 'complete' || (await readStored(sourceKey(file.filePath))) === file.fileDentryID
  );
}

/** Keeps which file a complete copy is of. Its download may have begun on an earlier page. */
async function noteCopy(filePath: string) {
  const fileDentryID = downloads.get(filePath)?.fileDentryID ?? asText(await readStored(sourceKey(filePath)));
  if (fileDentryID === undefined) return;
  put(filePath, { status: 'complete', fileDentryID });
  await keep(sourceKey(filePath), fileDentryID);
}

/** Hears from the host how the downloads go. Gives the operation that ends the listening. */
export function followDownloads(): () => void {
  return listenToDownloads((report) => {
    if (report.eventType === 'register') return;
    if (report.eventType === 'complete') {
      const filePath = FOLDER + report.path.split('/').at(-1);
      // Some hosts tell the whole path, others begin at a folder of theirs.
      if (`/${report.path}`.endsWith(filePath)) void noteCopy(filePath);
      return;
    }
    for (const [filePath, download] of [...downloads]) {
      if (download.status !== 'running' || download.url !== report.url) continue;
      if (report.eventType === 'fail') put(filePath, { ...download, status: 'failed' });
      else put(filePath, { ...download, progress: report.current / report.total });
    }
  });
}

/** Begins to load a file, or goes on with it. One that is on its way is left alone. */
export async function downloadFile(file: NamedFile): Promise<void> {
  if (downloadStatus(file) === 'running') return;
  const { filePath, fileDentryID } = file;
  pauseAt(filePath);
  const begun: Download = { status: 'running', progress: 0, fileDentryID };
  put(filePath, begun);
  await createDirectory(FOLDER);
  // The host goes on when this page has gone. Until then another file's copy may lie there.
  if (await isFileExist(filePath)) await forget(sourceKey(filePath));
  else await keep(sourceKey(filePath), fileDentryID);
  const url = await getUrlForDentryId(fileDentryID);
  // The user may have stopped the download meanwhile, and begun it anew.
  if (downloads.get(filePath) !== begun) return;
  put(filePath, { ...begun, url });
  const isStarted = url !== '' && startDownload(url, filePath.slice(FOLDER.length), FOLDER);
  if (!isStarted) put(filePath, { status: 'failed', fileDentryID });
}

export function stopDownload({ filePath, fileDentryID }: NamedFile): void {
  pauseAt(filePath);
  put(filePath, { status: 'paused', fileDentryID });
}

function pauseAt(filePath: string) {
  const { status, url } = downloads.get(filePath) ?? {};
  if (status === 'running' && url) pauseDownload(url);
}
