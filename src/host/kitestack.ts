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
  return ask('open a page', (service) => service.goPage({ page }));
}

/** Closes the whole host page, with every screen on its stack. */
export function closeHostPage(): void {
  ask('close the page', (service) => service.finishCurrentPage());
}

/** Tells whether there is a host to ask. Some refuse by an error, others by a promise that they reject. */
function ask(what: string, call: (service: Kitestack) => unknown): boolean {
  const service = kitestack();
  if (!service) {
    console.warn(`The host offers no way to ${what}`);
    return false;
  }
  new Promise((resolve) => resolve(call(service))).catch(() => console.warn(`The host did not ${what}`));
  return true;
}

export async function getServiceConfig(componentId: string): Promise<ServiceConfig> {
  const config = readRecord(
    await answerOf((service, ok, fail) => service.getServiceConfig({ componentId }, ok, fail)),
  );
  if (!config) throw new Error('The service configuration is no record');
  return Object.fromEntries(
    Object.entries(config).filter((entry): entry is [string, string] => typeof entry[1] === 'string'),
  );
}

/** The component's switches; nothing where the host has none for it. */
export async function getComponentConfig(componentId: string): Promise<Record<string, unknown> | undefined> {
  return readRecord(
    await answerOf((service, ok, fail) => service.getComponentConfig({ componentId }, ok, fail)),
  );
}

export function getLanguageType(): Promise<string> {
  return answerOf((service, ok, fail) => service.getLanguageType(ok, fail));
}

function answerOf(call: (service: Kitestack, ok: Answer, fail: Answer) => void): Promise<string> {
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
