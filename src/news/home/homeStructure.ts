import { addPathParams } from '#/common/utils/requestPath';
import { answerOf, listOf, recordOf } from '#/host/json';
import { userKnown } from '#/host/user';
import { ask } from '../api';
import { readNewsCategory, readNewsClassification, type NewsClassification, type Scope } from '../records';
import { readHomeConfig, type Structure } from '../store/sectionList';
import { texts } from '../texts';
import { fetchSubscription, validSubscription } from './subscription';

/* What a news home is made of, as the news service tells it. */

interface Question {
  scope: Required<Scope>;
  bizContextId?: string;
}

/* Where there is nothing, the service may leave the list out. */

const readClassifications = answerOf(recordOf({ items: listOf(readNewsClassification) }), { items: [] });
const readCategories = answerOf(recordOf({ items: listOf(readNewsCategory), config: readHomeConfig }), {
  items: [],
  config: undefined,
});
const readConfigs = answerOf(recordOf({ categories: readHomeConfig }), { categories: undefined });

/**
 * Classifications, where the home has any, else its categories. `pageScope` is as much as the page knows itself. A user
 * who has never chosen any gets a first choice, if the home still waits for it.
 */
export async function fetchHomeSections(
  question: Question,
  pageScope: Scope,
  isWanted: () => boolean,
): Promise<Structure> {
  const { bizContextId } = question;
  const subscription = fetchSubscription(pageScope, bizContextId);
  const answer = await ask('news_url', { ...question, path: 'classifications', query: { detail: true } });
  const { items = [] } = readClassifications(answer);
  if (items.length > 0) return { dataType: 'TYPE_CLASSIFICATION', payload: items.map(prependAllCategories) };

  const [structure, ids] = await Promise.all([fetchSubcategories('0', question), subscription]);
  if (!ids || !structure.config?.user_subscribe_flag) return structure;
  // The next user would sign a first choice, and the host may still be telling who that is.
  await userKnown();
  if (!isWanted()) return structure;
  const subscriptionList = await validSubscription(ids, structure.payload, pageScope, bizContextId);
  return { ...structure, subscriptionList };
}

/** The categories of one classification. Where none has its name, that may be the id of a category. */
export async function fetchClassificationSections(name: string, question: Question): Promise<Structure> {
  const query = { classification: name };
  const answer = await ask('news_url', { ...question, path: 'categories', query });
  const { items: payload = [], config } = readCategories(answer);
  if (payload.length === 0) return fetchSubcategories(name, question);
  return { dataType: 'TYPE_SECTIONLIST', payload, config };
}

/** All that lies below a category, and below "0" all categories there are. */
async function fetchSubcategories(id: string, question: Question) {
  const configPath = addPathParams('configs/{scope}', '{scope}', question.scope.scopeId);
  const path = addPathParams('categories/{id}/subcats', '{id}', id);
  const [configs, categories] = await Promise.all([
    ask('news_url', { ...question, path: configPath }),
    ask('news_url', { ...question, path }),
  ]);
  const { items: payload = [] } = readCategories(categories);
  return { dataType: 'TYPE_SECTIONLIST', payload, config: readConfigs(configs).categories } as const;
}

/** Puts a category before the others that stands for all of them: its id lists theirs. */
function prependAllCategories(classification: NewsClassification): NewsClassification {
  const { categories = [] } = classification;
  if (categories.length === 0) return classification;
  const id = categories.map((category) => `${category.id},`).join('');
  const all = { id, name: texts.newsList.allTitle, isSelected: true };
  const others = categories.map((category) => ({ ...category, isSelected: false }));
  return { ...classification, categories: [all, ...others] };
}
