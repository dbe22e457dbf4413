import { asFlag, asNumber, asText, isRecord, listOf, recordOf } from '#/host/json';

/* What the news service tells. */

/** Whose news are shown. */
export interface Scope {
  scopeId?: string;
  scopeType?: string;
}

export const readCommentSwitch = (value: unknown) =>
  isRecord(value) ? asFlag(value.comment_switch) : undefined;

export const readNewsItem = recordOf(
  {
    id: asText,
    title: asText,
    /** The id of a stored picture; its address, once the page of news is complete. */
    thumbnail: asText,
    publish_time: asNumber,
    /** How often it was read. */
    hits: asNumber,
    /** Which form its row has: 0, 1 or 2. A number that is written as text does not count. */
    layout: (value: unknown) => (typeof value === 'number' ? value : undefined),
    topic_flag: asNumber,
    topics: listOf(asText),
    categories: listOf(asText),
    /** The picture by which it shows in a carousel. */
    carousel: asText,
    scope_id: asText,
    /** Whether it can be commented. The interaction service tells. */
    commentSwitch: asFlag,
  },
  'id',
);
export const readNewsItems = listOf(readNewsItem);

export type NewsItem = NonNullable<ReturnType<typeof readNewsItem>>;

export const readNewsTopic = recordOf({
  name: asText,
  /** The id of a stored picture, and its address once the topic is complete. */
  cover_img: asText,
  summary: asText,
});

export type NewsTopic = NonNullable<ReturnType<typeof readNewsTopic>>;

/** Some entries of a list stand for a topic with news of its own. */
export function isTopic({ topic_flag = -1 }: NewsItem): boolean {
  return topic_flag !== -1;
}

export const readNewsCategory = recordOf(
  {
    id: asText,
    name: asText,
    /** A category with an address shows that web page in place of news. */
    url: asText,
    cover_img: asText,
    /** "0" for a category of the top level. */
    parent_category_id: asText,
    /** The one that its classification shows now. The home sees to it. */
    isSelected: asFlag,
    /** It has no place in the menu of its tab. */
    isNeedToRemoveWhenExpand: asFlag,
  },
  'id',
);

/** A section of the news home. */
export type NewsCategory = NonNullable<ReturnType<typeof readNewsCategory>>;

export const readNewsClassification = recordOf(
  { id: asText, title: asText, url: asText, categories: listOf(readNewsCategory) },
  'id',
);

export type NewsClassification = NonNullable<ReturnType<typeof readNewsClassification>>;
