import { DebugLog } from '#/common/utils/DebugLog';
import { addPathParams } from '#/common/utils/requestPath';
import { answerOf, asFlag, asNumber, asText, listOf, recordOf } from '#/host/json';
import { handleGuestMode } from '#/host/user';
import { ask } from '../api';
import { ActionTypes } from '../constants/ActionTypes';
import { forUser, type NewsThunk } from './configureStore';
import type { CountAction, CountState } from './count';

const readCounters = recordOf(
  { object_id: asText, comment: asNumber, praise: asNumber, praised: asFlag },
  'object_id',
);
const readAnswer = answerOf(recordOf({ items: listOf(readCounters) }, 'items'), { items: [] });

type Counters = NonNullable<ReturnType<typeof readCounters>>;

function received(items: readonly Counters[]): CountAction {
  const entries = items.map(({ object_id, praised, ...data }) => [
    object_id,
    { data, ...(praised !== undefined && { praiseInfo: { isPraised: praised } }) },
  ]);
  return { type: ActionTypes.COUNT_RECEIVE_ACTION, payload: Object.fromEntries(entries) as CountState };
}

/** Brings the counts of some news up to date. Nobody waits for it: rows take the figures when they come. */
export function batchRequestCount(
  newsIds: readonly string[],
  bizContextId?: string,
  $select = 'comment,praise',
): NewsThunk<Promise<void>> {
  return forUser(async (tell) => {
    try {
      const { items } = readAnswer(
        await ask('interaction_url', {
          method: 'POST',
          path: 'counters/object/NEWS/OBJECT',
          query: { $select },
          body: { object_ids: newsIds },
          bizContextId,
        }),
      );
      tell(received(items));
    } catch (error) {
      DebugLog.log('batchRequestCount error %o', error);
    }
  });
}

/** Brings the counts of a news up to date, and whether the user likes it. */
export const requestCount = (newsId: string, bizContextId?: string) =>
  batchRequestCount([newsId], bizContextId, 'comment,praise,praised');

/** Has the user like a news. Tells whether that counts: a guest has to log in first. */
export const praise = (newsId: string, bizContextId?: string) => changeLike('POST', newsId, bizContextId);

export const cancelPraise = (newsId: string, bizContextId?: string) =>
  changeLike('DELETE', newsId, bizContextId);

function changeLike(
  method: 'POST' | 'DELETE',
  newsId: string,
  bizContextId?: string,
): NewsThunk<Promise<boolean>> {
  return forUser(async (tell) => {
    if (await handleGuestMode()) return false;
    const path = addPathParams('interactions/PRAISE/NEWS/OBJECT/{newsId}', '{newsId}', newsId);
    const counters = readCounters(await ask('interaction_url', { method, path, bizContextId }));
    if (counters) tell(received([counters]));
    return true;
  });
}
