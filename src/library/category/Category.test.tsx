import { fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView, Text } from 'react-native';
import { LangComponent } from '#/tabview/texts';
import { Category } from './Category';
import { LeftPanel } from './LeftPanel';
import type { CategoryProps, CategoryRecord } from './types';

const MANAGEMENT: CategoryRecord = {
  name: '管理',
  detail: { banner: 7, title: '管理计划', page: 'plan', items: [{ name: '团队' }, null, { name: '复盘' }] },
};
const SKILLS: CategoryRecord = { name: '专业', detail: { title: '专业技能', items: [{ name: '写作' }] } };
const EMPTY: CategoryRecord = { name: '空白' };
const ITEMS = [MANAGEMENT, SKILLS, EMPTY];

function renderPanes(props: Partial<CategoryProps> = {}) {
  const view = render(<Category items={ITEMS} {...props} />);
  const details = view.UNSAFE_getAllByType(ScrollView)[1];
  if (details) fireEvent(details, 'layout', { nativeEvent: { layout: { width: 340 } } });
  return view;
}

const selectedRow = () => screen.queryByRole('button', { selected: true });

test('the first category and every tapped one are told, once their details show', () => {
  const told: unknown[] = [];
  let lastDrawn = '';
  const renderCategory = jest.fn(() => null);
  renderPanes({
    renderCategory,
    renderItem: (item) => {
      lastDrawn = item.name;
      return null;
    },
    onCategoryPress: (category) => told.push([category, lastDrawn]),
  });
  fireEvent.press(screen.getByText('专业'));
  renderCategory.mockClear();
  fireEvent.press(screen.getByText('专业'));
  expect(renderCategory).not.toHaveBeenCalled();
  expect(told).toEqual([
    [MANAGEMENT, '复盘'],
    [SKILLS, '写作'],
    [SKILLS, '写作'],
  ]);
  expect(selectedRow()).toHaveTextContent('专业');
  expect(screen.queryByText('管理计划')).toBeNull();
});

test('without categories there is none to tell, and a new list leaves the details as they are', () => {
  const onCategoryPress = jest.fn();
  const { rerender } = renderPanes({ items: [], onCategoryPress });
  expect(onCategoryPress.mock.calls).toEqual([[undefined]]);

  rerender(<Category items={ITEMS} />);
  fireEvent.press(screen.getByText('专业'));
  rerender(<Category items={[{ name: '新的' }]} />);
  expect(selectedRow()).toBeNull();
  expect(screen.getByText('写作')).toBeTruthy();
});

test.each([
  ['the one asked for, the earlier of two', 3, [{ id: 1 }, { id: 3 }, { id: 3 }], 1],
  ['a number is no text', 3, [{ id: 1 }, { id: '3' }], 0],
  ['without a wish, one without an id', undefined, [{ id: 1 }, {}, { id: 3 }], 1],
])('the first choice: %s', (_, defaultSelectedId, ids, expected) => {
  const categories = ids.map((record, index) => ({ ...record, name: `第${index}行` }));
  const onCategoryPress = jest.fn();
  render(<LeftPanel {...{ categories, defaultSelectedId, onCategoryPress }} />);
  expect(selectedRow()).toHaveTextContent(`第${expected}行`);
  expect(onCategoryPress.mock.calls).toEqual([[categories[expected]]]);
});

test('banner, title link and items hand over their records', () => {
  const [onBannerPress, onTitlePress, onItemPress] = [jest.fn(), jest.fn(), jest.fn()];
  renderPanes({ onBannerPress, onTitlePress, onItemPress });
  fireEvent.press(screen.getByLabelText('管理计划'));
  fireEvent.press(screen.getByText('点击跳转'));
  fireEvent.press(screen.getByText('复盘'));
  expect(onBannerPress.mock.calls).toEqual([[MANAGEMENT.detail, MANAGEMENT]]);
  expect(onTitlePress.mock.calls).toEqual([[MANAGEMENT.detail, MANAGEMENT]]);
  expect(onItemPress.mock.calls).toEqual([[{ name: '复盘' }, MANAGEMENT]]);
});

test('an owner may draw some pieces and leave the others', () => {
  const renderBanner = jest.fn(() => <Text>横幅</Text>);
  const renderTitle = jest.fn((title: string) => <Text>{`《${title}》`}</Text>);
  renderPanes({
    renderBanner,
    renderTitle,
    renderCategory: (category, isSelected, index) =>
      index === 2 && <Text>{`${category.name}${isSelected ? '已选' : '未选'}`}</Text>,
    renderItem: (item, index) => index === 0 && <Text>{`${item.name}！`}</Text>,
  });
  const box = { width: 320, height: 180, marginLeft: 10, marginRight: 10, marginTop: 14 };
  expect(renderBanner.mock.calls).toEqual([[7, box]]);
  expect(renderTitle.mock.calls).toEqual([['管理计划', 'plan']]);
  for (const text of ['横幅', '《管理计划》', '空白未选', '专业', '团队！', '复盘']) {
    expect(screen.getByText(text)).toBeTruthy();
  }
  expect(screen.queryByText('点击跳转')).toBeNull();
});

test('under tabs a category shows its name, link and items; more than four can be seen all at once', () => {
  const onTitlePress = jest.fn();
  const tabs = { type: Category.DROPDOWN, onTitlePress };
  const { rerender } = render(<Category {...tabs} items={[...ITEMS, { name: '其他' }]} />);
  expect(screen.getAllByText('管理')).toHaveLength(2);
  expect(screen.queryByText('管理计划')).toBeNull();
  fireEvent.press(screen.getByText('点击跳转'));
  expect(onTitlePress.mock.calls).toEqual([[MANAGEMENT.detail, MANAGEMENT]]);
  expect(screen.queryByLabelText(LangComponent.allTabs)).toBeNull();

  rerender(<Category {...tabs} items={[...ITEMS, null, { name: '其他' }, { name: '更多' }]} />);
  fireEvent.press(screen.getByLabelText(LangComponent.allTabs));
  expect(screen.getByText('全部选项')).toBeTruthy();
  fireEvent.press(screen.getAllByText('专业').at(-1));
  expect(screen.getByText('写作')).toBeTruthy();
});

test('a form that the browser does not know draws nothing', () => {
  render(<Category type={Category.PLAIN} items={ITEMS} />);
  expect(screen.toJSON()).toBeNull();
});
