import { isTopic, type NewsItem } from '../records';

/**
 * What to read after a news: those that follow it in the list that it was opened from, as far as they are plain news of
 * the same category.
 */
export function suggestionsFor(
  newsId: string,
  allNews: readonly NewsItem[],
  count: number,
): readonly NewsItem[] {
  const position = Math.max(
    0,
    allNews.findIndex(({ id }) => id === newsId),
  );
  const category = allNews[position]?.categories?.[0];
  const candidates = allNews.filter((news) => !isTopic(news) && news.categories?.[0] === category);
  const own = candidates.findIndex(({ id }) => id === newsId);
  // A news that is no candidate itself has its place in the whole list.
  const first = (own < 0 ? position : own) + 1;
  return candidates.slice(first, first + count);
}
