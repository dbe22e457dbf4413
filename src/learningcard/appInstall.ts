import { DebugLog } from '#/common/utils/DebugLog';
import { trigger } from '#/host/eventCenter';
import { readRecord } from '#/host/json';
import { getServiceConfig } from '#/host/kitestack';
import { nativeModule } from '#/host/nativeModules';
import { isIOS } from '#/host/platform';

/* Apps on the phone: the host installs and opens them, and nothing comes back. */

const APP_MARKET = 'com.qz.tov.component.app-market-biz';

export interface App {
  packageName?: string;
  downloadUrl?: string;
  /** Set where the address only tells where the package is: the resource whose download is counted. */
  countedAs?: string;
}

/** Phones that do not tell, iPhones among them, count as without the app. */
export async function checkInstalled({ packageName = '' }: App): Promise<boolean> {
  DebugLog.log('call isInstalled: ', packageName);
  if (isIOS()) return false;
  const launcher = nativeModule('AppLauncher');
  if (!launcher?.isInstalled) {
    console.warn('NativeModule AppLauncher invalid');
    return false;
  }
  try {
    return (await launcher.isInstalled(packageName)).result;
  } catch {
    return false;
  }
}

export async function download(app: App): Promise<void> {
  DebugLog.log('call install: ', app.downloadUrl);
  if (isIOS()) return open(app);
  if (!app.downloadUrl) return console.warn('downloadUrl invalid');
  const apkUrl = await packageAddress(app);
  if (!apkUrl) return;
  trigger('APP_MARKET_EVENT_DOWNLOAD_APP', JSON.stringify({ apkUrl }));
  if (app.countedAs !== undefined) await countDownload(app.countedAs);
}

/** An iPhone knows no package names: the address of the package leads to the app. */
export async function open(app: App): Promise<void> {
  DebugLog.log('call open: ', app.packageName);
  if (!isIOS()) return trigger('APP_MARKET_EVENT_OPEN_APP', JSON.stringify({ packageName: app.packageName }));
  const launcher = nativeModule('AppLauncher');
  if (!launcher?.open) return console.warn('NativeModule AppLauncher invalid');
  const address = await packageAddress(app);
  if (address !== undefined) launcher.open(address);
}

async function packageAddress({ downloadUrl = '', countedAs }: App): Promise<string | undefined> {
  return countedAs === undefined ? downloadUrl : resolveIndirect(downloadUrl);
}

/** Asks an address that only tells where a package is. */
export async function resolveIndirect(address: string, signal?: AbortSignal): Promise<string | undefined> {
  try {
    const reply = readRecord(await (await fetch(address, { signal })).json());
    if (typeof reply?.url === 'string' && reply.url) return reply.url;
    throw new Error('The reply names no package');
  } catch (error) {
    console.warn('get download url error: ', error);
    return undefined;
  }
}

async function countDownload(resourceId: string): Promise<void> {
  try {
    const { host } = await getServiceConfig(APP_MARKET);
    if (!host) throw new Error('The app market has no service address');
    await fetch(`${host}/v5.0/gateway/mobile/download/info?id=${encodeURIComponent(resourceId)}`);
  } catch (error) {
    console.warn('download', error);
  }
}
