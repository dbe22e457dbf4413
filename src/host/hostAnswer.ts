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

/** Asks a service of the host that answers by two callbacks. Without the service there is no answer either. */
export async function hostAnswer<Name extends keyof HostServices>(
  name: Name,
  call: (service: NonNullable<HostServices[Name]>, ok: Answer, fail: Answer) => void,
): Promise<string> {
  const service: HostServices[Name] | undefined = globalThis.qzHost.QzInstances[name];
  if (!service) {
    tellMissing(name);
    throw new Error(`No ${name}`);
  }
  const late = setTimeout(() => console.warn(`The host's ${name} has called back neither way yet`), LATE);
  try {
    return await new Promise((resolve, reject) => {
      call(service, resolve, (answer) => reject(new HostRefusal(answer)));
    });
  } catch (error) {
    // The service is there, and not the operation.
    if (error instanceof TypeError) tellMissing(`all of ${name}: ${operationOf(call)}, ${error.message}`);
    throw error;
  } finally {
    clearTimeout(late);
  }
}

/** What a call asks a service for. On phones the error does not name what is missing. */
function operationOf<Service>(call: (service: Service, ok: Answer, fail: Answer) => void): string {
  let operation = '';
  const nothing = () => undefined;
  const note = (_service: object, name: string) => {
    operation = name;
    return nothing;
  };
  call(new Proxy({}, { get: note }) as Service, nothing, nothing);
  return operation;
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
    console.warn(`The host gives no ${what}:`, String(error));
    throw error;
  }
}
