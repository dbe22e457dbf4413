import type { Kitestack } from './contract';
import { hostAnswer, needed, tellMissing, tryTo } from './hostAnswer';
import { readRecord } from './json';
import { claim } from './claim';
import { isIOS } from './platform';

/* Opening and closing host pages, and what the host has configured for a component. */

function kitestack(): Kitestack | undefined {
  return globalThis.qzHost.QzInstances.tov_kitestack;
}

/** Host key → base address. */
export type ServiceConfig = Readonly<Record<string, string | undefined>>;

/** Tells whether there is a host to open the page; whether it does so never comes back. */
export function goPage(page: string): boolean {
  return !claim('open', page) || ask('open a page', (service) => service.goPage({ page }));
}

/** The same for a page that the host may not know: `onRefusal` runs when it says so. */
export function tryPage(page: string, onRefusal: () => void): void {
  const what = 'open a page';
  const hear = (text: string) => {
    const answer = readRecord(text);
    if (answer && !answer.result) onRefusal();
  };
  ask(what, (service) => service.goPage({ page }, hear, () => warn(what)));
}

/** Shows or hides the host's own bar above the page. Only Android has one. */
export function navigationBar(display: boolean): void {
  if (!isIOS()) ask('change its bar', (service) => service.navigationBar({ display }));
}

/** Closes the whole host page, with every screen on its stack. */
export function closeHostPage(): void {
  // The host may take the page below for the current one by then.
  if (claim('close')) ask('close the page', (service) => service.finishCurrentPage({}));
}

/** Tells whether there is a host to ask. */
function ask(what: string, call: (service: Kitestack) => unknown): boolean {
  const service = kitestack();
  if (!service) {
    console.warn(`The host offers no way to ${what}`);
    return false;
  }
  tryTo(what, () => call(service));
  return true;
}

const warn = (what: string) => console.warn(`The host did not ${what}`);

/** The addresses of a component's services. The log names those of `keys` that are missing. */
export async function getServiceConfig(
  componentId: string,
  ...keys: readonly string[]
): Promise<ServiceConfig> {
  const config = await needed('service addresses', readServiceConfig(componentId));
  for (const key of keys) if (!config[key]) tellMissing(`an address for ${key}`);
  return config;
}

async function readServiceConfig(componentId: string): Promise<ServiceConfig> {
  const config = readRecord(
    await hostAnswer('tov_kitestack', 'getServiceConfig', (service, ok, fail) =>
      service.getServiceConfig({ componentId }, ok, fail),
    ),
  );
  if (!config) throw new Error('The service configuration is no record');
  return addressesIn(config);
}

/** Hosts write addresses with a closing "/" or without: here they have none. */
export function addressesIn(config: Readonly<Record<string, unknown>>): ServiceConfig {
  const addresses: Record<string, string> = {};
  for (const [key, address] of Object.entries(config)) {
    if (typeof address === 'string') addresses[key] = address.replace(/\/$/, '');
  }
  return addresses;
}

/** The base address of one of a component's services, with a closing "/"; empty where the host has none. */
export async function getServiceAddress(componentId: string, hostKey: string): Promise<string> {
  const address = (await getServiceConfig(componentId, hostKey))[hostKey];
  return address ? `${address}/` : '';
}

/** The component's switches; nothing where the host has none for it. */
export async function getComponentConfig(componentId: string): Promise<Record<string, unknown> | undefined> {
  const answer = hostAnswer('tov_kitestack', 'getComponentConfig', (service, ok, fail) =>
    service.getComponentConfig({ componentId }, ok, fail),
  );
  return readRecord(await needed('component configuration', answer));
}

/** The id by which the services know the app; nothing where the host does not tell. */
export async function getAppId(): Promise<string | undefined> {
  try {
    return await kitestack()?.getTovAppId();
  } catch {
    return undefined;
  }
}

export function getLanguageType(): Promise<string> {
  return needed(
    'language',
    hostAnswer('tov_kitestack', 'getLanguageType', (service, ok, fail) => service.getLanguageType(ok, fail)),
  );
}
