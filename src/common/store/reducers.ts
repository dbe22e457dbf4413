import type { UnknownAction } from 'redux';
import { Phase } from './promiseMiddleware';
import { State } from './State';

export interface Loaded {
  loadState?: number;
  /** Why the last load that failed did so. */
  error?: unknown;
}

/**
 * Keeps in a slice what the promise of one action type brings, and how far it has come. Whatever the slice
 * held stays until a new value replaces it.
 */
export function simple<Slice extends Loaded, Payload = Partial<Slice>>(
  state: Slice,
  action: UnknownAction,
  type: string,
  transform?: (payload: Payload) => Partial<Slice>,
): Slice {
  switch (action.type) {
    case type + Phase.PENDING:
      return { ...state, loadState: State.LOADING };
    case type + Phase.FULFILLED: {
      // An action type stands for the type of what its promise brings.
      const payload = action.payload as Payload & Partial<Slice>;
      return { ...state, ...(transform ? transform(payload) : payload), loadState: State.SUCCESS };
    }
    case type + Phase.REJECTED:
      return { ...state, loadState: State.FAIL, error: action.payload };
    default:
      return state;
  }
}
