import { View } from 'react-native';
import { render, screen } from '@testing-library/react-native';
import type { GoodsItem } from '../records';
import { StoreGoodViewItem } from './StoreGoodViewItem';
import { StoreViewFactory } from './StoreViewFactory';

const { createRecommendViewItem, createZoneViewItem } = StoreViewFactory;

/** Goods named by letters. All goods of a test are different, unless it repeats a letter. */
const goods = (letters: string): readonly GoodsItem[] =>
  [...letters].map((name) => ({ id: name, good: { id: name, name } }));

/** The goods that can be pressed, and those that are described. */
const shown = () => [
  screen
    .queryAllByRole('button')
    .map(({ props }) => props.accessibilityLabel ?? '')
    .join(''),
  screen
    .queryAllByText(/^[a-g]$/)
    .map(({ props }) => props.children)
    .join(''),
];

test.each([
  [1, 'abc', 'a'],
  [1, '', ''],
  [2, 'abc', 'ab'],
  [2, 'a', 'a'],
  [2, 'aa', 'aa'],
  [3, 'abcd', 'abc'],
  [3, 'ab', 'ab'],
  [4, 'abcaba', 'abcaba'],
  [5, 'abc', ''],
])('a recommendation of type %d with "%s" shows "%s"', (type, children, expected) => {
  render(<View>{createRecommendViewItem({ type, children: goods(children) })}</View>);
  expect(shown()).toEqual([expected, expected]);
});

test.each([
  ['', ''],
  ['a', ''],
  ['abc', ''],
  ['abab', ''],
  ['abcdefg', 'efg'],
])('of a zone with "%s" only "%s" are described', (data, described) => {
  const complain = jest.spyOn(console, 'error');
  render(createZoneViewItem({ title: '专区', data: goods(data) }));
  expect(shown()).toEqual([data, described]);
  expect(complain).not.toHaveBeenCalled();
});

test('a good looks as its place has it', () => {
  const tile = (item: GoodsItem) => <StoreGoodViewItem info={item} type={1} isShowGoodContainer />;
  const good = { id: '1', name: 'a', description: '旧' };
  render(tile({ good, title: 'b', subtitle: '' }));
  expect(shown()).toEqual(['b 旧', 'b']);
  screen.rerender(tile({ good }));
  expect(shown()).toEqual(['a 旧', 'a']);
});
