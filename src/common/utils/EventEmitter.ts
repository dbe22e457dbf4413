type Listener = (...args: readonly unknown[]) => void;

/** Events inside a bundle. Listeners hear an event in the order in which they came. */
export class EventEmitter {
  private readonly listeners = new Map<string, readonly Listener[]>();

  /** Gives the subscription, whose `remove` ends it. */
  addListener(name: string, listener: Listener): { remove: () => void } {
    this.listeners.set(name, [...(this.listeners.get(name) ?? []), listener]);
    return { remove: () => this.removeListener(name, listener) };
  }

  removeListener(name: string, listener: Listener): void {
    const left = (this.listeners.get(name) ?? []).filter((other) => other !== listener);
    this.listeners.set(name, left);
  }

  removeAllListeners(): void {
    this.listeners.clear();
  }

  emit(name: string, ...args: readonly unknown[]): void {
    this.listeners.get(name)?.forEach((listener) => listener(...args));
  }
}
