import { useDispatch, useSelector, useStore } from 'react-redux';
import { createStore, enhancer } from '#/common/store/store';
import { channelPage, type ChannelPageState } from './channelPage';
import { channels, type ChannelsState } from './channels';
import { config, type ConfigState } from './config';
import { previews, type PreviewsState } from './previews';

/* Every screen that needs a store makes one of its own, and it ends with the screen. */

/** What the host has configured, for the component's first screen. */
export const createConfigStore = (state?: ConfigState) => createStore(config, state, enhancer);
export const useConfigSelector = useSelector.withTypes<ConfigState>();
export const useConfigDispatch = useDispatch.withTypes<ReturnType<typeof createConfigStore>['dispatch']>();

/** The list of channels, for the frame that shows them. */
export const createChannelsStore = (state?: ChannelsState) => createStore(channels, state, enhancer);
type ChannelsStore = ReturnType<typeof createChannelsStore>;
export const useChannelsStore = useStore.withTypes<ChannelsStore>();
export const useChannelsSelector = useSelector.withTypes<ChannelsState>();
export const useChannelsDispatch = useDispatch.withTypes<ChannelsStore['dispatch']>();

/** The sections of one channel page with all their data. */
export const createChannelStore = (state?: ChannelPageState) => createStore(channelPage, state, enhancer);
export const usePageSelector = useSelector.withTypes<ChannelPageState>();
export const usePageDispatch = useDispatch.withTypes<ReturnType<typeof createChannelStore>['dispatch']>();

/** What a rule announces, for the preview page. */
export const createPreviewStore = (state?: PreviewsState) => createStore(previews, state, enhancer);
export const usePreviewsSelector = useSelector.withTypes<PreviewsState>();
export const usePreviewsDispatch = useDispatch.withTypes<ReturnType<typeof createPreviewStore>['dispatch']>();
