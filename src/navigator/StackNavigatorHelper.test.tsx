import { fireEvent, render, screen } from '@testing-library/react-native';
import { I18nManager, StyleSheet, Text, View, type ImageStyle } from 'react-native';
import { fakeHost } from '#/host/testing/fakeHost';
import { StackNavigatorHelper } from './StackNavigatorHelper';
import { TabNavigatorHelper } from './TabNavigatorHelper';
import backIcon from './res/general_top_icon_back_normal.png';
import type { Navigation, NavigationOptions } from './types';

const navigationOf = (key: string) => ({ state: { key } }) as Navigation;

function headerOf(
  options: NavigationOptions,
  key = 'Init-a',
  helper = new StackNavigatorHelper(() => options),
) {
  const convert = helper.convertOptions();
  if (typeof convert !== 'function') throw new Error('an options function gives an options function');
  return convert({ navigation: navigationOf(key) });
}

function show({ headerLeft, headerRight }: NavigationOptions) {
  return render(
    <View>
      {headerLeft}
      {headerRight}
    </View>,
  );
}

test.each([
  ['Init-anything', true],
  ['id-15-0', true],
  ['ID-7-0', true],
  ['x-id-3-0-y', true],
  ['id-15-12', false],
  ['Init', false],
  ['init-a', false],
  ['route-1', false],
])('the route key %s is that of a first screen: %s', (key, top) => {
  expect(StackNavigatorHelper.isTopScreen(key)).toBe(top);
});

describe('the back button', () => {
  test('closes the host page from a first screen', () => {
    const host = fakeHost();
    show(headerOf({ headerTintColor: 'red' }));
    const back = screen.UNSAFE_getByProps({ source: backIcon });
    expect(back.props.tintColor).toBe('red');
    fireEvent.press(back);
    expect(host.QzInstances.tov_kitestack?.finishCurrentPage).toHaveBeenCalledWith({});
  });

  test.each<[string, NavigationOptions, string, boolean]>([
    ['on a deeper screen', {}, 'route-1', false],
    ['on a page that the host keeps on top', {}, 'Init-a', true],
  ])('is missing %s', (_where, options, key, top) => {
    fakeHost({ PageUri: { _jol_top_page: top } });
    expect(headerOf(options, key).headerLeft).toBeUndefined();
  });

  test('is missing with fixed options, and gives way to an element of the screen', () => {
    fakeHost();
    expect(new StackNavigatorHelper({ title: 'a' }).convertOptions()).toEqual({ title: 'a' });
    const own = <Text>own</Text>;
    expect(headerOf({ headerLeft: own }).headerLeft).toBe(own);
  });

  test('can be given another look and another action', () => {
    const host = fakeHost();
    const leave = jest.fn();
    show(headerOf({ backStyle: { title: 'Leave', callback: leave } }));
    fireEvent.press(screen.getByText('Leave'));
    expect(leave).toHaveBeenCalledWith();
    expect(host.QzInstances.tov_kitestack?.finishCurrentPage).not.toHaveBeenCalled();
  });

  test('points the other way where lines run from right to left', () => {
    jest.replaceProperty(I18nManager, 'isRTL', true);
    show(headerOf({}));
    const back = screen.UNSAFE_getByProps({ source: backIcon });
    expect(StyleSheet.flatten(back.props.style as ImageStyle)).toMatchObject({ transform: [{ scaleX: -1 }] });
    jest.restoreAllMocks();
  });
});

describe('menus', () => {
  test('"always" stands in the header, the rest in the list, "never" first', () => {
    const chosen = jest.fn();
    const item = (title: string, showAsAction?: string) => ({
      title,
      showAsAction,
      callback: () => chosen(title),
    });
    show(headerOf({ menus: [item('A', 'ifRoom'), item('B', 'never'), item('C'), item('D', 'always')] }));
    fireEvent.press(screen.getByText('D'));
    expect(screen.queryByText('A')).toBeNull();

    fireEvent.press(screen.getByLabelText('更多'));
    expect(screen.getAllByText(/^[ABC]$/).map((row) => row.props.children as string)).toEqual([
      'B',
      'C',
      'A',
    ]);
    fireEvent.press(screen.getByText('C'));
    expect(chosen.mock.calls).toEqual([['D'], ['C']]);
    expect(screen.queryByText('A')).toBeNull();
  });

  test.each([
    [1, 45],
    [5, 225],
    [7, 225],
  ])('a list of %i is %i high', (count, height) => {
    const helper = new StackNavigatorHelper({});
    const [drop] = helper._renderHeaderRightDrop(undefined, Array(count).fill({ title: 'a' })) ?? [];
    expect(drop?.props.dropdownStyle).toEqual({ width: 145, height, borderRadius: 3 });
  });

  test('wrong menus are reported and the header is still built', () => {
    const error = jest.spyOn(console, 'error').mockImplementation(() => {});
    const always = { title: 'a', showAsAction: 'always' };
    show(headerOf({ menus: [always, always, always, { title: 'lost', showAsAction: 'sometimes' }] }));
    expect(screen.getAllByText('a')).toHaveLength(3);
    expect(screen.queryByLabelText('更多')).toBeNull();
    expect(error.mock.calls).toEqual([
      ['number of menus which type is always is more than 2.'],
      ["Error: wrong value 'sometimes' for showAsAction."],
    ]);
    error.mockRestore();
  });

  test('an own right element wins, and its menu layout is not kept', () => {
    const own = <Text>own</Text>;
    const calls: NavigationOptions[] = [
      { headerRight: own, menuLayout: 'ignored', menus: [] },
      { menuLayout: 'first', menus: [{ title: 'a', showAsAction: 'always' }] },
      { menus: [{ title: 'a', showAsAction: 'always' }] },
    ];
    const helper = new StackNavigatorHelper(() => calls.shift() ?? {});
    expect(headerOf({}, 'Init-a', helper).headerRight).toBe(own);
    headerOf({}, 'Init-a', helper);
    headerOf({}, 'Init-a', helper);
    expect(helper._renderHeaderRightItems([{ title: 'a' }])[0]?.props.menuLayout).toBe('first');
  });
});

test('a tab shows its options as they stand', () => {
  const options = { title: 'a' };
  expect(new TabNavigatorHelper(options).convertOptions()).toBe(options);
});
