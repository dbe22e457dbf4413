import { BROKEN_FILE, pictureId } from '../../service/samples/files';
import type { Answer, DownloadReport, HostServices, Progress, Transfer } from '../../src/host/contract';
import { translate } from '../translate';

/* The host's services for files: nothing is sent or stored, but all reports come as on a phone. */

const FILE_SIZE = 4_000_000;
const DOWNLOAD_STEPS = 20;
const STEP_TIME = 150;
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
      say(`${translate('上传')} ${key}`);
      waiting.get(key)?.();
      waiting.delete(key);
    },
  };
}

interface Download {
  step: number;
  timer?: ReturnType<typeof setInterval>;
}

/** What lies on the phone, and what is on its way there. Both outlast the page that asked for them. */
export class Files {
  private readonly paths = new Set<string>();
  private readonly downloads = new Map<string, Download>();
  private readonly listeners = new Map<string, { pageId: string; report: Answer<DownloadReport> }>();
  private count = 0;

  constructor(
    private readonly say: (text: string) => void,
    private readonly isOnline: () => boolean,
  ) {}

  manager: HostServices['tov_filemanager'] = {
    create: ({ path }, ok) => {
      this.paths.add(path);
      ok('');
    },
    getFileInfo: ({ path }, ok, fail) => (this.paths.has(path) ? ok('') : fail?.('')),
  };

  downloader(pageId: string): HostServices['tov_downloader'] {
    return {
      register: () =>
        withProgress((report) => {
          const callbackId = `download-${++this.count}`;
          this.listeners.set(callbackId, { pageId, report });
          setTimeout(() => report({ eventType: 'register', callbackId }), 0);
        }),
      start: (request) => this.start(request),
      pause: ({ url }) => clearInterval(this.downloads.get(url)?.timer),
      unregister: ({ callbackId }) => this.listeners.delete(callbackId),
    };
  }

  /** Drops what listens for a page that has gone. */
  silence(pageId: string) {
    for (const [callbackId, listener] of this.listeners)
      if (listener.pageId === pageId) this.listeners.delete(callbackId);
  }

  private start({ url, filename, path }: { url: string; filename: string; path: string }) {
    this.say(`${translate('下载')} ${url}`);
    const download = this.downloads.get(url) ?? { step: 0 };
    this.downloads.set(url, download);
    clearInterval(download.timer);
    const end = (report: DownloadReport) => {
      clearInterval(download.timer);
      this.downloads.delete(url);
      this.tell(report);
    };
    download.timer = setInterval(() => {
      const current = Math.round((FILE_SIZE * ++download.step) / DOWNLOAD_STEPS);
      const breaksOff = url.includes(BROKEN_FILE) && current > FILE_SIZE / 2;
      if (breaksOff || !this.isOnline()) return end({ eventType: 'fail', url });
      this.tell({ eventType: 'progress', url, current, total: FILE_SIZE });
      if (download.step < DOWNLOAD_STEPS) return;
      this.paths.add(path + filename);
      end({ eventType: 'complete', url, path: path + filename });
    }, STEP_TIME);
  }

  private tell(report: DownloadReport) {
    for (const listener of [...this.listeners.values()]) listener.report(report);
  }
}
