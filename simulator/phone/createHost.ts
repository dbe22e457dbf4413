import type {
  Answer,
  DownloadReport,
  Host,
  HostServices,
  Kitestack,
  Progress,
  Transfer,
} from '../../src/host/contract';
import { hostTexts } from './hostTexts';
import type { OpenPage, Phone } from './Phone';

const APP_ID = 'sample-app';
const DOWNLOAD_STEPS = 5;
const STEP_TIME = 200;

/** The host object that one page's frame gets: the contract, played by the phone. */
export function createHost(phone: Phone, page: OpenPage): Host {
  const state = phone.snapshot;
  const say = (text: string) => phone.say('host', text);

  return {
    PageUri: page.request,
    QzInstances: services(phone, page),
    QzClasses: {
      tov_BizContext: class {
        private readonly values: Record<string, string> = {};
        setValue({ key, value }: { key: string; value: string }) {
          this.values[key] = value;
        }
        getId() {
          say(`业务上下文 ${JSON.stringify(this.values)}`);
          return Promise.resolve(`context-${Object.values(this.values).join('-')}`);
        }
      },
    },
    EventCenter: {
      trigger: (name, payload) => phone.trigger(name, payload),
      register: (name, handler) => phone.listen({ pageId: page.id, name, handler }),
      unregister: (tokenOrName, token) => phone.unlisten(token ?? tokenOrName),
    },
    ConfigManager: {
      getServiceConfig: () => parse(state().serviceConfigs[page.componentId]),
      getAppConfig: () => ({ appid: APP_ID }),
    },
    Lang: hostTexts(state().settings.language),
    Analytics: { trigger: (event, params) => phone.say('analytics', `${event} ${JSON.stringify(params)}`) },
    played: {
      os: state().settings.os,
      rtl: state().settings.rtl,
      nativeModules: {
        AppLauncher: {
          isInstalled: (name: string) => Promise.resolve({ result: state().installedApps.includes(name) }),
          open: (address: string) => say(`打开应用 ${address}`),
        },
        AppKeyModule: { getKey: () => Promise.resolve({ appKey: 'sample-key', bizType: '' }) },
        RecWeekModule: {
          getRecommendWeekKey: (applies: boolean) =>
            Promise.resolve({ recommendWeek: applies ? 'this-week' : '' }),
        },
        FailOverModule: {
          getFailOveParam: () =>
            Promise.resolve({
              hostFailOver: `${phone.origin}/service/static_mirror`,
              appId: APP_ID,
              language: state().settings.language,
              directoryCount: 10,
            }),
          getHttpStingContent: async (address: string) => {
            const file = await fetch(address);
            if (!file.ok) throw new Error(`没有 ${address}`);
            return file.text();
          },
        },
      },
    },
  };
}

function parse(text = ''): Record<string, string> {
  try {
    return JSON.parse(text) as Record<string, string>;
  } catch {
    return {};
  }
}

function services(phone: Phone, page: OpenPage): HostServices {
  const state = phone.snapshot;
  const say = (text: string) => phone.say('host', text);
  return {
    tov_kitestack: kitestack(phone, page),
    tov_uc: {
      getMACContent(_request, ok, fail) {
        if (!state().settings.signedIn) fail?.(JSON.stringify({ message: '未登录' }));
        else ok(JSON.stringify({ returnMessage: 'MAC id="sample",nonce="1",mac="sample"' }));
      },
    },
    tov_cs: {
      getDownLoadUrlByDentryId: ({ dentryId, size }, ok) =>
        ok(dentryId ? `${phone.origin}/service/cs_url/${dentryId}?size=${size ?? ''}` : ''),
    },
    tov_cs_transition: transfer(say),
    tov_network: { getStatus: () => Promise.resolve(state().settings.online ? 'WiFi' : 'Unknown') },
    tov_sys: { toast: ({ message }) => phone.toast(message) },
    tov_downloader: downloader(say),
    tov_rnnews: { basePathWithContext: () => Promise.resolve('/downloads/') },
    tov_photoselector: {
      select: ({ multi }) => Promise.resolve({ file: multi > 0 ? ['sample-photo'] : [] }),
    },
    tov_photos: { preview: ({ index }) => say(`查看图片 ${index + 1}`) },
    tov_gallery: {
      start({ position }, ok) {
        say(`查看图片 ${position + 1}`);
        ok?.('');
      },
    },
    tov_vokvideojsbridge: {
      playVideo({ videoURL }) {
        say(`播放视频 ${videoURL}`);
        return Promise.resolve();
      },
    },
    tov_vokfilejsbridge: {
      openFile({ filePath }, ok) {
        say(`打开文件 ${filePath}`);
        ok?.('');
      },
    },
    tov_filemanager: fileManager(),
    im_fontSize: { getCurrentLevel: (ok) => ok(JSON.stringify({ level: state().settings.fontLevel })) },
    qzConfigManager: { updateConfig: () => Promise.resolve({ appConfig: { appid: APP_ID } }) },
  };
}

function kitestack(phone: Phone, page: OpenPage): Kitestack {
  const state = phone.snapshot;
  return {
    goPage({ page: address }, ok, fail) {
      const result = phone.open(address);
      (result ? ok : fail)?.(JSON.stringify({ result }));
      return Promise.resolve({ result });
    },
    finishCurrentPage: () => phone.close(page.id),
    getServiceConfig({ componentId }, ok, fail) {
      const text = state().serviceConfigs[componentId]?.trim();
      if (text) ok(text);
      else fail?.(JSON.stringify({ message: '没有服务配置' }));
    },
    getComponentConfig: ({ componentId }, ok) => ok(state().componentConfigs[componentId]?.trim() ?? ''),
    getLanguageType: (ok) => ok(state().settings.language),
    getTovAppId: () => Promise.resolve(APP_ID),
    navigationBar: ({ display }) => phone.say('host', display ? '显示导航栏' : '隐藏导航栏'),
  };
}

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

function transfer(say: (text: string) => void): Transfer {
  const waiting = new Map<string, () => void>();
  return {
    upload: ({ uuid, remoteDstPath }) =>
      withProgress((report, done) => {
        waiting.set(uuid, () => done({ returnMessage: { dentry_id: `dentry-${uuid}` } }));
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

function downloader(say: (text: string) => void): HostServices['tov_downloader'] {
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
        tell({ eventType: 'progress', url, current: ++download.step, total: DOWNLOAD_STEPS });
        if (download.step < DOWNLOAD_STEPS) return;
        clearInterval(download.timer);
        running.delete(url);
        tell({ eventType: 'complete', path: `${path}${filename}` });
      }, STEP_TIME);
    },
    pause: ({ url }) => clearInterval(running.get(url)?.timer),
    unregister: ({ callbackId }) => reports.delete(callbackId),
  };
}

function fileManager(): HostServices['tov_filemanager'] {
  const paths = new Set<string>();
  return {
    create({ path }, ok) {
      paths.add(path);
      ok('');
    },
    getFileInfo: ({ path }, ok, fail) => (paths.has(path) ? ok('') : fail?.('')),
  };
}
