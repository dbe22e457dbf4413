import { answerOf, asText, listOf, recordOf } from '#/host/json';
import { isGuestMode } from '#/host/user';
import { ask, getScopeIdAndType } from '../api';
import { toCommonError } from '../list/CommonError';
import type { NewsCategory, Scope } from '../records';
import { withoutAllNews } from '../store/sectionList';
import { texts } from '../texts';

/* Which categories of a home its user has chosen to see. */

/** So many are chosen for a user who has never chosen any. */
const FIRST_CHOICE = 10;

/** Choices belong to the scope that a page names, and to none where it names none. */
const scopeOfChoice = (scope: Scope) =>
  getScopeIdAndType(scope.scopeId || scope.scopeType ? scope : { scopeId: '0', scopeType: '0' });

const readAnswer = answerOf(recordOf({ items: listOf(recordOf({ target_ids: listOf(asText) })) }), {
  items: [],
});

/** The ids that the user has chosen. Without them, as for a guest or after a failure, a home shows all it has. */
export async function fetchSubscription(
  scope: Scope,
  bizContextId?: string,
): Promise<readonly string[] | undefined> {
  try {
    if (await isGuestMode()) return undefined;
    const question = { path: 'subscriptions/my', scope: await scopeOfChoice(scope), bizContextId };
    return readAnswer(await ask('news_url', question)).items?.[0]?.target_ids ?? [];
  } catch {
    return undefined;
  }
}

/** What a home goes by: the ids as they are while any of them is still there, else the first categories. */
export async function validSubscription(
  ids: readonly string[],
  categories: readonly NewsCategory[],
  scope: Scope,
  bizContextId?: string,
): Promise<readonly string[] | undefined> {
  const sections = withoutAllNews(categories);
  if (sections.some(({ id }) => ids.includes(id))) return ids;
  const top = sections.filter(({ id, parent_category_id }) => id && parent_category_id === '0');
  const first = top.slice(0, FIRST_CHOICE).map(({ id }) => id);
  try {
    if (first.length > 0) await addSubscriptionCategory(first, scope, bizContextId);
    return first;
  } catch {
    // Nothing to tell: it was not the user who has made this choice.
    return undefined;
  }
}

/** Has the service keep what the user has chosen. Rejects with what to tell the user. */
export async function addSubscriptionCategory(
  target_ids: readonly string[],
  scope: Scope,
  bizContextId?: string,
): Promise<void> {
  try {
    const { scopeId: scope_id, scopeType: scope_type } = await scopeOfChoice(scope);
    const body = { target_ids, target_type: 'CATEGORY', scope_id, scope_type };
    await ask('news_url', { method: 'POST', path: 'subscriptions', body, bizContextId });
  } catch (failure) {
    throw await toCommonError(failure, texts.newsSection.requestFail);
  }
}
