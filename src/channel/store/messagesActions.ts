import type { Dispatch } from 'redux';
import { DebugLog } from '#/common/utils/DebugLog';
import type { ChannelMessage } from '../records';
import { Api } from '../request/Api';
import { buildRequestHeaders, sendChannelRequest } from '../request/sendChannelRequest';
import { ActionTypes } from './ActionTypes';
import { LoadState } from './LoadState';
import type { PageAction } from './PageAction';
import { readMessages } from './readReplies';
import type { ServiceAccess } from './ServiceAccess';

/** `types` are `MESSAGE_TYPE_…`. Nothing comes back where the service has no answer. */
export async function requestMessages(
  { host, appKey, bizType }: ServiceAccess,
  types: readonly number[],
): Promise<readonly ChannelMessage[] | undefined> {
  const headers = buildRequestHeaders(appKey, bizType);
  const body = JSON.stringify(types);
  return readMessages(await sendChannelRequest('POST', host, Api.GET_CHANNELS_MESSAGES, body, headers));
}

/** Brings the messages up to date behind the user's back. */
export function messages(access: ServiceAccess, types: readonly number[]) {
  return async (dispatch: Dispatch<PageAction>): Promise<void> => {
    try {
      const channelMessage = await requestMessages(access, types);
      if (!channelMessage) return;
      const channelMessageState = LoadState.LOAD_SUCCESS;
      dispatch({ type: ActionTypes.RECEIVE_CHANNEL_MESSAGE, channelMessageState, channelMessage });
    } catch (error) {
      DebugLog.log('error-->refreshMessage', String(error));
    }
  };
}
