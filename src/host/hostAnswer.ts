import type { Answer, HostServices } from './contract';
import { asText, readRecord } from './json';

/*
 * Users read only that a page has failed. The engine's log says what the host lacks or refuses, in release builds,
 * too: never a key, never a value.
 */

/** A host that has not answered after so long (ms) may answer in another way than it is asked to. */
const LATE = 10_000;

const missed = new Set<string>();

/** Says once what a page looks for in vain. */
export function tellMissing(what: string): void {
  if (missed.has(what)) return;
  missed.add(what);
  console.warn(`The host does not offer ${what}`);
}

/** The host says no. The message that its answer may have is meant for the user. */
export class HostRefusal extends Error {
  readonly reason?: string;

  constructor(answer: unknown) {
    const reason = asText(readRecord(answer)?.message);
    super(reason ?? String(answer));
    this.reason = reason;
  }
}

/** What the host says of a failure, as the log may have it: addresses end before their query, which can hold keys. */
export const reasonOf = (error: unknown) => String(error).replace(/\?\S*/g, '');

type Services = Required<HostServices>;

/** Asks a service for an operation that answers by two callbacks. Where the host has none there is no answer either. */
export function hostAnswer<Name extends keyof Services, Operation extends keyof Services[Name] & string>(
  name: Name,
  operation: Operation,
  call: (service: Pick<Services[Name], Operation>, ok: Answer, fail: Answer) => void,
): Promise<string> {
  const services: Partial<Services> = globalThis.qzHost.QzInstances;
  const service: Services[Name] | undefined = services[name];
  if (!service?.[operation]) {
    const missing = service ? `${name}.${operation}` : name;
    tellMissing(missing);
    return Promise.reject(new Error(`No ${missing}`));
  }
  const late = setTimeout(() => console.warn(`The host's ${name} has called back neither way yet`), LATE);
  return new Promise<string>((resolve, reject) => {
    call(service, resolve, (answer) => reject(new HostRefusal(answer)));
  }).finally(() => clearTimeout(late));
}

/** Has the host do something without an answer. Some refuse by an error, others by a promise that they reject. */
export function tryTo(what: string, call: () => unknown): void {
  new Promise((resolve) => resolve(call())).catch(() => console.warn(`The host did not ${what}`));
}

/** For what pages cannot do without: has the log say why the host did not give it. */
export async function needed<Value>(what: string, answer: Promise<Value>): Promise<Value> {
  try {
    return await answer;
  } catch (error) {
    console.warn(`The host gives no ${what}:`, reasonOf(error));
    throw error;
  }
}
