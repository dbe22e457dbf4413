import compact from 'lodash/compact';
import { answerOf, asNumber, recordOf } from '#/host/json';
import { readNewsItem, type NewsItem } from '../records';
import { PAGE_SIZE } from './ListState';

/* Pages of news, as the news service answers them. */

/** The kinds of news that the app can show; every request for news names them. */
export const NEWS_TYPES = 'H5News,ImageTextNews,ImageNews';

/** Asks for the page that follows some news, and for the newest one where there are none. */
export function pageAfter(held: readonly NewsItem[]) {
  const last = held.at(-1);
  return { ...(last ? { mints: last.publish_time } : { maxts: 0 }), size: PAGE_SIZE, type: NEWS_TYPES };
}

/** Below every time where there are no news. */
export const newestTime = (news: readonly NewsItem[]) =>
  Math.max(-1, ...news.map(({ publish_time = 0 }) => publish_time));

/** What holds for all news of a list. */
export const readListConfig = recordOf({
  /** More readers than these make a news hot. */
  hthh: asNumber,
  /** 0 stands for no suggestions. */
  recommend: asNumber,
  recommend_count: asNumber,
  /** How long a picture of the carousel shows, in seconds. */
  carousel_interval: asNumber,
});

export type ListConfig = NonNullable<ReturnType<typeof readListConfig>>;

/** How many more news a news suggests. */
export function suggestCountOf({ recommend, recommend_count = 0 }: ListConfig = {}): number {
  return recommend === 0 ? 0 : recommend_count;
}

const readPage = answerOf(
  recordOf(
    {
      items: (list: unknown) => (Array.isArray(list) ? list.map(readNewsItem) : undefined),
      config: readListConfig,
    },
    'items',
  ),
  { items: [], config: undefined },
);

/** Leaves out what cannot be read; `records` counts that, too. */
export function readNewsPage(answer: unknown) {
  const { items, config } = readPage(answer);
  return { items: compact(items), records: items.length, config };
}
