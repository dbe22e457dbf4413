import type { ThunkAction } from 'redux-thunk';
import { DebugLog } from '#/common/utils/DebugLog';
import { requestChannels, type ChannelsRequest } from '../api';
import { readChannels, type Channel } from '../records';
import { ActionTypes } from './ActionTypes';
import { CacheTag, keepCopy, readCopy } from './cache';
import type { ChannelsAction, ChannelsState } from './channels';
import { LoadState, type LoadStateValue } from './LoadState';
import { nextRequest } from './PageAction';

/*
 * The list of channels: the copy of the last visit shows at once, the fresh list takes its place, and a failed
 * request falls back to the copy.
 */

type ListAction = ThunkAction<Promise<void>, ChannelsState, undefined, ChannelsAction>;

const cacheKey = (roleTag: string) => CacheTag.CHANNEL_LIST + roleTag;

export function receiveChannels(
  channelsLoadState: LoadStateValue,
  channels: readonly Channel[] | null,
): ChannelsAction {
  DebugLog.log('receiveChannels -->', channels?.length);
  return { type: ActionTypes.RECEIVE_CHANNELS, channelsLoadState, channels };
}

export const channelsByLocal = (channels: readonly Channel[]) =>
  receiveChannels(LoadState.LOAD_SUCCESS, channels);

/** Shows the copy, or that the list loads. */
export function channelsCache({ roleTag }: ChannelsRequest): ListAction {
  return async (dispatch, getState) => {
    const before = getState();
    const cached = await readCached(roleTag);
    // Storage can be slower than the service.
    if (getState() !== before) return;
    if (cached) dispatch(channelsByLocal(cached));
    else dispatch({ type: ActionTypes.FETCH_CHANNELS, channelsLoadState: LoadState.LOADING });
  };
}

export function channels(request: ChannelsRequest): ListAction {
  return async (dispatch, getState) => {
    const asked = nextRequest();
    try {
      await dispatch(take(await requestChannels(request), asked, request));
    } catch (error) {
      DebugLog.log('error --> channels', String(error));
      const cached = await readCached(request.roleTag);
      // A newer request may have brought the list meanwhile.
      if ((getState().request ?? 0) > asked) return;
      dispatch(cached ? channelsByLocal(cached) : receiveChannels(LoadState.LOAD_FAIL, null));
    }
  };
}

/** Brings the list up to date behind the user's back: it neither shows that it loads nor that it failed. */
export function refreshChannels(request: ChannelsRequest): ListAction {
  return async (dispatch) => {
    const asked = nextRequest();
    try {
      await dispatch(take(await requestChannels(request), asked, request));
    } catch (error) {
      DebugLog.log('error --> refreshChannels', String(error));
    }
  };
}

/** Asks for the list of another user. The one of the user before shows until then; what he has asked for is dropped. */
export function channelsAnew(request: ChannelsRequest): ListAction {
  return async (dispatch, getState) => {
    const { channels: shown, channelsLoadState } = getState();
    dispatch({
      type: ActionTypes.FETCH_CHANNELS,
      channelsLoadState: shown ? channelsLoadState : LoadState.LOADING,
      request: nextRequest(),
    });
    await dispatch(shown ? refreshChannels(request) : channels(request));
  };
}

/** Shows a fresh list and keeps a copy, unless a newer request was answered first: that may be another user's. */
function take(fresh: readonly Channel[], asked: number, { roleTag }: ChannelsRequest): ListAction {
  return async (dispatch, getState) => {
    dispatch({ ...channelsByLocal(fresh), request: asked });
    if (getState().request === asked) await keepCopy(cacheKey(roleTag), fresh);
  };
}

async function readCached(roleTag: string): Promise<readonly Channel[] | undefined> {
  return readChannels(await readCopy(cacheKey(roleTag)));
}
