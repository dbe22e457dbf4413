import { StyleSheet } from 'react-native';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { BaseState, type BaseStateProps } from './BaseState';
import { FailState } from './FailState';

function textsOf(panel: BaseStateProps) {
  render(<BaseState {...panel} />);
  return screen.queryAllByText(/./).map(({ props }) => props.children);
}

test.each<[BaseStateProps, string[]]>([
  [{}, ['暂无数据']],
  [{ message: '稍后再来' }, ['暂无数据', '稍后再来']],
  [{ title: ' ', message: '稍后再来' }, ['稍后再来']],
  [{ title: '空', message: '' }, ['空']],
  [{ title: '空', showButton: true, buttonText: ' 重试 ' }, ['空', '重试']],
  [{ title: '空', showButton: true, buttonText: '  ' }, ['空']],
  [{ title: '空', buttonText: '重试' }, ['空']],
])('%j shows the texts %j', (panel, texts) => expect(textsOf(panel)).toEqual(texts));

test('a message in the place of the heading looks like one', () => {
  const styleOf = (text: string) => StyleSheet.flatten(screen.getByText(text).props.style);
  render(<BaseState title="标题" message="说明" />);
  const [heading, line] = [styleOf('标题'), styleOf('说明')];
  screen.rerender(<BaseState title={null} message="说明" />);
  expect(styleOf('说明')).toEqual(heading);
  expect(heading).not.toEqual(line);
});

test('a new action alone does not redraw: the button keeps the one it was drawn with', () => {
  const [first, second] = [jest.fn(), jest.fn()];
  const press = () => fireEvent.press(screen.getByText('重试'), { press: 1 });
  render(<FailState action={first} style={{ margin: 1 }} />);
  press();
  expect(first).toHaveBeenCalledWith({ press: 1 });
  screen.rerender(<FailState action={second} style={{ margin: 1 }} />);
  press();
  expect(first).toHaveBeenCalledTimes(2);
  screen.rerender(<FailState action={second} title="还是不行" />);
  press();
  expect(second).toHaveBeenCalledTimes(1);
});
