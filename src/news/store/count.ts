import type { ActionTypes } from '../constants/ActionTypes';

export interface Counts {
  /** How often a news was commented and liked. */
  data?: { comment?: number; praise?: number };
  /** What the user has done with it. Lists do not ask for that. */
  praiseInfo?: { isPraised: boolean };
}

/** By news id. */
export type CountState = Readonly<Record<string, Counts | undefined>>;

type Types = typeof ActionTypes;

export interface CountAction {
  type: Types['COUNT_RECEIVE_ACTION'];
  payload: CountState;
}

export function count(state: CountState = {}, action: CountAction): CountState {
  if (action.type !== 'COUNT_RECEIVE_ACTION') return state;
  const entries = Object.entries(action.payload).map(([id, counts]) => [id, { ...state[id], ...counts }]);
  return { ...state, ...(Object.fromEntries(entries) as CountState) };
}
