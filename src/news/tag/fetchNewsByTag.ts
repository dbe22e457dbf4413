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
  // Asked for none, the service would give all news.
  if (!tagId) return [];
  const query = { tag: tagId, page, size: PAGE_SIZE, type: NEWS_TYPES };
  const question = { path: 'news', query, scope: await getScopeIdAndType(scope), bizContextId };
  return readNewsPage(await ask('news_url', question)).items;
}
