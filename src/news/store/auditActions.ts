import { answerOf, asNumber, recordOf } from '#/host/json';
import { isGuestMode } from '#/host/user';
import { ask } from '../api';
import { scopeOfAudits } from '../audit/auditMessages';
import { ActionTypes } from '../constants/ActionTypes';
import { forUser, type NewsThunk } from './configureStore';

/**
 * Counts the user's audit messages, and tells whether it could. A service that tells no number has none for them; a
 * failure counts as 0.
 */
export function getAuditInfo(bizContextId?: string): NewsThunk<Promise<boolean>> {
  return forUser(async (tell) => {
    tell({ type: ActionTypes.AUDIT_FETCH_ACTION, bizContextId });
    const count = await countMessages(bizContextId).catch(() => null);
    if (count === undefined) tell({ type: ActionTypes.AUDIT_DISABLE, bizContextId });
    else tell({ type: ActionTypes.AUDIT_RECEIVE_ACTION, bizContextId, count: count ?? 0 });
    return count !== null;
  });
}

const readMessages = answerOf(recordOf({ count: asNumber }), { count: undefined });

async function countMessages(bizContextId?: string): Promise<number | undefined> {
  if (await isGuestMode()) return 0;
  const question = { path: 'audits', query: { $count: true, size: 1, page: 1 }, bizContextId };
  return readMessages(await ask('news_url', { ...question, scope: await scopeOfAudits() })).count;
}
