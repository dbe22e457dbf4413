import { fireEvent, render, screen } from '@testing-library/react-native';
import { StatisticalInputBox } from './StatisticalInputBox';

test('the box counts what it holds, and holds no more than its limit', () => {
  const onChangeText = jest.fn();
  render(<StatisticalInputBox placeholder="here" value="a" maxLength={3} onChangeText={onChangeText} />);
  expect(screen.getByText('1/3')).toBeOnTheScreen();
  fireEvent.changeText(screen.getByPlaceholderText('here'), 'abcd');
  expect(screen.getByPlaceholderText('here')).toHaveDisplayValue('abc');
  expect(screen.getByText('3/3')).toBeOnTheScreen();
  expect(onChangeText).toHaveBeenCalledWith('abcd');
  screen.rerender(<StatisticalInputBox placeholder="here" />);
  expect(screen.queryByText(/\//)).toBeNull();
});
