import { render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Grid } from './Grid';

const grid = (data: readonly string[], itemsPerRow: number) => (
  <Grid
    data={data}
    itemsPerRow={itemsPerRow}
    renderItem={(item, index) => <Text>{`${index}${item}`}</Text>}
  />
);

test.each([
  [3, [3, 1]],
  [1, [1, 1, 1, 1]],
  [0, [1, 1, 1, 1]],
])('%i in a row', (itemsPerRow, expected) => {
  render(grid(['a', 'b', 'c', 'd'], itemsPerRow));
  const rows = [];
  for (const row of screen.root.children) rows.push(row.findAllByType(Text).length);
  expect(rows).toEqual(expected);
  expect(screen.getByText('3d')).toBeOnTheScreen();
});

test('without cells there is nothing', () => {
  render(grid([], 3));
  expect(screen.toJSON()).toBeNull();
});
