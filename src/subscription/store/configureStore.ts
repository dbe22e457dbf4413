import { useDispatch, useSelector } from 'react-redux';
import { combineReducers } from 'redux';
import type { ThunkDispatch } from 'redux-thunk';
import { createStore, enhancer } from '#/common/store/store';
import { config, type ConfigState } from './config';
import { subscription, type SubscriptionAction } from './subscription';

const rootReducer = combineReducers({ subscription });

export type RootState = ReturnType<typeof rootReducer>;

/** What the host has configured, for the component's screen. */
export const createConfigStore = (state?: ConfigState) => createStore(config, state, enhancer);

/** The user's subscriptions, for the page that lists them. */
export const configureStoreSubscription = () => createStore(rootReducer, undefined, enhancer);
export const useSubscriptionSelector = useSelector.withTypes<RootState>();
export const useSubscriptionDispatch =
  useDispatch.withTypes<ThunkDispatch<RootState, undefined, SubscriptionAction>>();
