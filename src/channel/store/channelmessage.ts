import type { ChannelMessage } from '../records';
import { LoadState, type LoadStateValue } from './LoadState';
import type { PageAction } from './PageAction';

export interface ChannelMessageState {
  channelMessage?: readonly ChannelMessage[];
  channelMessageState: LoadStateValue;
  /** What brought them. An older answer may have those of another user. */
  request?: number;
}

export function channelmessage(
  state: ChannelMessageState = { channelMessageState: LoadState.UNDEFINED },
  action: PageAction,
): ChannelMessageState {
  switch (action.type) {
    case 'RECEIVE_CHANNEL_MESSAGE': {
      const { channelMessage = state.channelMessage, channelMessageState, request } = action;
      if (request < (state.request ?? 0)) return state;
      return { channelMessage, channelMessageState, request };
    }
    default:
      return state;
  }
}
