import { reasonOf, tryTo } from './hostAnswer';

/* Events between this component, the host and the other components. */

/** Tells whether the host takes the event. What it is about goes on either way. */
export function trigger(name: string, payload = ''): boolean {
  try {
    globalThis.qzHost.EventCenter.trigger(name, payload);
    return true;
  } catch (error) {
    console.warn(`The host did not take ${name}:`, reasonOf(error));
    return false;
  }
}

/** Gives the operation that ends the listening. Screens call it as they go, so it never fails. */
export function listen(name: string, handler: (payload: string) => void): () => void {
  const token = globalThis.qzHost.EventCenter.register(name, handler);
  return () => tryTo(`stop telling of ${name}`, () => globalThis.qzHost.EventCenter.unregister(name, token));
}
