import { combineReducers, type UnknownAction } from 'redux';
import { create } from '#/common/store/actions';
import { simple, type Loaded } from '#/common/store/reducers';
import { fetchRank, type RankedApp, type RankType } from '../api';

export interface RankState extends Loaded {
  items?: readonly RankedApp[];
}

const GET_RANK = 'GET_RANK';

/** Each ranking by itself: how one of them loads is nothing to the others. */
const rankBy =
  (rankType: RankType) =>
  (state: RankState = {}, action: UnknownAction & { meta?: RankType }): RankState =>
    action.meta === rankType ? simple(state, action, GET_RANK) : state;

export const rank = combineReducers({
  appraise_score: rankBy('appraise_score'),
  views: rankBy('views'),
  news: rankBy('news'),
});

export const getRank = (rankType: RankType) => create(GET_RANK, fetchRank(rankType), rankType);
