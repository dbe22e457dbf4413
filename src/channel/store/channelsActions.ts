import type { ThunkAction } from 'redux-thunk';
import { DebugLog } from '#/common/utils/DebugLog';
import { addPathParams } from '#/common/utils/requestPath';
import { readStored, keep } from '#/common/utils/storage';
import { globalServiceConfig } from '#/host/configManager';
import { answerOf, asNumber, asText, isRecord } from '#/host/json';
import { getLanguageType } from '#/host/kitestack';
import type { Id } from '#/common/utils/isSameId';
import type { TagNode } from '#/tag/records';
import { readChannels, type Channel } from '../records';
import { Api } from '../request/Api';
import { buildRequestHeaders, sendChannelRequest } from '../request/sendChannelRequest';
import { ActionTypes } from './ActionTypes';
import { CacheTag } from './cache';
import type { ChannelsAction, ChannelsState } from './channels';
import { LoadState, type LoadStateValue } from './LoadState';
import { nextRequest } from './PageAction';
import { readTagNode } from './readTagNode';

/*
 * The list of channels: the copy of the last visit shows at once, the fresh list takes its place, and a failed
 * request falls back to the copy.
 */

type Host = string | null | undefined;
type ListAction = ThunkAction<Promise<void>, ChannelsState, undefined, ChannelsAction>;
type ListRequest = [host: Host, appKey: string, bizType: string, onlyEnabled?: boolean, roleTag?: string];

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

export function channelsCache(...[, , , , roleTag = '']: ListRequest): ListAction {
  return async (dispatch, getState) => {
    const cached = await readCached(roleTag);
    // Storage can be slower than the service.
    if (cached && !getState().channels) dispatch(channelsByLocal(cached));
  };
}

export function channels(...request: ListRequest): ListAction {
  const [, , , , roleTag = ''] = request;
  return async (dispatch, getState) => {
    const asked = nextRequest();
    let answered = false;
    void readCached(roleTag).then((cached) => {
      if (cached || answered) return;
      dispatch({ type: ActionTypes.FETCH_CHANNELS, channelsLoadState: LoadState.LOADING });
    });
    try {
      const fresh = await requestChannels(...request);
      answered = true;
      await dispatch(take(fresh, asked, roleTag));
    } catch (error) {
      DebugLog.log('error --> channels', String(error));
      const cached = await readCached(roleTag);
      answered = true;
      // A newer request may have brought the list meanwhile.
      if ((getState().request ?? 0) > asked) return;
      dispatch(cached ? channelsByLocal(cached) : receiveChannels(LoadState.LOAD_FAIL, null));
    }
  };
}

/** Brings the list up to date behind the user's back: it neither shows that it loads nor that it failed. */
export function refreshChannels(...request: ListRequest): ListAction {
  const [, , , , roleTag = ''] = request;
  return async (dispatch) => {
    const asked = nextRequest();
    try {
      await dispatch(take(await requestChannels(...request), asked, roleTag));
    } catch (error) {
      DebugLog.log('error --> refreshChannels', String(error));
    }
  };
}

/** Shows a fresh list and keeps a copy, unless a newer request was answered first: that may be another user's. */
function take(fresh: readonly Channel[], asked: number, roleTag: string): ListAction {
  return async (dispatch, getState) => {
    dispatch({ ...channelsByLocal(fresh), request: asked });
    if (getState().request === asked) await keep(cacheKey(roleTag), fresh);
  };
}

async function requestChannels(
  ...[host, appKey, bizType, onlyEnabled = true, roleTag = '']: ListRequest
): Promise<readonly Channel[]> {
  const language = await getLanguageType();
  // The role tag stands in the page address escaped already.
  const query = [
    roleTag && `role_tag=${roleTag}`,
    language && `language=${language === 'en' ? 'en-US' : language}`,
  ].filter(Boolean);
  const path = query.length > 0 ? `${Api.GET_CHANNELS}?${query.join('&')}` : Api.GET_CHANNELS;
  const filter = onlyEnabled ? filterEnabledChannels : filterMobileChannels;
  return sendChannelRequest('GET', host, path, undefined, buildRequestHeaders(appKey, bizType), filter);
}

async function readCached(roleTag: string): Promise<readonly Channel[] | undefined> {
  return readChannels(await readStored(cacheKey(roleTag)));
}

const readAnswer = answerOf(readChannels, []);

export const filterMobileChannels = (reply: unknown) =>
  readAnswer(reply).filter(({ mobile_enabled }) => mobile_enabled);

export const filterEnabledChannels = (reply: unknown) =>
  filterMobileChannels(reply).filter(({ status }) => status === 1);

export interface UserLimit {
  is_allow?: boolean;
  error_msg?: string;
  /** How long the verdict holds. */
  expire_seconds?: number;
}

/** Asks whether the service lets the user open a component now, or is too busy. */
export async function getelimit(componentId: string): Promise<UserLimit> {
  const body = JSON.stringify({ entrance: componentId, type: 1 });
  const reply = await sendChannelRequest('POST', globalServiceConfig().limit_host, Api.GET_USER_LIMITS, body);
  if (!isRecord(reply)) return {};
  return {
    is_allow: Boolean(reply.is_allow),
    error_msg: asText(reply.error_msg),
    expire_seconds: asNumber(reply.expire_seconds),
  };
}

/** Loads the next level of a tag tree: the tag with its children, or an empty record. */
export async function geteTagChildren(tagId: Id): Promise<Partial<TagNode>> {
  const path = addPathParams(Api.GET_CHANNEL_CONTENT_CATALOGS_CHILDREN, '{tag_id}', tagId);
  return readTagNode(await sendChannelRequest('GET', globalServiceConfig().econtent_host, path)) ?? {};
}
