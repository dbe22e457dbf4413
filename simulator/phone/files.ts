import { pictureId } from '../../service/samples/files';
import type { Answer, DownloadReport, HostServices, Progress, Transfer } from '../../src/host/contract';

/* The host's services for files: nothing is sent or stored, but all reports come as on a phone. */

const DOWNLOAD_STEPS = 10;
/** In bytes. */
const STEP_SIZE = 240_000;
const STEP_TIME = 200;
const UPLOAD_TIME = 800;

/** A promise whose reports reach the listeners that were there when they came. */
function withProgress<Report, Result>(
  work: (report: Answer<Report>, done: Answer<Result>) => void,
): Progress<Report, Result> {
  const listeners: Answer<Report>[] = [];
  const promise = new Promise<Result>((resolve) => {
    work((report) => listeners.forEach((listener) => listener(report)), resolve);
  });
  return Object.assign(promise, {
    progress(this: Progress<Report, Result>, listener: Answer<Report>) {
      listeners.push(listener);
      return this;
    },
  });
}

const PHOTO = 'photo-';

/** The album has one photo after the other; the user takes the next two. */
export function photoSelector(): HostServices['tov_photoselector'] {
  let count = 0;
  return {
    select: ({ multi }) =>
      Promise.resolve({ file: Array.from({ length: Math.min(multi, 2) }, () => `${PHOTO}${count++}`) }),
  };
}

/** A photo is stored as one of the sample pictures. */
export function transfer(say: (text: string) => void): Transfer {
  const waiting = new Map<string, () => void>();
  return {
    upload: ({ uuid, remoteDstPath }) =>
      withProgress((report, done) => {
        const dentry_id = pictureId(Number(uuid.replace(PHOTO, '')));
        waiting.set(uuid, () => setTimeout(() => done({ returnMessage: { dentry_id } }), UPLOAD_TIME));
        const returnMessage = { token_type: 'UPLOAD_DIRECT', path: remoteDstPath, dentryId: '', params: '' };
        setTimeout(() => report({ type: 1, key: uuid, returnMessage }), STEP_TIME);
      }),
    transmitTokenInfo({ key }) {
      say(`上传 ${key}`);
      waiting.get(key)?.();
      waiting.delete(key);
    },
  };
}

export function downloader(
  say: (text: string) => void,
  isOnline: () => boolean,
): HostServices['tov_downloader'] {
  const reports = new Map<string, Answer<DownloadReport>>();
  const running = new Map<string, { step: number; timer?: ReturnType<typeof setInterval> }>();
  const tell = (report: DownloadReport) => reports.forEach((listener) => listener(report));
  let count = 0;
  return {
    register: () =>
      withProgress((report) => {
        const callbackId = `download-${++count}`;
        reports.set(callbackId, report);
        setTimeout(() => report({ eventType: 'register', callbackId }), 0);
      }),
    start({ url, filename, path }) {
      say(`下载 ${url}`);
      const download = running.get(url) ?? { step: 0 };
      running.set(url, download);
      clearInterval(download.timer);
      download.timer = setInterval(() => {
        if (!isOnline()) return;
        const current = ++download.step * STEP_SIZE;
        tell({ eventType: 'progress', url, current, total: DOWNLOAD_STEPS * STEP_SIZE });
        if (download.step < DOWNLOAD_STEPS) return;
        clearInterval(download.timer);
        running.delete(url);
        tell({ eventType: 'complete', url, path: `${path}${filename}` });
      }, STEP_TIME);
    },
    pause: ({ url }) => clearInterval(running.get(url)?.timer),
    unregister: ({ callbackId }) => reports.delete(callbackId),
  };
}

export function fileManager(): HostServices['tov_filemanager'] {
  const paths = new Set<string>();
  return {
    create({ path }, ok) {
      paths.add(path);
      ok('');
    },
    getFileInfo: ({ path }, ok, fail) => (paths.has(path) ? ok('') : fail?.('')),
  };
}
