/* Events between this component, the host and the other components. */

export function trigger(name: string, payload = ''): void {
  globalThis.qzHost.EventCenter.trigger(name, payload);
}

/** Gives the operation that ends the listening. */
export function listen(name: string, handler: (payload: string) => void): () => void {
  const token = globalThis.qzHost.EventCenter.register(name, handler);
  return () => globalThis.qzHost.EventCenter.unregister(name, token);
}
