import { Platform, StyleSheet, Text } from 'react-native';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { CustomNavBar, type CustomNavBarProps } from './CustomNavBar';

// The test's window is 750 wide: neither side takes more than 262.5.
const insetsOf = (text: string) => {
  const { start, end } = StyleSheet.flatten(screen.getByText(text).parent?.parent?.props.style);
  return [start, end];
};

function show(props: CustomNavBarProps, rightWidth: number) {
  render(
    <CustomNavBar
      {...props}
      title={<Text>标题</Text>}
      segmented={<Text>分段</Text>}
      right={<Text>右</Text>}
    />,
  );
  fireEvent(screen.getByText('右'), 'layout', { nativeEvent: { layout: { width: rightWidth } } });
}

test.each([
  ['ios', {}, 80, [80, 80], [80, 80]],
  ['ios', {}, 20, [46, 46], [46, 46]],
  ['ios', {}, 400, [262.5, 262.5], [262.5, 262.5]],
  ['android', {}, 80, [46, 80], [80, 80]],
  ['android', {}, 400, [46, 262.5], [262.5, 262.5]],
  ['android', { isStackTop: true }, 80, [0, 80], [80, 80]],
] as const)(
  'on %s with %j and %d on the right, the title stands between %j',
  (os, props, right, title, segments) => {
    const platform = jest.replaceProperty(Platform, 'OS', os);
    show(props, right);
    expect(insetsOf('标题')).toEqual(title);
    expect(insetsOf('分段')).toEqual(segments);
    platform.restore();
  },
);

test('the back button only tells its owner, and is fixed when the bar is created', () => {
  const onTapLeft = jest.fn();
  render(<CustomNavBar backButtonAccessibility="返回" onTapLeft={onTapLeft} />);
  fireEvent.press(screen.getByLabelText('返回'));
  expect(onTapLeft).toHaveBeenCalledTimes(1);
  screen.rerender(<CustomNavBar backButtonAccessibility="返回" isStackTop />);
  expect(screen.getByLabelText('返回')).toBeOnTheScreen();
  screen.rerender(<CustomNavBar visible={false} />);
  expect(screen.toJSON()).toBeNull();
});
