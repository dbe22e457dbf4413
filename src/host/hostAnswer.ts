import type { Answer, HostServices } from './contract';
import { readRecord } from './json';

/** Asks a service of the host that answers by two callbacks. Without the service there is no answer either. */
export function hostAnswer<Name extends keyof HostServices>(
  name: Name,
  call: (service: NonNullable<HostServices[Name]>, ok: Answer, fail: Answer) => void,
): Promise<string> {
  return new Promise((resolve, reject) => {
    const service: HostServices[Name] | undefined = globalThis.qzHost.QzInstances[name];
    if (!service) {
      console.warn(`The host does not offer ${name}`);
      throw new Error(`No ${name}`);
    }
    call(service, resolve, (reason) => reject(new Error(messageOf(reason))));
  });
}

function messageOf(reason: unknown): string {
  const message = readRecord(reason)?.message;
  return typeof message === 'string' ? message : String(reason);
}

/** Has the host do something without an answer. Some refuse by an error, others by a promise that they reject. */
export function tryTo(what: string, call: () => unknown): void {
  new Promise((resolve) => resolve(call())).catch(() => console.warn(`The host did not ${what}`));
}

/** Has the log say why the host did not give something that pages cannot do without: they only say that it failed. */
export function needed<Value>(what: string, answer: Promise<Value>): Promise<Value> {
  return answer.catch((error: unknown) => {
    console.warn(`The host gives no ${what}:`, String(error));
    throw error;
  });
}
