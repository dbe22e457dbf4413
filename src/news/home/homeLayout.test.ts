import { sectionList, type Structure } from '../store/sectionList';
import { layoutOf } from './homeLayout';

type Categories = Extract<Structure, { dataType: 'TYPE_SECTIONLIST' }>;

const categories = (parent_category_id: string, ...ids: string[]) =>
  ids.map((id) => ({ id, name: id, parent_category_id, url: id === 'web' ? 'https://a' : '' }));
const TWO = categories('0', 'a', 'b');
const FOUR = categories('0', 'a', 'b', 'c', 'd');
const LEVELS = [...TWO, ...categories('a', 'a1', 'web'), ...categories('a1', 'a11')];
const COVERS = { style: 'IMAGE' };
const CHOSEN = ['b'];

/** What a page of the home shows: its bar, the button over that, and its tabs, with "+" where one has a menu. */
function look(structure: Structure, parentKey = '0', source?: string) {
  const load = { request: 1, index: 0 };
  const asked = sectionList({}, { type: 'REQUEST_SECTION_LIST', ...load });
  const home = sectionList(asked, { type: 'RECEIVE_SECTION_LIST', ...load, ...structure })[0]!;
  const { bar, button, tabs } = layoutOf(home, parentKey, source);
  const names = tabs.map(
    ({ sectionId, items }) => sectionId + (bar === 'expanding' && items.length ? '+' : ''),
  );
  return [bar ?? 'none', button ?? 'none', names.join(' ')].join(', ');
}

test.each<[string, Omit<Categories, 'dataType'>, [parentKey?: string, source?: string], string]>([
  ['one section', { payload: TWO.slice(1) }, [], 'none, none, b'],
  ['few sections', { payload: TWO }, [], 'shared, none, 0 a b'],
  ['more', { payload: FOUR }, [], 'scrolling, allSections, 0 a b c d'],
  ['chosen ones', { payload: FOUR, subscriptionList: CHOSEN }, [], 'scrolling, subscription, 0 b'],
  ['levels', { payload: LEVELS }, [], 'expanding, none, 0 a+ b'],
  [
    'chosen ones of levels',
    { payload: LEVELS, subscriptionList: CHOSEN },
    [],
    'expanding, subscription, 0 b',
  ],
  ['a section of the home', { payload: LEVELS, subscriptionList: CHOSEN }, ['a'], 'expanding, none, a1+ web'],
  ['a section without others below', { payload: LEVELS }, ['b'], 'none, none, b'],
  ['a section by its name', { payload: LEVELS }, ['x', 'x'], 'scrolling, allSections, a b a1 web a11'],
  ['covers', { payload: LEVELS, config: COVERS }, [], 'none, none, a b a1 web a11'],
  ['chosen covers', { payload: FOUR, config: COVERS, subscriptionList: CHOSEN }, [], 'none, none, 0 b'],
])('a home with %s', (_name, structure, page, expected) => {
  expect(look({ dataType: 'TYPE_SECTIONLIST', ...structure }, ...page)).toBe(expected);
});

test('each classification shows the category that was picked', () => {
  const payload = [
    { id: 'x', categories: TWO.map((category) => ({ ...category, isSelected: category.id === 'b' })) },
    { id: 'y', categories: [] },
  ];
  expect(look({ dataType: 'TYPE_CLASSIFICATION', payload })).toBe('expanding, none, b+ ');
});
