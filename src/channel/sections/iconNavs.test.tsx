import { ScrollView } from 'react-native';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { SHOW_TYPE_GRID, SHOW_TYPE_SCROLL } from '../constants/Constants';
import { DISPLAY_TYPE_ALL, DISPLAY_TYPE_IMAGE, DISPLAY_TYPE_TEXT, IconNav, XIconNav } from './iconNavs';

const items = (count: number) => Array.from({ length: count }, (_, index) => ({ name: `名${index}` }));

// The window of the tests has room for nine.
test.each([
  [SHOW_TYPE_GRID, 4, 8, 8, false],
  [SHOW_TYPE_SCROLL, 9, 12, 9, false],
  [SHOW_TYPE_SCROLL, 10, 12, 12, true],
  [SHOW_TYPE_SCROLL, 10, 9, 9, false],
  [SHOW_TYPE_SCROLL, 4, 0, 0, false],
])('show type %i with %i columns and %i items shows %i', (showType, column, count, shown, scrolls) => {
  render(
    <IconNav showType={showType} displayType={DISPLAY_TYPE_IMAGE} column={column} items={items(count)} />,
  );
  expect(screen.queryAllByRole('button')).toHaveLength(shown);
  expect(screen.UNSAFE_queryAllByType(ScrollView)).toHaveLength(scrolls ? 1 : 0);
});

test.each([
  [DISPLAY_TYPE_TEXT, 0],
  [DISPLAY_TYPE_IMAGE, 3],
  [DISPLAY_TYPE_ALL, 3],
  [4, 0],
])('with display type %i a shortcut tells its place, whatever it shows', (displayType, names) => {
  const onItemClick = jest.fn();
  render(
    <XIconNav
      showType={SHOW_TYPE_GRID}
      displayType={displayType}
      column={2}
      items={items(3)}
      onItemClick={onItemClick}
    />,
  );
  expect(screen.queryAllByText(/名/)).toHaveLength(names);
  fireEvent.press(screen.getByLabelText('名2按钮'));
  expect(onItemClick).toHaveBeenCalledWith(2);
});
