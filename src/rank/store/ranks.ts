import type { UnknownAction } from 'redux';
import { create } from '#/common/store/actions';
import { Phase } from '#/common/store/promiseMiddleware';
import { simple, type Loaded } from '#/common/store/reducers';
import { withPage } from '#/common/utils/withPage';
import { getRankPage, PAGE_SIZE, type RankAccess } from '../api';
import type { RankFilter, RankQuery } from '../rankQuery';
import type { RankEntry, RankPage, RankUserInfo } from '../records';

/** One leaderboard, as far as its pages are there. */
export interface RanksState extends Loaded {
  /** The last question. Only its answer is still wanted. */
  query?: RankQuery;
  data?: readonly RankEntry[];
  /** Behind so many places the next page begins. */
  taken?: number;
  user_info?: RankUserInfo;
  isLastPage?: boolean;
}

const RANKS = 'RANKS';

export const loadRanks = (access: RankAccess, query: RankQuery) =>
  create(RANKS, getRankPage(access, query), query);

export function ranks(state: RanksState = {}, action: UnknownAction & { meta?: RankQuery }): RanksState {
  const { meta: query } = action;
  if (!query) return state;
  if (action.type === RANKS + Phase.PENDING) {
    // Nobody's place may show under the name of another leaderboard.
    const known = isSameBoard(query, state.query) ? state : {};
    return { ...simple(known, action, RANKS), query };
  }
  if (query !== state.query) return state;
  return simple(state, action, RANKS, (page: RankPage) => take(state, page, query));
}

const isSameBoard = (one: RankFilter, other?: RankFilter) =>
  one.rank_id === other?.rank_id && one.tag === other.tag;

function take(state: RanksState, { data = [], total, user_info }: RankPage, query: RankQuery): RanksState {
  const isFirstPage = query.start === 1;
  const { items, taken, isLast } = withPage(
    isFirstPage ? undefined : { items: state.data, taken: state.taken },
    {
      items: data,
      keyOf: ({ uid }) => uid,
      total,
      size: PAGE_SIZE,
    },
  );
  return { data: items, taken, isLastPage: isLast, ...(isFirstPage && { user_info }) };
}
