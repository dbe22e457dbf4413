import type { Answer, Kitestack } from './contract';
import { isRecord, readRecord } from './json';

/* Opening and closing host pages, and what the host has configured for a component. */

function kitestack(): Kitestack | undefined {
  return globalThis.qzHost.QzInstances.tov_kitestack;
}

/** Host key → base address. */
export type ServiceConfig = Readonly<Record<string, string | undefined>>;

/** Tells whether there is a host to open the page; whether it does so never comes back. */
export function goPage(page: string): boolean {
  const service = kitestack();
  if (!service) {
    console.warn('The host offers no way to open a page');
    return false;
  }
  // Some hosts throw for an address that they do not know, or answer by a promise and reject it.
  new Promise((resolve) => resolve(service.goPage({ page }))).catch(() =>
    console.warn('The host did not open a page'),
  );
  return true;
}

/** Closes the whole host page, with every screen on its stack. */
export function closeHostPage(): void {
  kitestack()?.finishCurrentPage();
}

export async function getServiceConfig(componentId: string): Promise<ServiceConfig> {
  const config = readRecord(
    await ask((service, ok, fail) => service.getServiceConfig({ componentId }, ok, fail)),
  );
  if (!config) throw new Error('The service configuration is no record');
  return Object.fromEntries(
    Object.entries(config).filter((entry): entry is [string, string] => typeof entry[1] === 'string'),
  );
}

/** The component's switches; nothing where the host has none for it. */
export async function getComponentConfig(componentId: string): Promise<Record<string, unknown> | undefined> {
  return readRecord(await ask((service, ok, fail) => service.getComponentConfig({ componentId }, ok, fail)));
}

export function getLanguageType(): Promise<string> {
  return ask((service, ok, fail) => service.getLanguageType(ok, fail));
}

function ask(call: (service: Kitestack, ok: Answer, fail: Answer) => void): Promise<string> {
  return new Promise((resolve, reject) => {
    const service = kitestack();
    if (!service) throw new Error('The host offers no configuration');
    call(service, resolve, (reason) => reject(new Error(messageOf(reason))));
  });
}

function messageOf(reason: unknown): string {
  const record = isRecord(reason) ? reason : readRecord(reason);
  return typeof record?.message === 'string' ? record.message : String(reason);
}
