import type { ThunkAction } from 'redux-thunk';
import { DebugLog } from '#/common/utils/DebugLog';
import type { Id } from '#/common/utils/isSameId';
import { Toast } from '#/common/views/widget/Toast';
import { trigger } from '#/host/eventCenter';
import { requestCancel, requestCurrentTime, requestMarkRead, requestSubscriptions } from '../api';
import { LangComponent } from '../texts';
import { secondsSince } from '../times';
import type { RootState } from './configureStore';
import { LoadState } from './LoadState';
import type { ChosenSubscription, SubscriptionAction } from './subscription';

type Work = ThunkAction<Promise<void>, RootState, undefined, SubscriptionAction>;

/** Loads a page of the list. */
export function getSubscription(host: string, appKey: string, pageNo: number): Work {
  return async (dispatch, getState) => {
    const asked = { request: getState().subscription.request + 1, isFirstPage: pageNo === 0 };
    dispatch({ type: 'FETCH_SUBSCRIPTION', request: asked.request });
    try {
      const page = await requestSubscriptions(host, appKey, pageNo);
      dispatch({ type: 'RECEIVE_SUBSCRIPTION', ...asked, loadState: LoadState.LOAD_SUCCESS, page });
    } catch (error) {
      DebugLog.log('subscriptions -->', String(error));
      dispatch({ type: 'RECEIVE_SUBSCRIPTION', ...asked, loadState: LoadState.LOAD_FAIL });
    }
  };
}

/** Compares the clocks and then loads the first page: its resources say how old they are by the server's clock. */
export function getCurrentTime(channelHost: string, host: string, appKey: string): Work {
  return async (dispatch, getState) => {
    dispatch({ type: 'FETCH_SUBSCRIPTION', request: getState().subscription.request + 1 });
    const serverTime = await requestCurrentTime(channelHost, appKey).catch(() => '');
    // Without a time to compare with, the phone's clock has to do.
    dispatch({ type: 'RECEIVE_CURRENT_TIME', deltaTimeStamp: -secondsSince(serverTime) || 0 });
    await dispatch(getSubscription(host, appKey, 0));
  };
}

/** Marks the subscription that the user wants to cancel. */
export function actionPopDeleteSubscription(chosen: ChosenSubscription): SubscriptionAction {
  return { type: 'POP_DELETE_SUBSCRIPTION', ...chosen };
}

/** Cancels a subscription, which leaves the list at once, and loads the list again. */
export function cancelSubscription(
  channelHost: string,
  host: string,
  appKey: string,
  tagSubscribeId: Id | undefined,
): Work {
  return async (dispatch) => {
    try {
      if (!tagSubscribeId) throw new Error('The subscription has no id');
      await requestCancel(channelHost, appKey, tagSubscribeId);
    } catch (error) {
      DebugLog.log('cancel -->', String(error));
      return Toast.show(LangComponent.cancellSubFail, Toast.SHORT);
    }
    dispatch({ type: 'RECEIVE_DELETE_SUBSCRIPTION', tagSubscribeId });
    Toast.show(LangComponent.cancellSub, Toast.SHORT);
    await dispatch(getSubscription(host, appKey, 0));
  };
}

/** Lets the service know that the user has seen what is new, and then the host, which shows that there is something. */
export function markSubscriptionRead(channelHost: string, appKey: string): Work {
  return async () => {
    try {
      await requestMarkRead(channelHost, appKey);
      trigger('ele_subscription_state_callback', JSON.stringify({ state: false }));
    } catch (error) {
      // What was not marked shows as new once more: nothing that the user would have to know.
      DebugLog.log('mark read -->', String(error));
    }
  };
}
