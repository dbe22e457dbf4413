/** An action that a store turns into the phases of its promise. */
export type PromiseAction<Value = unknown, Meta = undefined> = {
  type: string;
  payload: { promise: Promise<Value> };
  meta?: Meta;
};

/** Who only wants the value can wait for `payload.promise`, and the store never hears of it. */
export function create<Value, Meta = undefined>(
  type: string,
  promise: Promise<Value>,
  meta?: Meta,
): PromiseAction<Value, Meta> {
  return { type, payload: { promise }, meta };
}
