import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { TextInput, type TextInputHandle } from './TextInput';

const onChangeText = jest.fn();
const field = () => screen.getByPlaceholderText('here');

beforeEach(() => onChangeText.mockClear());

test('a field that clears on focus reports the change, once', () => {
  render(<TextInput placeholder="here" defaultValue="old" clearTextOnFocus onChangeText={onChangeText} />);
  fireEvent(field(), 'focus');
  fireEvent(field(), 'focus');
  expect(field()).toHaveDisplayValue('');
  expect(onChangeText.mock.calls).toEqual([['']]);
});

test("an owner's value wins, and stays when the owner stops giving one", () => {
  const ref = createRef<TextInputHandle>();
  const input = (value?: string) => <TextInput ref={ref} placeholder="here" value={value} defaultValue="x" />;
  const { rerender } = render(input('a'));
  fireEvent.changeText(field(), 'refused');
  expect(field()).toHaveDisplayValue('a');
  rerender(input('b'));
  rerender(input());
  expect(field()).toHaveDisplayValue('b');
  fireEvent.changeText(field(), 'typed');
  expect(field()).toHaveDisplayValue('typed');
  act(() => ref.current?.clear());
  expect(field()).toHaveDisplayValue('');
});
