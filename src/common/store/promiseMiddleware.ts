import { isAction, type Middleware } from 'redux';
import { isRecord } from '#/host/json';

/** What follows an action's type, first while its promise runs and then when it has settled. */
export const Phase = { PENDING: '_PENDING', FULFILLED: '_FULFILLED', REJECTED: '_REJECTED' } as const;

/**
 * An action whose payload is a promise, or holds one as `promise`, becomes a pending action at once and a
 * fulfilled or rejected one when the promise settles. Its `meta` goes with all of them.
 */
export const promiseMiddleware: Middleware = () => (next) => (action) => {
  if (!isAction(action) || !('payload' in action)) return next(action);
  const promise = promiseIn(action.payload);
  if (!promise) return next(action);

  const meta = 'meta' in action ? { meta: action.meta } : {};
  const tell = (phase: string, payload?: unknown) => next({ type: action.type + phase, payload, ...meta });
  tell(Phase.PENDING);
  void promise.then(
    (value) => tell(Phase.FULFILLED, value),
    (reason) => tell(Phase.REJECTED, reason),
  );
  return action;
};

function promiseIn(payload: unknown): PromiseLike<unknown> | undefined {
  const held = isRecord(payload) && 'promise' in payload ? payload.promise : payload;
  return isPromise(held) ? held : undefined;
}

function isPromise(value: unknown): value is PromiseLike<unknown> {
  return isRecord(value) && typeof value.then === 'function';
}
