import { View } from 'react-native';
import { act, render, screen } from '@testing-library/react-native';
import { fakeHost } from '#/host/testing/fakeHost';
import type { GoodsItem } from '../records';
import { StoreGoodViewItem } from './StoreGoodViewItem';
import { StoreViewFactory } from './StoreViewFactory';

const { createRecommendViewItem, createZoneViewItem } = StoreViewFactory;

/** Goods named by letters. All goods of a test are different, unless it repeats a letter. */
const goods = (letters: string): readonly GoodsItem[] =>
  [...letters].map((name) => ({ id: name, good: { id: name, name } }));

function signIn(user_id: string) {
  const getCurrentUser = jest.fn((ok: (answer: string) => void) => ok(JSON.stringify({ user_id })));
  fakeHost({ QzInstances: { tov_uc: { getCurrentUser } } });
}

const settle = () => act(async () => {});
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
])('a recommendation of type %d with "%s" shows "%s"', async (type, children, expected) => {
  signIn('u1');
  render(<View>{createRecommendViewItem({ type, children: goods(children) })}</View>);
  await settle();
  expect(shown()).toEqual([expected, expected]);
});

test.each([
  ['', ''],
  ['a', ''],
  ['abc', ''],
  ['abab', ''],
  ['abcdefg', 'efg'],
])('of a zone with "%s" only "%s" are described', async (data, described) => {
  signIn('u1');
  const complain = jest.spyOn(console, 'error');
  render(createZoneViewItem({ title: '专区', data: goods(data) }));
  await settle();
  expect(shown()).toEqual([data, described]);
  expect(complain).not.toHaveBeenCalled();
});

test('a good looks as its place has it, and shows what is new of it to a guest, too', async () => {
  const tile = (item: GoodsItem) => <StoreGoodViewItem info={item} type={1} isShowGoodContainer />;
  const good = { id: '1', name: 'a', description: '旧' };
  signIn('0');
  render(tile({ good, title: 'b', subtitle: '' }));
  expect(shown()).toEqual(['b 旧', '']);
  await settle();
  expect(screen.getByText('b')).toBeOnTheScreen();
  expect(screen.getByText('旧')).toBeOnTheScreen();
  screen.rerender(tile({ good, title: 'c' }));
  expect(screen.getByText('c')).toBeOnTheScreen();
  screen.rerender(tile({ good }));
  expect(screen.getByText('a')).toBeOnTheScreen();
});
