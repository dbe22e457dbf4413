import { fireEvent, render, screen } from '@testing-library/react-native';
import { fakeHost } from '#/host/testing/fakeHost';
import type { Navigation } from '#/navigator/types';
import { Toolbar } from './Toolbar';

test('the back button leaves the page, unless the owner takes it over', () => {
  const host = fakeHost();
  const navigation = { state: { key: 'route-1' }, goBack: jest.fn() } as unknown as Navigation;
  const onIconClicked = jest.fn();
  const pressBack = () => fireEvent.press(screen.getByRole('button', { name: '返回' }));

  const { rerender } = render(<Toolbar title="频道" navIcon={1} />);
  pressBack();
  expect(host.QzInstances.tov_kitestack?.finishCurrentPage).toHaveBeenCalledTimes(1);

  rerender(<Toolbar title="频道" navIcon={1} navigation={navigation} />);
  pressBack();
  rerender(<Toolbar title="频道" navIcon={1} navigation={navigation} onIconClicked={onIconClicked} />);
  pressBack();
  expect(navigation.goBack).toHaveBeenCalledTimes(1);
  expect(onIconClicked).toHaveBeenCalledWith();

  rerender(<Toolbar title="频道" navigation={navigation} />);
  expect(screen.queryByRole('button')).toBeNull();
});

test('actions stand on the bar or in its list, and come back as the very record', () => {
  const onActionSelected = jest.fn();
  const search = { title: '搜索', icon: 7, show: 'always', extra: 'search' };
  const send = { title: '发送', icon: 'no picture', show: 'always' };
  const help = { title: '帮助', show: 'hidden' };
  render(<Toolbar actions={[search, send, help]} onActionSelected={onActionSelected} />);

  expect(screen.queryByText('搜索')).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: '搜索' }));
  fireEvent.press(screen.getByText('发送'));
  expect(screen.queryByText('帮助')).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: '更多' }));
  fireEvent.press(screen.getByText('帮助'));
  expect(onActionSelected.mock.calls.map(([action]) => action)).toEqual([search, send, help]);
  expect(onActionSelected.mock.calls[0][0]).toBe(search);
});
