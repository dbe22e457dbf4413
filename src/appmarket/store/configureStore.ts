import { combineReducers, type Reducer } from 'redux';
import { Phase } from '#/common/store/promiseMiddleware';
import { createStore, enhancer } from '#/common/store/store';
import { rank } from './rank';
import { comment, detail, download, openPlatformDetail, userActionInfo, type AppAction } from './slices';

/* Each screen class has a store, in which it finds what it last showed. */

/** The app that all else in a store is about. */
const appId = (state = '', { meta }: AppAction) => meta?.appId ?? state;

/** The first question about another app empties the store, and late answers about the former one are dropped. */
function aboutOneApp<State extends { appId: string }>(reducer: Reducer<State, AppAction>): typeof reducer {
  return (state, action) => {
    const isOther = state && action.meta && action.meta.appId !== state.appId;
    if (!isOther) return reducer(state, action);
    return action.type.endsWith(Phase.PENDING) ? reducer(undefined, action) : state;
  };
}

export const createAppDetailStore = () =>
  createStore(aboutOneApp(combineReducers({ appId, detail, download, comment })), undefined, enhancer);

export const createCommentStore = () =>
  createStore(aboutOneApp(combineReducers({ appId, detail, comment, userActionInfo })), undefined, enhancer);

export const createOpenPlatDetailStore = () =>
  createStore(combineReducers({ openPlatformDetail }), undefined, enhancer);

export const createGetRankStore = () => createStore(rank, undefined, enhancer);
