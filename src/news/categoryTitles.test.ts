import { getCategoryTitle } from './categoryTitles';

const CATEGORIES = [
  { id: '1', name: '总部', parent_category_id: '0' },
  { id: '2', name: '财务', parent_category_id: '1' },
];

test('a news counts to the top category of each of its own, and else to all news', () => {
  const titleOf = (...categories: string[]) => getCategoryTitle(CATEGORIES, { id: 'n', categories });
  expect([titleOf('2', '1'), titleOf('9'), titleOf()]).toEqual(['总部,总部', '全部', '']);
  expect([getCategoryTitle(undefined, { id: 'n' }), getCategoryTitle(CATEGORIES)]).toEqual(['全部', '全部']);
});
