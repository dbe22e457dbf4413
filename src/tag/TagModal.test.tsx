import { createRef } from 'react';
import { Dimensions, Modal } from 'react-native';
import { act, fireEvent, render, screen, within } from '@testing-library/react-native';
import { TagModal } from './TagModal';
import type { TagModalHandle, TagModalProps } from './TagModalProps';
import * as filters from './variants';

const leaves = (id: string, count: number) =>
  Array.from({ length: count }, (_, index) => ({ id: `${id}${index + 1}`, title: `${id}${index + 1}` }));
const TREE = {
  id: 'root',
  title: '全部标签',
  children: [
    { id: 'a', title: 'a', children: [{ id: 'b', title: 'b', code: 'B', children: leaves('b', 2) }] },
    { id: 'c', title: 'c', children: leaves('c', 9) },
  ],
};

function place(Filter: typeof TagModal, props: Partial<TagModalProps> = {}, ids: readonly string[] = []) {
  const filter = createRef<TagModalHandle>();
  const onSelectTagChanged = jest.fn();
  const page = { tag: TREE, selectTagIds: ids, onSelectTagChanged };
  const view = render(<Filter ref={filter} {...page} {...props} />);
  const show = (shown?: readonly string[]) => act(async () => filter.current?.show(shown));
  const change = (changed: Partial<TagModalProps>) =>
    view.rerender(<Filter ref={filter} {...page} {...props} {...changed} />);
  return { filter, show, change, last: () => onSelectTagChanged.mock.lastCall };
}

const press = (name: string) =>
  act(async () => fireEvent.press(screen.getAllByRole('button', { name }).at(-1)));
const has = (name: string) => screen.queryByRole('button', { name }) !== null;
const chosen = () =>
  screen
    .queryAllByRole('button', { selected: true })
    .map((chip) => within(chip).getByText(/./).props.children)
    .join(' ');

test.each([
  ['classic page', {}, 390, { 返回按钮: true, 订阅: true }],
  ['V page', { isNewUi: true }, 390, { 返回按钮: false, 订阅: true }],
  ['library', { isTagShowSub: false }, 390, { 返回按钮: true, 订阅: false }],
  ['tablet', {}, 800, { 返回按钮: false, 订阅: false }],
  ['X page, on a tablet, too', { isXUi: true }, 800, { 返回按钮: false, 订阅: false }],
])('a %s gets its own filter', async (_name, props, width, buttons) => {
  jest.spyOn(Dimensions, 'get').mockReturnValue({ width, height: 1000, scale: 1, fontScale: 1 });
  const { show, filter } = place(TagModal, { isTagShowSub: true, ...props });
  await show();
  expect(Object.fromEntries(Object.keys(buttons).map((name) => [name, has(name)]))).toEqual(buttons);
  expect(Boolean(filter.current?.showToast)).toBe('isXUi' in props);
});

test('a drawer that is hidden with a panel of tags open opens without it', async () => {
  const { filter, show } = place(filters.ElTagSubscriptionModalV2);
  await show();
  await press('b');
  expect(has('b1')).toBe(true);
  await act(async () => filter.current?.hide());
  await show();
  expect(has('b')).toBe(true);
  expect(has('b1')).toBe(false);
});

test('a drawer tells each choice, opens the tags below a chip in a panel, and keeps a group unfolded', async () => {
  const { filter, show, change, last } = place(filters.ElTagSubscriptionModalV2, {}, ['c2', 'gone']);
  await show(['c2', 'gone']);
  expect(chosen()).toBe('c2');
  expect(has('c9')).toBe(false);
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'c', expanded: false })));
  await press('c9');
  await press('b');
  expect(last()).toEqual([['c9'], 'c9', { items: [{ ids: ['c9'] }] }]);
  await press('全部');
  expect(last()).toEqual([['b', 'c9'], '全部', { items: [{ ids: ['B'] }, { ids: ['c9'] }] }]);
  await press('b2');
  expect(chosen()).toBe('b2');
  // Beside a second one, iOS would show no dialog that a late answer opens.
  expect(screen.UNSAFE_getAllByType(Modal).filter((window) => window.props.visible)).toHaveLength(1);
  await press('返回');
  expect(chosen()).toBe('c9');

  change({ tag: { ...TREE, children: TREE.children.slice(1) } });
  expect(chosen()).toBe('c9');
  await act(async () => filter.current?.hide());
  await show([]);
  expect(has('c9')).toBe(true);
  await press('重置');
  expect(last()).toEqual([null]);
});

test('"all" of a group is chosen, also where the same tags have loaded anew since the drawer opened', async () => {
  const { show, change, last } = place(filters.ElTagSubscriptionModalV2);
  await show();
  change({ tag: structuredClone(TREE) });
  await press('a 全部');
  expect(last()).toEqual([['a'], '全部', { items: [{ ids: ['a'] }] }]);
});

test('a plain drawer names tags by their ids, and a choice closes the panel', async () => {
  const { show, last } = place(filters.ElTagModalV2);
  await show();
  await press('b');
  await press('全部');
  expect(last()).toEqual([['b'], '全部', { items: [{ ids: ['b'] }] }]);
  expect(has('b2')).toBe(false);
});

test('each choice opens the next level, also where it comes late, and never that of another choice', async () => {
  const answers: Record<string, (tag: object) => void> = {};
  const geteTagChildren = (id: string | number) =>
    new Promise<object>((resolve) => {
      answers[id] = resolve;
    });
  const { show, change, last } = place(filters.ElTagSubscriptionModalV3, { geteTagChildren }, ['a', 'b']);
  await show(['c']);
  expect(chosen()).toBe('a');
  expect(has('b')).toBe(false);
  await press('a');
  expect(last()).toEqual([[], 'a', null, '', false]);
  await press('a');
  await press('b');
  await press('b1');
  await press('b2');
  expect(last()).toEqual([['a', 'b', 'b2'], 'b2', { items: [{ ids: ['b2'] }] }, 'a/b/b2', true]);
  await act(async () => answers.b1?.({ id: 'b1', children: [{ id: 'deep', title: 'deep' }] }));
  expect(has('deep')).toBe(false);
  await press('b1');
  await press('deep');
  // A newer tree tells what is below a tag better than what the service told before.
  change({
    tag: {
      id: 'root',
      children: [{ id: 'a', children: [{ id: 'b', children: [{ id: 'b1', children: leaves('new', 1) }] }] }],
    },
  });
  expect([has('new1'), has('deep')]).toEqual([true, false]);
  change({});
  await press('b');
  expect(last()).toEqual([['a'], 'b', { items: [{ ids: ['a'] }] }, 'a', false]);
  expect(has('deep')).toBe(false);
});

test("the X page's filter finds the way to what the page filters by", async () => {
  const { filter, show, last } = place(filters.XElTagSubscriptionModalV3);
  await show(['a', 'b', 'b1']);
  expect(chosen()).toBe('a b b1');
  await press('b2');
  expect(last()?.[5]).toMatchObject({ root: [{ id: 'a' }], a: [{ id: 'b' }], b: [{ id: 'b2' }] });
  await act(async () => filter.current?.hide());
  await show(['c']);
  expect(chosen()).toBe('c');
  await press('重置');
  await act(async () => filter.current?.hide());
  await show(['a']);
  expect(chosen()).toBe('a');
});
