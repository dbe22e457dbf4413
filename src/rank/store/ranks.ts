import type { UnknownAction } from 'redux';
import { create } from '#/common/store/actions';
import { Phase } from '#/common/store/promiseMiddleware';
import { simple, type Loaded } from '#/common/store/reducers';
import { getRankPage, PAGE_SIZE, type RankAccess } from '../api';
import type { RankQuery } from '../rankQuery';
import type { RankEntry, RankPage, RankUserInfo } from '../records';

/** One leaderboard, as far as its pages are there. */
export interface RanksState extends Loaded {
  /** The last question. Only its answer is still wanted. */
  query?: RankQuery;
  /** What the entries are ranked by, which may not yet be what was last asked for. */
  rankId?: string;
  data?: readonly RankEntry[];
  user_info?: RankUserInfo;
  isLastPage?: boolean;
}

const RANKS = 'RANKS';

export const loadRanks = (access: RankAccess, query: RankQuery) =>
  create(RANKS, getRankPage(access, query), query);

export function ranks(state: RanksState = {}, action: UnknownAction & { meta?: RankQuery }): RanksState {
  const { meta: query } = action;
  if (!query) return state;
  if (action.type === RANKS + Phase.PENDING) return { ...simple(state, action, RANKS), query };
  if (query !== state.query) return state;
  return simple(state, action, RANKS, (page: RankPage) => take(state, page, query));
}

function take(state: RanksState, { data = [], total, user_info }: RankPage, query: RankQuery): RanksState {
  const isFirstPage = query.start === 1;
  const all = isFirstPage ? data : [...(state.data ?? []), ...data];
  // Not every answer tells how many entries there are.
  const isLastPage =
    data.length === 0 || (total === undefined ? data.length < PAGE_SIZE : all.length >= total);
  return { data: all, isLastPage, ...(isFirstPage && { user_info, rankId: query.rank_id }) };
}
