import { answerOf, asText, listOf, recordOf } from '#/host/json';
import { ask } from '../api';
import type { Scope } from '../records';

/* The category of the news service that holds the honours of a class. */

export const SCOPE_TYPE = 11;

/** Whose news the honours of a class are. */
export const scopeOfClass = (honorScopeID: string): Scope => ({
  scopeId: honorScopeID,
  scopeType: String(SCOPE_TYPE),
});

const readCategory = recordOf({ id: asText }, 'id');
const readCategories = answerOf(recordOf({ items: listOf(readCategory) }, 'items'), { items: [] });
const readNewCategory = answerOf(readCategory, undefined);

/** A class has none before its first honour. */
export async function findHonorCategory(
  honorScopeID: string,
  bizContextId?: string,
): Promise<string | undefined> {
  const question = { path: 'categories', query: { size: 100 }, scope: scopeOfClass(honorScopeID) };
  return readCategories(await ask('news_url', { ...question, bizContextId })).items[0]?.id;
}

export async function createHonorCategory(scope_id: string, bizContextId?: string): Promise<string> {
  const body = { name: `${scope_id}班级荣誉`, scope_type: SCOPE_TYPE, scope_id };
  const answer = await ask('news_url', { method: 'POST', path: 'categories', body, bizContextId });
  const category = readNewCategory(answer);
  if (!category) throw new Error('The new category has no id');
  return category.id;
}
