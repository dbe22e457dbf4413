import { fireEvent, render, screen } from '@testing-library/react-native';
import { ItemInput, type ItemInputProps } from './ItemInput';

const field = () => screen.getByPlaceholderText('here');

test('the label names the field', () => {
  render(<ItemInput label="name" inputProps={{ placeholder: 'here' }} />);
  expect(screen.getByLabelText('name')).toBe(field());
});

test.each<[ItemInputProps['rightType'], string, boolean]>([
  [undefined, '', true],
  ['none', 'text', true],
  ['delete', 'text', false],
])('a row of type %s holds "%s" once editing begins', (rightType, text, editable) => {
  const onFocus = jest.fn();
  // What the row decides by its type is not the owner's to change.
  const inputProps = { placeholder: 'here', defaultValue: 'text', clearTextOnFocus: !text, onFocus };
  render(<ItemInput label="name" rightType={rightType} inputProps={{ ...inputProps, editable: true }} />);
  expect(field().props.editable).toBe(editable);
  fireEvent(field(), 'focus', { nativeEvent: {} });
  expect(field()).toHaveDisplayValue(text);
  if (editable) expect(onFocus).toHaveBeenCalledWith();
});

test('the delete button leaves the text alone, and what was typed outlives new properties', () => {
  const onRightPress = jest.fn();
  const row = (rightType: ItemInputProps['rightType'], defaultValue: string) => (
    <ItemInput
      labelIcon={7}
      rightType={rightType}
      inputProps={{ placeholder: 'here', defaultValue }}
      onRightPress={onRightPress}
    />
  );
  const { rerender } = render(row('none', 'first'));
  expect(screen.UNSAFE_queryByProps({ source: 7 })).toBeNull();
  fireEvent.changeText(field(), 'typed');
  rerender(row('delete', 'second'));
  fireEvent.press(screen.getByRole('button', { name: '删除' }));
  expect(onRightPress).toHaveBeenCalledWith();
  expect(field()).toHaveDisplayValue('typed');
});
