import { readResource } from '#/learningcard/records';
import { preparedAddress } from '#/learningcard/resourceAddress';

/** Adds to each item the page that a tap on it opens. */
export function withAddresses<Item extends { catMobileUrl?: string }>(
  items: readonly Item[],
): readonly Item[] {
  return items.map((item) => ({ ...item, catMobileUrl: preparedAddress(readResource(item)) }));
}
