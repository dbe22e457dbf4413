import differenceBy from 'lodash/differenceBy';
import { addPathParams } from '#/common/utils/requestPath';
import { answerOf, asNumber, recordOf } from '#/host/json';
import { handleGuestMode } from '#/host/user';
import { ask } from '../api';
import { getCommentInfos, type CommentInfo } from '../comment/CommentInfo';
import { ActionTypes } from '../constants/ActionTypes';
import { canLoad, NEW_LIST } from '../list/ListState';
import type { CommentAction } from './comment';
import { sameUser, type NewsThunk } from './configureStore';
import { requestCount } from './countActions';
import { entryOf } from './entryOf';

const PAGE_SIZE = 15;

const readPage = answerOf(recordOf({ items: getCommentInfos, count: asNumber }, 'items'), {
  items: [],
  count: 0,
});

/**
 * Loads a page of a news' comments: the next one, or the first anew. While one is on its way, no other is asked for,
 * and it gives nothing. Nor does one that comes after a change of user.
 */
export function requestComments(
  newsId: string,
  refresh = true,
  first = false,
  bizContextId?: string,
): NewsThunk<Promise<readonly CommentInfo[] | undefined>> {
  return async (dispatch, getState) => {
    dispatch({ type: ActionTypes.COMMENT_ACCESS_ACTION, newsId });
    const list = getState().comment.byIds[newsId] ?? NEW_LIST;
    const mode = first ? 'FIRSTLOADING' : refresh ? 'REFRESHING' : 'LOADINGMORE';
    if (!canLoad(list, mode)) return undefined;
    const isSameUser = sameUser({ getState });
    dispatch({ type: ActionTypes.COMMENT_FETCH_ACTION, newsId, mode });
    try {
      const path = addPathParams('comments/list/toobj/NEWS/{newsId}', '{newsId}', newsId);
      const max_cmt_id = mode === 'LOADINGMORE' ? list.items.at(-1)?.cmtId : undefined;
      const query = { $count: true, $limit: PAGE_SIZE, max_cmt_id };
      const { items, count = 0 } = readPage(await ask('interaction_url', { path, query, bizContextId }));
      if (!isSameUser()) return undefined;
      // A slow answer may not know yet what the user has sent and deleted meanwhile.
      const now = getState().comment.byIds[newsId]?.items ?? [];
      const sent = mode === 'LOADINGMORE' ? [] : differenceBy(now, list.items, items, 'id');
      const deleted = differenceBy(list.items, now, 'id');
      const current = [...sent, ...differenceBy(items, deleted, 'id')];
      const page = { items: current, totalCount: count + current.length - items.length };
      dispatch({ type: ActionTypes.COMMENT_RECEIVE_ACTION, newsId, mode, page });
      return items;
    } catch (error) {
      if (!isSameUser()) return undefined;
      dispatch({ type: ActionTypes.COMMENT_RECEIVE_ACTION, newsId, mode });
      throw error;
    }
  };
}

/** Loads the first page where the store holds no comment of the news. */
export function requestCommentsIfNeed(newsId: string, bizContextId?: string): NewsThunk<Promise<unknown>> {
  return async (dispatch, getState) => {
    if (entryOf(getState().comment.byIds, newsId)?.items.length) return undefined;
    return dispatch(requestComments(newsId, true, false, bizContextId));
  };
}

const readSent = answerOf((answer) => getCommentInfos([answer]), []);

/** `parentObjectId` is the first category of the news. */
export function sendComment(
  newsId: string,
  text: string,
  bizContextId: string | undefined,
  parentObjectId: string,
): NewsThunk<Promise<void>> {
  return async (dispatch) => {
    const body = { biz_type: 'NEWS', object_id: newsId, parent_object_id: parentObjectId, content: text };
    const comments = readSent(
      await ask('interaction_url', { method: 'POST', path: 'comments', body, bizContextId }),
    );
    dispatch({ type: ActionTypes.COMMENT_ADD_NEW_ACTION, newsId, comments });
    void dispatch(requestCount(newsId, bizContextId));
  };
}

export function deleteComment(
  commentId: string,
  newsId: string,
  bizContextId?: string,
): NewsThunk<Promise<void>> {
  return async (dispatch) => {
    const path = addPathParams('comments/{commentId}', '{commentId}', commentId);
    await ask('interaction_url', { method: 'DELETE', path, bizContextId });
    dispatch({ type: ActionTypes.COMMENT_DELETE_SUCCEED_ACTION, newsId, commentId });
    void dispatch(requestCount(newsId, bizContextId));
  };
}

/** Tells whether the report was sent; that of a guest is not. */
export function reportComment(
  commentId: string,
  type: number,
  desc: string,
  bizContextId?: string,
): NewsThunk<Promise<boolean>> {
  return async () => {
    if (await handleGuestMode()) return false;
    const body = { biz_type: 'NEWS', cmt_id: commentId, type, desc };
    await ask('interaction_url', { method: 'POST', path: 'reports', body, bizContextId });
    return true;
  };
}

/** While a page shows them, all comments of a news are kept that it has loaded. */
export function mountComment(newsId: string): CommentAction {
  return { type: ActionTypes.COMMENT_MOUNT_ACTION, newsId };
}

export function unMountComment(newsId: string): CommentAction {
  return { type: ActionTypes.COMMENT_UNMOUNT_ACTION, newsId };
}
