import type { Channel } from '../records';
import type { ActionTypes } from './ActionTypes';
import { LoadState, type LoadStateValue } from './LoadState';

export interface ChannelsState {
  channels?: readonly Channel[] | null;
  channelsLoadState: LoadStateValue;
  /** Answers to requests before this one come too late: a newer one was answered, or another user has come. */
  request?: number;
}

type Types = typeof ActionTypes;

export type ChannelsAction =
  | { type: Types['FETCH_CHANNELS']; channelsLoadState: LoadStateValue; request?: number }
  | {
      type: Types['RECEIVE_CHANNELS'];
      channelsLoadState: LoadStateValue;
      channels: readonly Channel[] | null;
      /** Absent for a list that was not asked for. */
      request?: number;
    };

export function channels(
  state: ChannelsState = { channelsLoadState: LoadState.LOADING },
  action: ChannelsAction,
): ChannelsState {
  switch (action.type) {
    case 'FETCH_CHANNELS':
      return {
        ...state,
        channelsLoadState: action.channelsLoadState,
        request: action.request ?? state.request,
      };
    case 'RECEIVE_CHANNELS': {
      const { request: answered = 0 } = state;
      const { channels, channelsLoadState, request = answered } = action;
      return request < answered ? state : { channels, channelsLoadState, request };
    }
    default:
      return state;
  }
}
