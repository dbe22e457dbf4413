import { combineReducers } from 'redux';
import { createStore, enhancer } from '#/common/store/store';
import { channels, type ChannelsState } from './channels';
import { config, type ConfigState } from './config';
import { sections } from './sections';

/* Every screen that needs a store makes one of its own, and it ends with the screen. */

/** What the host has configured, for the component's first screen. */
export const createConfigStore = (state?: ConfigState) => createStore(config, state, enhancer);

/** The list of channels, for the frame that shows them. */
export const createChannelsStore = (state?: ChannelsState) => createStore(channels, state, enhancer);

/** The sections of one channel page with all their data. */
export const createChannelStore = () => createStore(combineReducers({ sections }), undefined, enhancer);
