import type { Dispatch } from 'redux';
import { DebugLog } from '#/common/utils/DebugLog';
import { requestMessages, type ServiceAccess } from '../api';
import { ActionTypes } from './ActionTypes';
import { LoadState } from './LoadState';
import { nextRequest, type PageAction } from './PageAction';

/**
 * Brings the messages up to date behind the user's back. `types` are `MESSAGE_TYPE_…`. Those of another user go, also
 * where there are no others to be had.
 */
export function messages(access: ServiceAccess, types: readonly number[], isOtherUser = false) {
  return async (dispatch: Dispatch<PageAction>): Promise<void> => {
    const answer = { type: ActionTypes.RECEIVE_CHANNEL_MESSAGE, request: nextRequest() };
    try {
      const channelMessage = await requestMessages(access, types);
      dispatch({ ...answer, channelMessageState: LoadState.LOAD_SUCCESS, channelMessage });
    } catch (error) {
      DebugLog.log('error-->refreshMessage', String(error));
      if (isOtherUser) dispatch({ ...answer, channelMessageState: LoadState.LOAD_FAIL, channelMessage: [] });
    }
  };
}
