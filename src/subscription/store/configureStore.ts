import { combineReducers } from 'redux';
import { createStore, enhancer } from '#/common/store/store';
import { config, type ConfigState } from './config';
import { subscription } from './subscription';

const rootReducer = combineReducers({ subscription });

export type RootState = ReturnType<typeof rootReducer>;

/** What the host has configured, for the component's screen. */
export const createConfigStore = (state?: ConfigState) => createStore(config, state, enhancer);

/** The user's subscriptions, for the page that lists them. */
export const configureStoreSubscription = () => createStore(rootReducer, undefined, enhancer);
