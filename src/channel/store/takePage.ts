import type { LoadedPages, Page } from '../records';

/**
 * Puts the next page of a list behind those that are there, or its first one in their place. A further page may
 * leave out how many items there are in all; one without items is the end, whatever was said before.
 */
export function takePage<Item>(
  held: LoadedPages<Item> | undefined,
  page: Page<Item>,
  isFirstPage: boolean,
): LoadedPages<Item> {
  if (!held || isFirstPage) return { ...page, pageNo: 0 };
  const items = held.items.concat(page.items);
  const total = page.items.length > 0 ? (page.total ?? held.total) : items.length;
  return { items, total, pageNo: held.pageNo + 1 };
}
