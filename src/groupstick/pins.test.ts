import { messageWithData } from './messages';
import { NO_PINS, offsetOf, withPage, without, type Pins } from './pins';

/** Messages with these ids, and so many records that cannot be drawn. */
const page = (ids: string, skipped = 0) => ({
  messages: [...ids].flatMap(
    (conv_msg_id) =>
      messageWithData({ conv_id: 1, conv_msg_id, msg_info: { content_type: 'text/plain' } }) ?? [],
  ),
  skipped,
});
const told = (pins: Pins) => [
  pins.messages.map(({ conv_msg_id }) => conv_msg_id).join(''),
  offsetOf(pins),
  pins.hasMore,
];

const first = withPage(NO_PINS, 0, page('abcdefg', 3));

test.each([
  ['a full page with records that cannot be drawn', first, ['abcdefg', 10, true]],
  ['a short page', withPage(NO_PINS, 0, page('abc')), ['abc', 3, false]],
  ['the next page', withPage(first, 10, page('hi', 1)), ['abcdefghi', 13, false]],
  ['nothing more', withPage(first, 10, page('')), ['abcdefg', 10, false]],
  [
    'a page moved on by a message pinned meanwhile',
    withPage(first, 10, page('ghijklmnop')),
    ['abcdefghijklmnop', 20, true],
  ],
  ['a page that no longer follows', withPage(without(first, ['a']), 10, page('hi')), ['bcdefg', 9, true]],
  ['a new beginning', withPage(first, 0, page('x')), ['x', 1, false]],
  ['all un-pinned before the next page', without(first, [...'abcdefg']), ['', 3, true]],
])('%s: messages, where the next page begins, and whether there is one', (_name, pins, expected) => {
  expect(told(pins)).toEqual(expected);
});
