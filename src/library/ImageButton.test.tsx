import { fireEvent, render, screen } from '@testing-library/react-native';
import { BUTTON_TEXT_STYLE } from '#/common/views/widget/button/Button';
import { ImageButton } from './ImageButton';

test.each([
  [{}, BUTTON_TEXT_STYLE.color, 1],
  [{ textStyle: { color: 'red' } }, 'red', 1],
  [{ textStyle: { color: 'red' }, disabledTextStyle: { color: 'grey' } }, 'red', 1],
  [{ textStyle: { color: 'red' }, disabledTextStyle: { color: 'grey' }, disabled: true }, 'grey', 0],
])('with %j the label is %s', (props, color, presses) => {
  const onPress = jest.fn();
  render(<ImageButton text="photo" image={7} onPress={onPress} {...props} />);
  expect(screen.getByText('photo')).toHaveStyle({ color, fontSize: BUTTON_TEXT_STYLE.fontSize });
  fireEvent.press(screen.getByText('photo'));
  expect(onPress).toHaveBeenCalledTimes(presses);
});
