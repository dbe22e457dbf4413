import { messageWithData } from './records';
import { NO_PINS, withPins, without, type Page, type Pins } from './pins';

/** Messages with these ids, and so many records that cannot be drawn. */
const page = (ids: string, skipped = 0): Page => ({
  messages: [...ids].flatMap(
    (conv_msg_id) =>
      messageWithData({ conv_id: 1, conv_msg_id, msg_info: { content_type: 'text/plain' } }) ?? [],
  ),
  records: ids.length + skipped,
});
const told = (pins: Pins) => [
  pins.items.map(({ conv_msg_id }) => conv_msg_id).join(''),
  pins.taken,
  !pins.isLast,
];

const first = withPins(NO_PINS, 0, page('abcdefg', 3));

test.each([
  ['a full page with records that cannot be drawn', first, ['abcdefg', 10, true]],
  ['a short page', withPins(NO_PINS, 0, page('abc')), ['abc', 3, false]],
  ['the next page', withPins(first, 10, page('hi', 1)), ['abcdefghi', 13, false]],
  ['nothing more', withPins(first, 10, page('')), ['abcdefg', 10, false]],
  [
    'a page moved on by a message pinned meanwhile',
    withPins(first, 10, page('ghijklmnop')),
    ['abcdefghijklmnop', 20, true],
  ],
  ['a page that no longer follows', withPins(without(first, ['a']), 10, page('hi')), ['bcdefg', 9, true]],
  ['a new beginning', withPins(first, 0, page('x')), ['x', 1, false]],
  ['all un-pinned before the next page', without(first, [...'abcdefg']), ['', 3, true]],
])('%s: messages, where the next page begins, and whether there is one', (_name, pins, expected) => {
  expect(told(pins)).toEqual(expected);
});
