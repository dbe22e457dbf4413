import type { NewsItem } from '../records';
import type { ListState } from './ListState';

/** The list when one of its news was read once more. */
export function countRead<Of extends ListState<NewsItem>>(list: Of, newsId: string): Of {
  const items = list.items.map((news) =>
    news.id === newsId ? { ...news, hits: (news.hits ?? 0) + 1 } : news,
  );
  return { ...list, items };
}
