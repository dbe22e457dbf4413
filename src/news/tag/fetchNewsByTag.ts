import { ask, getScopeIdAndType } from '../api';
import { PAGE_SIZE } from '../list/ListState';
import { NEWS_TYPES, readNewsPage } from '../list/newsPage';
import type { NewsItem, Scope } from '../records';

/** A page of the news that carry a tag; the first one is 1. */
export async function fetchNewsByTag(
  tagId: string | undefined,
  page: number,
  scope: Scope,
  bizContextId?: string,
): Promise<readonly NewsItem[]> {
  const { scopeId: scope_id, scopeType: scope_type } = await getScopeIdAndType(scope);
  const query = { tag: tagId, page, size: PAGE_SIZE, type: NEWS_TYPES, scope_id, scope_type };
  return readNewsPage(await ask('news_url', { path: 'news', query, bizContextId })).items;
}
