import type { Answer } from './contract';
import { readRecord } from './json';

/** Asks a service of the host that answers by two callbacks. Without the service there is no answer either. */
export function hostAnswer<Service>(
  service: Service | undefined,
  call: (service: Service, ok: Answer, fail: Answer) => void,
): Promise<string> {
  return new Promise((resolve, reject) => {
    if (!service) throw new Error('The host does not offer this service');
    call(service, resolve, (reason) => reject(new Error(messageOf(reason))));
  });
}

function messageOf(reason: unknown): string {
  const message = readRecord(reason)?.message;
  return typeof message === 'string' ? message : String(reason);
}
