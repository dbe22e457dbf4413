import type { ComponentType } from 'react';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { ItemAvatarTitleButton } from './ItemAvatarTitleButton';
import { ItemAvatarTitleTime } from './ItemAvatarTitleTime';
import { ItemBigAvatar } from './ItemBigAvatar';
import { ItemDoubleSubtitle } from './ItemDoubleSubtitle';
import { ItemMultiLineSubtitle } from './ItemMultiLineSubtitle';
import { ItemOnlyText } from './ItemOnlyText';
import { ItemPicTitleProgress } from './ItemPicTitleProgress';
import { ItemSearchResult } from './ItemSearchResult';
import { ItemSmallAvatar } from './ItemSmallAvatar';
import { ItemSmallIcon } from './ItemSmallIcon';

const ROWS: ComponentType<Record<string, unknown>>[] = [
  ItemAvatarTitleButton,
  ItemAvatarTitleTime,
  ItemBigAvatar,
  ItemDoubleSubtitle,
  ItemMultiLineSubtitle,
  ItemOnlyText,
  ItemPicTitleProgress,
  ItemSearchResult,
  ItemSmallAvatar,
  ItemSmallIcon,
];

test.each(ROWS)('%p hands its whole current properties to onItemClick', (Row) => {
  const onItemClick = jest.fn();
  const { rerender } = render(<Row title="旧" id={7} onItemClick={onItemClick} />);
  rerender(<Row title="新" id={7} onItemClick={onItemClick} />);
  fireEvent.press(screen.getByText('新'));
  expect(onItemClick.mock.calls).toEqual([[{ title: '新', id: 7, onItemClick }]]);

  rerender(<Row title="新" />);
  fireEvent.press(screen.getByText('新'));
  expect(onItemClick).toHaveBeenCalledTimes(1);
});

test.each([
  [ItemSmallAvatar, '林', { title: '林', showCheckbox: true }, 'onChecked', true],
  [ItemSmallIcon, '林', { title: '林', showCheckbox: true }, 'onCheckboxClick', true],
  [ItemOnlyText, '聊天', { showIcon: true }, 'onIconPress', expect.objectContaining({ showIcon: true })],
])('a press on the inner target of %p is none of the row', (Row, name, shown, callback, given) => {
  const onItemClick = jest.fn();
  const own = jest.fn();
  render(<Row {...shown} onItemClick={onItemClick} />);
  fireEvent.press(screen.getByLabelText(name));
  screen.unmount();
  render(<Row {...shown} {...{ [callback]: own }} onItemClick={onItemClick} />);
  fireEvent.press(screen.getByLabelText(name));
  expect(own.mock.calls).toEqual([[given]]);
  expect(onItemClick).not.toHaveBeenCalled();
});

test('the check state starts from the owner, then belongs to the row, shown or hidden', () => {
  const onChecked = jest.fn();
  const row = (props: object) => <ItemSmallAvatar onChecked={onChecked} {...props} />;
  const { rerender } = render(row({ checked: true, showCheckbox: true }));
  fireEvent.press(screen.getByRole('checkbox', { checked: true }));
  rerender(row({ checked: true, showCheckbox: false }));
  expect(screen.queryByRole('checkbox')).toBeNull();
  rerender(row({ checked: true, showCheckbox: true }));
  fireEvent.press(screen.getByRole('checkbox', { checked: false }));
  expect(onChecked.mock.calls).toEqual([[false], [true]]);
});

test.each([
  [undefined, null],
  [0, null],
  [NaN, null],
  [99, '99'],
  [100, '99+'],
])('a count of %p shows as %p', (count, shown) => {
  render(<ItemAvatarTitleTime count={count} />);
  if (shown) expect(screen.getByText(shown)).toBeOnTheScreen();
  else expect(screen.queryByText(/./)).toBeNull();
});

test('header, entry and footer of a search result answer to their own presses only', () => {
  const onItemClick = jest.fn();
  const onSearchMoreClick = jest.fn();
  render(
    <ItemSearchResult
      showHeader
      header="同事"
      title="林"
      showSearchMore
      searchMoreText="更多"
      onItemClick={onItemClick}
      onSearchMoreClick={onSearchMoreClick}
    />,
  );
  fireEvent.press(screen.getByText('同事'));
  fireEvent.press(screen.getByText('更多'));
  expect(onItemClick).not.toHaveBeenCalled();
  expect(onSearchMoreClick.mock.calls).toEqual([[]]);
});
