import uniqBy from 'lodash/uniqBy';

/** A list that loads page by page, as far as it is there. */
export interface Pages<Item> {
  items: readonly Item[];
  /** How many of the service's records it has taken: there the next page begins. */
  taken: number;
  isLast: boolean;
}

export interface NextPage<Item> {
  items: readonly Item[];
  /** What tells an item from others. One without it, or with an empty one, is like no other. */
  keyOf: (item: Item) => unknown;
  /** How many records the page had, where not all of them can be shown. */
  records?: number;
  /** How many there are in all. Without it a page that is not full is the last. */
  total?: number;
  /** How many records make a full page. */
  size?: number;
}

/**
 * Puts the next page behind a list, or begins it anew. What somebody has added meanwhile makes the end of one page
 * come again with the next: it is shown once. A page without records is the end, whatever was said before.
 */
export function withPage<Item>(
  before: Partial<Pages<Item>> | undefined,
  { items, keyOf, records = items.length, total, size = 1 }: NextPage<Item>,
): Pages<Item> {
  const taken = (before?.taken ?? 0) + records;
  return {
    items: uniqBy([...(before?.items ?? []), ...items], (item) => keyOf(item) || item),
    taken,
    isLast: records === 0 || (total === undefined ? records < size : taken >= total),
  };
}
