import { addPathParams } from '#/common/utils/requestPath';
import { RequestError } from '#/common/utils/requestJson';
import { forget, keep, readStored } from '#/common/utils/storage';
import { isRecord } from '#/host/json';
import { ask } from '../api';
import { ActionTypes } from '../constants/ActionTypes';
import { parseNewsDetail, readNewsRecord, type NewsDetailData } from '../detail/newsDetailData';
import { CommonError } from '../list/CommonError';
import { forUser, type NewsThunk } from './configureStore';

/** A page still slides in when its news comes, and would stutter if it drew it then. In ms. */
const DELIVERY_TIME = 300;

/** The news is not for this reader, or for nobody any more: its copy may not show either. */
const REFUSALS: readonly unknown[] = [401, 403, 404, 410];

const isRefusal = (error: unknown) => error instanceof RequestError && REFUSALS.includes(error.code);

/**
 * Loads a news, unless the store holds it or already loads it. Where its service is out of order, the copy serves that
 * the phone has kept. Tells whether the service has yet to learn that the news was read.
 */
export function requestNewsDetail(newsId: string, bizContextId?: string): NewsThunk<Promise<boolean>> {
  return async (dispatch, getState) => {
    const held = getState().newsDetail.byIds[newsId];
    if (held?.mode === 'LOADING') return false;
    if (held?.data && !isEmpty(held.data)) return true;

    return dispatch(loadNews(newsId, bizContextId));
  };
}

/** A photo set without photos may have got some in the meantime. */
const isEmpty = (data: NewsDetailData) => data.newsType === '2' && data.photoInfos.length === 0;

function loadNews(newsId: string, bizContextId?: string): NewsThunk<Promise<boolean>> {
  return forUser(async (tell) => {
    tell({ type: ActionTypes.NEWS_DETAIL_FETCH_ACTION, newsId });
    try {
      const { record, fromCache } = await fetchOrRecall(newsId, bizContextId);
      const { scope_id: scopeId, scope_type: scopeType } = record;
      const payload = { data: await parseNewsDetail(record), scope: { scopeId, scopeType } };
      setTimeout(
        () => tell({ type: ActionTypes.NEWS_DETAIL_RECEIVE_ACTION, newsId, payload }),
        DELIVERY_TIME,
      );
      return fromCache;
    } catch {
      tell({ type: ActionTypes.NEWS_DETAIL_RECEIVE_ACTION, newsId });
      throw new CommonError('网络异常', 'NO_NETWORK');
    }
  });
}

/** Has the service count a reader of a news that shows already. It may have been taken back since. */
export function raiseRequestCount(newsId: string, bizContextId?: string): NewsThunk<Promise<void>> {
  return forUser(async (tell) => {
    try {
      await fetchNews(newsId, bizContextId);
    } catch (error) {
      if (isRefusal(error)) tell({ type: ActionTypes.NEWS_DETAIL_RECEIVE_ACTION, newsId });
    }
  });
}

const copyOf = (newsId: string) => `news_detail_ret_${newsId}`;

/** The service takes each question for a reader. */
async function fetchNews(newsId: string, bizContextId?: string): Promise<unknown> {
  try {
    return await ask('news_url', { path: addPathParams('news/{newsId}', '{newsId}', newsId), bizContextId });
  } catch (error) {
    if (isRefusal(error)) await forget(copyOf(newsId));
    throw error;
  }
}

async function fetchOrRecall(newsId: string, bizContextId?: string) {
  try {
    const data = await fetchNews(newsId, bizContextId);
    const record = readNewsRecord(data);
    if (!record) throw new Error('The answer is no news');
    void keep(copyOf(newsId), { data });
    return { record, fromCache: false };
  } catch (error) {
    const copy = await readStored(copyOf(newsId));
    const record = isRecord(copy) ? readNewsRecord(copy.data) : undefined;
    if (!record) throw error;
    return { record, fromCache: true };
  }
}
