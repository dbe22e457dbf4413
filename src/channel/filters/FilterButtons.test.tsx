import { render, screen } from '@testing-library/react-native';
import { FilterButtons } from './FilterButtons';

test.each([
  [{}, ['筛选', '筛选', '价格筛选']],
  [{ filterType: 0, sortType: 3, payType: 0 }, ['全部筛选', '综合排序筛选', '价格筛选']],
  [{ filterType: 3, sortType: 1, payType: 2 }, ['已结束筛选', '最新筛选', '免费筛选']],
])('for %j the buttons say what is chosen', (query, labels) => {
  render(<FilterButtons filterVisible sortVisible priceFilterVisible {...query} />);
  const buttons = screen.getAllByRole('button');
  expect(buttons.map(({ props }) => props.accessibilityLabel)).toEqual(labels);
});
