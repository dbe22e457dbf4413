import type { Dispatch } from 'redux';
import { DebugLog } from '#/common/utils/DebugLog';
import { requestMessages, type ServiceAccess } from '../api';
import { ActionTypes } from './ActionTypes';
import { LoadState } from './LoadState';
import { nextRequest, type PageAction } from './PageAction';

/** Brings the messages up to date behind the user's back. `types` are `MESSAGE_TYPE_…`. */
export function messages(access: ServiceAccess, types: readonly number[]) {
  return async (dispatch: Dispatch<PageAction>): Promise<void> => {
    const request = nextRequest();
    try {
      const channelMessage = await requestMessages(access, types);
      const channelMessageState = LoadState.LOAD_SUCCESS;
      dispatch({ type: ActionTypes.RECEIVE_CHANNEL_MESSAGE, request, channelMessageState, channelMessage });
    } catch (error) {
      DebugLog.log('error-->refreshMessage', String(error));
    }
  };
}
