import { fireEvent, render, screen } from '@testing-library/react-native';
import { Calendar } from './Calendar';

test('months can be leafed through, and a day of six weeks be picked', () => {
  const onSelect = jest.fn();
  render(<Calendar currentDate={new Date(2024, 0, 31)} onSelect={onSelect} />);
  fireEvent.press(screen.getByLabelText('下个月'));
  expect(screen.getByText('2024年2月')).toBeOnTheScreen();

  // 28 January to 9 March: the second 1 is that of March.
  expect(screen.getAllByText(/^\d+$/)).toHaveLength(42);
  fireEvent.press(screen.getAllByText('1')[1]);
  expect(onSelect.mock.calls).toEqual([[new Date(2024, 2, 1)]]);
  expect(screen.getByRole('button', { selected: true })).toHaveTextContent('1');

  fireEvent.press(screen.getByLabelText('上个月'));
  fireEvent.press(screen.getByLabelText('上个月'));
  expect(screen.getByText('2023年12月')).toBeOnTheScreen();
});
