import { getCategoryTitle } from '../categoryTitles';
import type { NewsCategory, NewsItem } from '../records';
import { sendUsage } from '../sendUsage';
import { formatDate } from '../timeTexts';

/** Reports what the user does with one news. */
export function sendNewsUsage(
  event: string,
  news: Partial<NewsItem>,
  sectionList: readonly NewsCategory[],
): void {
  sendUsage(event, {
    newsType: getCategoryTitle(sectionList, news),
    newsTitle: news.title,
    newsPublishTime: formatDate(news.publish_time),
  });
}
