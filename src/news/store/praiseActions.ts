import { DebugLog } from '#/common/utils/DebugLog';
import { addPathParams } from '#/common/utils/requestPath';
import { answerOf, asText, listOf, recordOf } from '#/host/json';
import { ask } from '../api';
import { ActionTypes } from '../constants/ActionTypes';
import { forUser, type NewsThunk } from './configureStore';

const LIKERS = 'interactions/object_irt_list/PRAISE/NEWS/OBJECT/{newsId}';
/** More are never shown. */
const MOST = 99;

const readAnswer = answerOf(recordOf({ items: listOf(recordOf({ uid: asText }, 'uid')) }, 'items'), {
  items: [],
});

/** Finds out who likes a news. Where that fails, those known before stay. */
export function requestPraises(newsId: string, bizContextId?: string): NewsThunk<Promise<void>> {
  return forUser(async (tell) => {
    try {
      const path = addPathParams(LIKERS, '{newsId}', newsId);
      const query = { $count: true, size: MOST };
      const { items: data } = readAnswer(await ask('interaction_url', { path, query, bizContextId }));
      tell({ type: ActionTypes.PRAISE_RECEIVE_ACTION, newsId, data });
    } catch (error) {
      DebugLog.log('requestPraises error %o', error);
    }
  });
}
