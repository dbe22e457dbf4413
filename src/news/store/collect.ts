import type { ActionTypes } from '../constants/ActionTypes';
import { named } from '../constants/named';

/** Whether a news is a favourite of the user. */
export const CollectionState = named('UNKNOWN', 'FETCHING', 'COLLECTED', 'NO_COLLECT', 'GUEST_COLLECT');

export interface Collection {
  collectionState: keyof typeof CollectionState;
  /** It is being added or removed. */
  isHandling: boolean;
}

/** By news id. */
export type CollectState = Readonly<Record<string, Collection | undefined>>;

export interface CollectAction {
  type: (typeof ActionTypes)[
    | 'COLLECT_INFO_FETCH_ACTION'
    | 'COLLECT_INFO_RECEIVE_ACTION'
    | 'COLLECT_INFO_FAIL_ACTION'
    | 'COLLECT_ADD_BEGIN_ACTION'
    | 'COLLECT_ADD_RESULT_ACTION'
    | 'COLLECT_DELETE_BEGIN_ACTION'
    | 'COLLECT_DELETE_RESULT_ACTION'];
  newsId: string;
  change: Partial<Collection>;
}

const UNKNOWN: Collection = { collectionState: 'UNKNOWN', isHandling: false };

export function collect(state: CollectState = {}, action: CollectAction): CollectState {
  // Those of the other slices come here, too.
  if (!action.type.startsWith('COLLECT_')) return state;
  const { newsId, change } = action;
  return { ...state, [newsId]: { ...UNKNOWN, ...state[newsId], ...change } };
}
