import type { ServiceConfig } from './kitestack';

/** The host's own service configuration; it can differ from that of a component. */
export function globalServiceConfig(): ServiceConfig {
  return globalThis.qzHost.ConfigManager.getServiceConfig();
}

export function hostAppId(): string | undefined {
  return globalThis.qzHost.ConfigManager.getAppConfig().appid;
}
