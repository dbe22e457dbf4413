import { DebugLog } from '#/common/utils/DebugLog';
import { addPathParams } from '#/common/utils/requestPath';
import { Toast } from '#/common/views/widget/Toast';
import { ask } from '../api';
import { ActionTypes } from '../constants/ActionTypes';
import { findHonorCategory, scopeOfClass } from '../honor/honorCategory';
import type { FetchMode } from '../list/ListState';
import { NEWS_TYPES, readNewsPage } from '../list/newsPage';
import type { NewsItem } from '../records';
import { texts } from '../texts';
import type { NewsThunk } from './configureStore';
import { entryOf } from './entryOf';
import { HONOR_PAGE_SIZE, type HonorListAction } from './honorList';

/** Loads a page of a class' honours, and tells whether it came. The next page has those older than all held. */
export function fetchHonorList(
  honorScopeID: string,
  mode: keyof typeof FetchMode,
  bizContextId?: string,
): NewsThunk<Promise<boolean>> {
  return async (dispatch, getState) => {
    const held = entryOf(getState().honorList.articles, honorScopeID)?.items ?? [];
    const request = { honorScopeID, mode };
    dispatch({ type: ActionTypes.HONOR_FETCH_ACTION, request });
    try {
      const category = await findHonorCategory(honorScopeID, bizContextId);
      const place = mode === 'LOADINGMORE' ? { mints: oldestOf(held) } : { maxts: 0 };
      const page = category
        ? { ...(await fetchPage(honorScopeID, { ...place, category }, bizContextId)), hasCategory: true }
        : { items: [], records: 0, hasCategory: false };
      dispatch({ type: ActionTypes.HONOR_RECEIVE_ACTION, request, page });
      return true;
    } catch (error) {
      DebugLog.log('fetchHonorList error %o', error);
      dispatch({ type: ActionTypes.HONOR_RECEIVE_ACTION, request });
      return false;
    }
  };
}

const oldestOf = (honors: readonly NewsItem[]) =>
  Math.min(...honors.map(({ publish_time = Infinity }) => publish_time));

async function fetchPage(
  honorScopeID: string,
  place: Readonly<Record<string, string | number | undefined>>,
  bizContextId?: string,
) {
  const query = { ...place, size: HONOR_PAGE_SIZE, type: NEWS_TYPES };
  const question = { path: 'news', query, scope: scopeOfClass(honorScopeID), bizContextId };
  return readNewsPage(await ask('news_url', question));
}

/** Deletes an honour and loads those of its class anew. */
export function deleteHonor(
  honorScopeID: string,
  honorId: string,
  bizContextId?: string,
): NewsThunk<Promise<void>> {
  return async (dispatch) => {
    const path = addPathParams('news/{honorId}', '{honorId}', honorId);
    await ask('news_url', { method: 'DELETE', path, bizContextId });
    Toast.show(texts.honorList.deleteSucceed);
    dispatch({ type: ActionTypes.HONOR_DEELETE_SUCCEED_ACTION, honorId });
    void dispatch(fetchHonorList(honorScopeID, 'REFRESHING', bizContextId));
  };
}

export function showDeleteHonorOpt(): HonorListAction {
  return { type: ActionTypes.HONOR_SHOW_DELETE_BTN };
}

export function showShareHonorOpt(): HonorListAction {
  return { type: ActionTypes.HONOR_SHOW_SHARE_BTN };
}
