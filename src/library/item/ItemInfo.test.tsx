import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import * as StaticColor from '#/common/views/base/StaticColor';
import { ItemInfo } from './ItemInfo';

test('the tip stands in for an empty text only', () => {
  const { rerender } = render(<ItemInfo value="" valueTip="tip" />);
  expect(screen.getByText('tip')).toHaveStyle({ color: StaticColor.COLOR4 });
  rerender(<ItemInfo value=" " valueTip="tip" />);
  expect(screen.getByText(' ')).toHaveStyle({ color: StaticColor.COLOR1 });
  for (const value of [undefined, <Text key="own">own</Text>]) {
    rerender(<ItemInfo value={value} valueTip="tip" />);
    expect(screen.queryByText('tip')).toBeNull();
  }
});

test('a tap reports without arguments, unless the row is not clickable', () => {
  const onMoreClick = jest.fn();
  const { rerender } = render(<ItemInfo label="name" onMoreClick={onMoreClick} />);
  fireEvent.press(screen.getByText('name'), { nativeEvent: {} });
  expect(onMoreClick.mock.calls).toEqual([[]]);
  rerender(<ItemInfo label="name" hasMore clickable={false} onMoreClick={onMoreClick} />);
  fireEvent.press(screen.getByText('name'));
  expect(onMoreClick).toHaveBeenCalledTimes(1);
});
