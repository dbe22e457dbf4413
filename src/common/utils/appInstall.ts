import once from 'lodash/once';
import { trigger } from '#/host/eventCenter';
import { claim } from '#/host/claim';
import { reasonOf } from '#/host/hostAnswer';
import { asText, readRecord } from '#/host/json';
import { getServiceConfig } from '#/host/kitestack';
import { nativeModule } from '#/host/nativeModules';
import { isIOS } from '#/host/platform';
import { DebugLog } from './DebugLog';
import { requestJson } from './requestJson';
import { addQuery } from './requestPath';

/* Apps on the phone: the host installs and opens them, and nothing comes back. */

const APP_MARKET = 'com.qz.tov.component.app-market-biz';

export interface App {
  packageName?: string;
  downloadUrl?: string;
  /** The address only tells where the package is. */
  isIndirect?: boolean;
  /** The resource whose download is counted. */
  countedAs?: string;
}

/** Whole lists of apps ask, and one line in the log is enough. */
const noteNoLauncher = once(() => console.warn('NativeModule AppLauncher invalid'));

/** Phones that do not tell, iPhones among them, count as without the app. */
export async function checkInstalled({ packageName = '' }: App): Promise<boolean> {
  DebugLog.log('call isInstalled: ', packageName);
  if (isIOS()) return false;
  const launcher = nativeModule('AppLauncher');
  if (!launcher?.isInstalled) {
    noteNoLauncher();
    return false;
  }
  try {
    return (await launcher.isInstalled(packageName)).result;
  } catch {
    return false;
  }
}

/** Tells whether the app is on its way. */
export async function download(app: App): Promise<boolean> {
  DebugLog.log('call install: ', app.downloadUrl);
  if (isIOS()) return open(app);
  if (!app.downloadUrl) {
    console.warn('downloadUrl invalid');
    return false;
  }
  const apkUrl = await packageAddress(app);
  if (!apkUrl) return false;
  const event = JSON.stringify({ apkUrl });
  const isTaken = await ask('install the app', apkUrl, () => trigger('APP_MARKET_EVENT_DOWNLOAD_APP', event));
  if (isTaken && app.countedAs !== undefined) await countDownload(app.countedAs);
  return isTaken;
}

/** An iPhone knows no package names: the address of the package leads to the app. */
export async function open(app: App): Promise<boolean> {
  const { packageName } = app;
  DebugLog.log('call open: ', packageName);
  if (!isIOS()) {
    const event = JSON.stringify({ packageName });
    return ask('open the app', packageName, () => trigger('APP_MARKET_EVENT_OPEN_APP', event));
  }
  const launcher = nativeModule('AppLauncher');
  if (!launcher?.open) {
    console.warn('NativeModule AppLauncher invalid');
    return false;
  }
  const address = await packageAddress(app);
  return address !== undefined && ask('open the app', address, () => launcher.open?.(address));
}

/** Tells whether the host takes the order. */
async function ask(what: string, app: string | undefined, order: () => unknown): Promise<boolean> {
  if (!claim(what, app)) return false;
  try {
    return (await order()) !== false;
  } catch (error) {
    console.warn(`The host did not ${what}:`, reasonOf(error));
    return false;
  }
}

async function packageAddress({ downloadUrl = '', isIndirect }: App): Promise<string | undefined> {
  if (!isIndirect) return downloadUrl;
  try {
    const address = asText(readRecord(await requestJson({ method: 'GET', address: downloadUrl }))?.url);
    if (address) return address;
    throw new Error('The reply names no package');
  } catch (error) {
    console.warn('get download url error: ', String(error));
    return undefined;
  }
}

async function countDownload(resourceId: string): Promise<void> {
  try {
    const { host = '' } = await getServiceConfig(APP_MARKET, 'host');
    const path = addQuery('/v5.0/gateway/mobile/download/info', { id: resourceId });
    await requestJson({ method: 'GET', address: host + path });
  } catch (error) {
    console.warn('download', String(error));
  }
}
