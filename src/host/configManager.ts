import { tellMissing } from './hostAnswer';
import { addressesIn } from './kitestack';

/** An address in the host's own service configuration, which can differ from that of a component. */
export function globalServiceAddress(key: string): string | undefined {
  const address = addressesIn(globalThis.qzHost.ConfigManager.getServiceConfig())[key];
  if (!address) tellMissing(`an address for ${key}`);
  return address;
}

export function hostAppId(): string | undefined {
  return globalThis.qzHost.ConfigManager.getAppConfig().appid;
}

/** Has the host bring its configuration up to date, and gives the app id that it then holds. */
export async function updatedAppId(): Promise<string | undefined> {
  const config = await globalThis.qzHost.QzInstances.qzConfigManager?.updateConfig({
    pageId: '',
    widgetIds: [],
  });
  return config?.appConfig?.appid;
}
