import type { ChannelMessage } from '../records';
import { LoadState, type LoadStateValue } from './LoadState';
import type { PageAction } from './PageAction';

export interface ChannelMessageState {
  channelMessage?: readonly ChannelMessage[];
  channelMessageState: LoadStateValue;
}

export function channelmessage(
  state: ChannelMessageState = { channelMessageState: LoadState.UNDEFINED },
  action: PageAction,
): ChannelMessageState {
  switch (action.type) {
    case 'CHANGE_USER':
      return { channelMessage: [], channelMessageState: LoadState.LOAD_SUCCESS };
    case 'RECEIVE_CHANNEL_MESSAGE': {
      const { channelMessage = state.channelMessage, channelMessageState } = action;
      return { channelMessage, channelMessageState };
    }
    default:
      return state;
  }
}
