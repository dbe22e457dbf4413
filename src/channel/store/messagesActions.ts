import type { Dispatch } from 'redux';
import { DebugLog } from '#/common/utils/DebugLog';
import { answerOf } from '#/host/json';
import { readMessages, type ChannelMessage } from '../records';
import { Api } from '../request/Api';
import { buildRequestHeaders, sendChannelRequest } from '../request/sendChannelRequest';
import { ActionTypes } from './ActionTypes';
import { LoadState } from './LoadState';
import type { PageAction } from './PageAction';
import type { ServiceAccess } from './ServiceAccess';

/** `types` are `MESSAGE_TYPE_…`. */
export function requestMessages(
  { host, appKey, bizType }: ServiceAccess,
  types: readonly number[],
): Promise<readonly ChannelMessage[]> {
  const headers = buildRequestHeaders(appKey, bizType);
  const body = JSON.stringify(types);
  return sendChannelRequest('POST', host, Api.GET_CHANNELS_MESSAGES, body, headers, readAnswer);
}

const readAnswer = answerOf(readMessages, []);

/** Brings the messages up to date behind the user's back. */
export function messages(access: ServiceAccess, types: readonly number[]) {
  return async (dispatch: Dispatch<PageAction>): Promise<void> => {
    try {
      const channelMessage = await requestMessages(access, types);
      const channelMessageState = LoadState.LOAD_SUCCESS;
      dispatch({ type: ActionTypes.RECEIVE_CHANNEL_MESSAGE, channelMessageState, channelMessage });
    } catch (error) {
      DebugLog.log('error-->refreshMessage', String(error));
    }
  };
}
