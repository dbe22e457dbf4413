import type { ActionTypes } from '../constants/ActionTypes';

/** Somebody who likes a news. */
export interface PraiseInfo {
  readonly uid: string;
}

/** By news id. */
export type PraiseState = Readonly<Record<string, { data: readonly PraiseInfo[] } | undefined>>;

export interface PraiseAction {
  type: (typeof ActionTypes)['PRAISE_RECEIVE_ACTION'];
  newsId: string;
  data: readonly PraiseInfo[];
}

export function praise(state: PraiseState = {}, action: PraiseAction): PraiseState {
  if (action.type !== 'PRAISE_RECEIVE_ACTION') return state;
  return { ...state, [action.newsId]: { data: action.data } };
}
