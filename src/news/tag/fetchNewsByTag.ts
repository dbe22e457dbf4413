import { ask, getScopeIdAndType } from '../api';
import { PAGE_SIZE } from '../list/ListState';
import { NEWS_TYPES, readNewsPage } from '../list/newsPage';
import type { Scope } from '../records';
import type { NewsPage } from '../store/newsList';

/** A page of the news that carry a tag; the first one is 1. */
export async function fetchNewsByTag(
  tagId: string | undefined,
  page: number,
  scope: Scope,
  bizContextId?: string,
): Promise<NewsPage> {
  // Asked for none, the service would give all news.
  if (!tagId) return { items: [], records: 0 };
  const query = { tag: tagId, page, size: PAGE_SIZE, type: NEWS_TYPES };
  const question = { path: 'news', query, scope: await getScopeIdAndType(scope), bizContextId };
  const { items, records } = readNewsPage(await ask('news_url', question));
  return { items, records };
}
