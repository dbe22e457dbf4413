import uniqBy from 'lodash/uniqBy';
import type { IMGSMessage } from './messages';

/** So many records make a full page; only the last one has fewer. */
export const PAGE_SIZE = 10;

export interface Page {
  messages: readonly IMGSMessage[];
  /** Records that are not shown. They count where the next page begins. */
  skipped: number;
}

export interface Pins extends Page {
  hasMore: boolean;
}

export const NO_PINS: Pins = { messages: [], skipped: 0, hasMore: false };

/** How many records the list has taken: there the next page begins. */
export const offsetOf = ({ messages, skipped }: Page) => messages.length + skipped;

/**
 * The list with the page that was asked for at an offset; at 0 it begins anew. A page that no longer follows, because
 * the list has become shorter meanwhile, is left out. A message that was pinned meanwhile makes the last one come
 * again: it is shown once.
 */
export function withPage(pins: Pins, offset: number, page: Page): Pins {
  const before = offset === 0 ? NO_PINS : pins;
  if (offsetOf(before) !== offset) return pins;
  const size = offsetOf(page);
  const messages = uniqBy([...before.messages, ...page.messages], 'conv_msg_id');
  return { messages, skipped: offset + size - messages.length, hasMore: size >= PAGE_SIZE };
}

export const without = (pins: Pins, ids: readonly string[]): Pins => ({
  ...pins,
  messages: pins.messages.filter(({ conv_msg_id }) => !ids.includes(conv_msg_id)),
});
