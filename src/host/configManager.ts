import { addressesIn, type ServiceConfig } from './kitestack';

/** The host's own service configuration; it can differ from that of a component. */
export function globalServiceConfig(): ServiceConfig {
  return addressesIn(globalThis.qzHost.ConfigManager.getServiceConfig());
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
