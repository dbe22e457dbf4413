export type InitialData = object | null | undefined | void;

/** A promise stays as it settles; an operation can load again. */
export type InitialSource = Promise<InitialData> | (() => Promise<InitialData>);

/** What all screens of a class wait for. It loads once, when the first of them opens. */
export class InitialLoad {
  private newest?: Promise<InitialData>;
  private failed = false;

  constructor(private readonly source: InitialSource) {
    // A promise runs already, and its failure has to be looked after.
    if (typeof source !== 'function') this.newest = this.load();
  }

  /** The newest try, which every screen waits for. */
  get result(): Promise<InitialData> {
    return (this.newest ??= this.load());
  }

  /** Loads again where the last try failed; a try that still runs is not disturbed. */
  retry(): Promise<InitialData> {
    if (this.failed) this.newest = this.load();
    return this.result;
  }

  private load(): Promise<InitialData> {
    const { source } = this;
    this.failed = false;
    const result = new Promise<InitialData>((resolve) =>
      resolve(typeof source === 'function' ? source() : source),
    );
    // Also tells the engine that a failure is looked after while no screen waits for it.
    result.catch(() => (this.failed = true));
    return result;
  }
}
