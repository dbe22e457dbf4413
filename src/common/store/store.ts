import {
  applyMiddleware,
  compose,
  isAction,
  legacy_createStore,
  type Action,
  type Middleware,
  type Reducer,
  type Store,
  type StoreEnhancer,
} from 'redux';
import { thunk } from 'redux-thunk';
import { DebugLog } from '#/common/utils/DebugLog';
import { isDevelopMode } from '#/common/utils/isDevelopMode';
import { promiseMiddleware } from './promiseMiddleware';

declare global {
  /** The developer tools of the script engine, where they are open. */
  var __REDUX_DEVTOOLS_EXTENSION_COMPOSE__: typeof compose | undefined;
}

// The type alone: a payload may hold what belongs in no log.
const logger: Middleware = () => (next) => (action) => {
  if (isAction(action)) DebugLog.log('action', action.type);
  return next(action);
};

function developEnhancer() {
  const composeAll = globalThis.__REDUX_DEVTOOLS_EXTENSION_COMPOSE__ ?? compose;
  return composeAll(applyMiddleware(thunk, logger));
}

/** Lets a store take functions, which get its `dispatch` and `getState`. */
export const enhancer = isDevelopMode() ? developEnhancer() : applyMiddleware(thunk);

const takePromises = applyMiddleware(promiseMiddleware);

/**
 * A store that takes actions with promises. They come first: what an enhancer adds stands below, so the
 * actions that a dispatched function sends must not hold promises.
 */
export function createStore<State, Known extends Action>(
  reducer: Reducer<State, Known>,
  preloadedState?: State,
): Store<State, Known>;
export function createStore<State, Known extends Action, Extension, Preloaded = State>(
  reducer: Reducer<State, Known, Preloaded>,
  preloadedState: Preloaded | undefined,
  enhancer: StoreEnhancer<Extension & object>,
): Store<State, Known> & Extension;
export function createStore<State, Known extends Action, Preloaded>(
  reducer: Reducer<State, Known, Preloaded>,
  preloadedState?: Preloaded,
  enhancer: StoreEnhancer = (next) => next,
) {
  return legacy_createStore(reducer, preloadedState, (next) => takePromises(enhancer(next)));
}
