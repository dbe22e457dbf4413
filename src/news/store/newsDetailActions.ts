import { addPathParams } from '#/common/utils/requestPath';
import { readStored, keep } from '#/common/utils/storage';
import { isRecord } from '#/host/json';
import { ask } from '../api';
import { ActionTypes } from '../constants/ActionTypes';
import { parseNewsDetail, readNewsRecord, type NewsDetailData } from '../detail/newsDetailData';
import { CommonError } from '../list/CommonError';
import type { NewsThunk } from './configureStore';

/** A page still slides in when its news comes, and would stutter if it drew it then. In ms. */
const DELIVERY_TIME = 300;

/**
 * Loads a news, unless the store holds it or already loads it. Where the service does not give it, the copy serves that
 * the phone has kept. Tells whether the service has yet to learn that the news was read.
 */
export function requestNewsDetail(newsId: string, bizContextId?: string): NewsThunk<Promise<boolean>> {
  return async (dispatch, getState) => {
    const held = getState().newsDetail.byIds[newsId];
    if (held?.mode === 'LOADING') return false;
    if (held?.data && !isEmpty(held.data)) return true;

    dispatch({ type: ActionTypes.NEWS_DETAIL_FETCH_ACTION, newsId });
    try {
      const { record, fromCache } = await fetchOrRecall(newsId, bizContextId);
      const { scope_id: scopeId, scope_type: scopeType } = record;
      const payload = { data: await parseNewsDetail(record), scope: { scopeId, scopeType } };
      setTimeout(
        () => dispatch({ type: ActionTypes.NEWS_DETAIL_RECEIVE_ACTION, newsId, payload }),
        DELIVERY_TIME,
      );
      return fromCache;
    } catch {
      dispatch({ type: ActionTypes.NEWS_DETAIL_RECEIVE_ACTION, newsId });
      throw new CommonError('网络异常', 'NO_NETWORK');
    }
  };
}

/** A photo set without photos may have got some in the meantime. */
const isEmpty = (data: NewsDetailData) => data.newsType === '2' && data.photoInfos.length === 0;

/** Asks for a news. The service takes each question for a reader. */
export function raiseRequestCount(newsId: string, bizContextId?: string): Promise<unknown> {
  const path = addPathParams('news/{newsId}', '{newsId}', newsId);
  return ask('news_url', { path, bizContextId });
}

async function fetchOrRecall(newsId: string, bizContextId?: string) {
  const key = `news_detail_ret_${newsId}`;
  try {
    const data = await raiseRequestCount(newsId, bizContextId);
    const record = readNewsRecord(data);
    if (!record) throw new Error('The answer is no news');
    void keep(key, { data });
    return { record, fromCache: false };
  } catch (error) {
    const copy = await readStored(key);
    const record = isRecord(copy) ? readNewsRecord(copy.data) : undefined;
    if (!record) throw error;
    return { record, fromCache: true };
  }
}
