import { suggestionsFor } from './suggestions';

const news = (id: string, category: string, topic_flag = -1) => ({ id, categories: [category], topic_flag });
const LIST = [
  news('1', 'a'),
  news('2', 'b'),
  news('3', 'a', 2),
  news('4', 'a'),
  news('5', 'a'),
  news('6', 'a'),
];

test.each([
  ['1', 2, '4,5'],
  ['4', 9, '5,6'],
  ['6', 2, ''],
  ['2', 2, ''],
  // A topic stands third in the list, so its suggestions begin with the fourth of the others.
  ['3', 2, '6'],
  ['gone', 2, '4,5'],
  ['1', 0, ''],
])('after the news %s, %i suggestions at most are %j', (newsId, count, expected) => {
  expect(
    suggestionsFor(newsId, LIST, count)
      .map(({ id }) => id)
      .join(),
  ).toBe(expected);
});

test('without a list there is nothing to suggest', () => {
  expect(suggestionsFor('1', [], 3)).toEqual([]);
});
