import type { ActionTypes } from '../constants/ActionTypes';

interface Counts {
  comment?: number;
  praise?: number;
}

/** How often each news was commented and liked, by its id. */
export type CountState = Readonly<Record<string, { data?: Counts } | undefined>>;

type Types = typeof ActionTypes;

export interface CountAction {
  type: Types['COUNT_RECEIVE_ACTION'];
  payload: Readonly<Record<string, Counts>>;
}

export function count(state: CountState = {}, action: CountAction): CountState {
  if (action.type !== 'COUNT_RECEIVE_ACTION') return state;
  const entries = Object.entries(action.payload).map(([id, data]) => [id, { ...state[id], data }]);
  return { ...state, ...(Object.fromEntries(entries) as CountState) };
}
