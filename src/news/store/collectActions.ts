import { DebugLog } from '#/common/utils/DebugLog';
import { addPathParams } from '#/common/utils/requestPath';
import { answerOf, asFlag, recordOf } from '#/host/json';
import { isGuestMode } from '#/host/user';
import { ask } from '../api';
import { getLink, getLinkWeb, getSourceId } from '../collect/links';
import { ActionTypes } from '../constants/ActionTypes';
import { forUser, type NewsThunk } from './configureStore';

const pathOf = (newsId: string) => addPathParams('favorites/{source}', '{source}', getSourceId(newsId));

const readAnswer = answerOf(recordOf({ is_favorite: asFlag }), { is_favorite: false });

/** Finds out whether a news is a favourite of the user. */
export function getCollectionInfo(newsId: string): NewsThunk<Promise<void>> {
  return forUser(async (tell) => {
    const { COLLECT_INFO_FETCH_ACTION, COLLECT_INFO_RECEIVE_ACTION, COLLECT_INFO_FAIL_ACTION } = ActionTypes;
    tell({ type: COLLECT_INFO_FETCH_ACTION, newsId, change: { collectionState: 'FETCHING' } });
    try {
      const collectionState = await stateOf(newsId);
      tell({ type: COLLECT_INFO_RECEIVE_ACTION, newsId, change: { collectionState } });
    } catch (error) {
      DebugLog.log('getCollectionInfo error %o', error);
      tell({ type: COLLECT_INFO_FAIL_ACTION, newsId, change: { collectionState: 'UNKNOWN' } });
    }
  });
}

async function stateOf(newsId: string) {
  if (await isGuestMode()) return 'GUEST_COLLECT';
  const { is_favorite } = readAnswer(await ask('interaction_url', { path: pathOf(newsId) }));
  return is_favorite ? 'COLLECTED' : 'NO_COLLECT';
}

const ADDING = {
  method: 'POST',
  begin: ActionTypes.COLLECT_ADD_BEGIN_ACTION,
  end: ActionTypes.COLLECT_ADD_RESULT_ACTION,
  collectionState: 'COLLECTED',
} as const;

const REMOVING = {
  method: 'DELETE',
  begin: ActionTypes.COLLECT_DELETE_BEGIN_ACTION,
  end: ActionTypes.COLLECT_DELETE_RESULT_ACTION,
  collectionState: 'NO_COLLECT',
} as const;

/** Makes a news a favourite. */
export const doCollect = (newsId: string) => changeFavourite(newsId, ADDING);

export const cancelCollect = (newsId: string) => changeFavourite(newsId, REMOVING);

function changeFavourite(
  newsId: string,
  { method, begin, end, collectionState }: typeof ADDING | typeof REMOVING,
): NewsThunk<Promise<void>> {
  return forUser(async (tell) => {
    tell({ type: begin, newsId, change: { isHandling: true } });
    try {
      const body =
        method === 'POST' ? { link: getLink(newsId), link_web: await getLinkWeb(newsId) } : undefined;
      await ask('interaction_url', { method, path: pathOf(newsId), body });
      tell({ type: end, newsId, change: { collectionState, isHandling: false } });
    } catch (error) {
      tell({ type: end, newsId, change: { isHandling: false } });
      throw error;
    }
  });
}
