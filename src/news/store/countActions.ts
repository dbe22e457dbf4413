import { DebugLog } from '#/common/utils/DebugLog';
import { answerOf, asNumber, asText, listOf, recordOf } from '#/host/json';
import { ask } from '../api';
import { ActionTypes } from '../constants/ActionTypes';
import type { NewsThunk } from './configureStore';

const readCounts = answerOf(
  recordOf(
    { items: listOf(recordOf({ object_id: asText, comment: asNumber, praise: asNumber }, 'object_id')) },
    'items',
  ),
  { items: [] },
);

/** Brings the counts of some news up to date. Nobody waits for it: rows take the figures when they come. */
export function batchRequestCount(
  newsIds: readonly string[],
  bizContextId?: string,
): NewsThunk<Promise<void>> {
  return async (dispatch) => {
    try {
      const { items } = readCounts(
        await ask('interaction_url', {
          method: 'POST',
          path: 'counters/object/NEWS/OBJECT',
          query: { $select: 'comment,praise' },
          body: { object_ids: newsIds },
          bizContextId,
        }),
      );
      const payload = Object.fromEntries(items.map(({ object_id, ...counts }) => [object_id, counts]));
      dispatch({ type: ActionTypes.COUNT_RECEIVE_ACTION, payload });
    } catch (error) {
      DebugLog.log('batchRequestCount error %o', error);
    }
  };
}
