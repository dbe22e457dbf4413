import { withPage, type Pages } from '#/common/utils/withPage';
import type { IMGSMessage } from './records';

/** So many records make a full page; only the last one has fewer. */
export const PAGE_SIZE = 10;

export interface Page {
  messages: readonly IMGSMessage[];
  /** How many records the service gave: not all of them can be shown. */
  records: number;
}

export type Pins = Pages<IMGSMessage>;

export const NO_PINS: Pins = { items: [], taken: 0, isLast: true };

/**
 * The list with the page that was asked for at an offset; at 0 it begins anew. A page that no longer follows, because
 * the list has become shorter meanwhile, is left out.
 */
export function withPins(pins: Pins, offset: number, { messages, records }: Page): Pins {
  const before = offset === 0 ? NO_PINS : pins;
  if (before.taken !== offset) return pins;
  return withPage(before, {
    items: messages,
    keyOf: ({ conv_msg_id }) => conv_msg_id,
    records,
    size: PAGE_SIZE,
  });
}

/** The service no longer counts what is un-pinned. */
export function without(pins: Pins, ids: readonly string[]): Pins {
  const items = pins.items.filter(({ conv_msg_id }) => !ids.includes(conv_msg_id));
  return { ...pins, items, taken: pins.taken - pins.items.length + items.length };
}
