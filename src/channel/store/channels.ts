import type { Channel } from '../records';
import type { ActionTypes } from './ActionTypes';
import { LoadState, type LoadStateValue } from './LoadState';

export interface ChannelsState {
  channels?: readonly Channel[] | null;
  channelsLoadState: LoadStateValue;
}

type Types = typeof ActionTypes;

export type ChannelsAction =
  | { type: Types['FETCH_CHANNELS']; channelsLoadState: LoadStateValue }
  | ({ type: Types['RECEIVE_CHANNELS'] } & Required<ChannelsState>);

export function channels(
  state: ChannelsState = { channelsLoadState: LoadState.LOADING },
  action: ChannelsAction,
): ChannelsState {
  switch (action.type) {
    case 'FETCH_CHANNELS':
      return { ...state, channelsLoadState: action.channelsLoadState };
    case 'RECEIVE_CHANNELS':
      return { channels: action.channels, channelsLoadState: action.channelsLoadState };
    default:
      return state;
  }
}
