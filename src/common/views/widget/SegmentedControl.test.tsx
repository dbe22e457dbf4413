import { fireEvent, render, screen } from '@testing-library/react-native';
import { SegmentedControl } from './SegmentedControl';

test('only another segment than the selected one reports a choice', () => {
  const onValueChange = jest.fn();
  render(<SegmentedControl values={['a', 'b', 'c']} selectedIndex={1} onValueChange={onValueChange} />);
  expect(screen.getByRole('tab', { selected: true })).toHaveTextContent('b');
  for (const label of ['b', 'c']) fireEvent.press(screen.getByText(label));
  expect(onValueChange.mock.calls).toEqual([[2, 'c']]);
});
