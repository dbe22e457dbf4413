import { Text } from 'react-native';
import { render, screen } from '@testing-library/react-native';
import { PageState } from './PageState';
import { StateContainer } from './StateContainer';

test('each page state shows its own element, and the content is made only to be shown', () => {
  const content = jest.fn(() => <Text>内容</Text>);
  const { rerender } = render(<StateContainer state={PageState.LOADING} content={content} />);
  for (const [state, text] of [
    [PageState.EMPTY, '没有数据'],
    [PageState.FAIL, '网络出现故障'],
    [PageState.LOADING, '加载中...'],
    [5, '加载中...'],
    [undefined, '加载中...'],
  ] as const) {
    rerender(<StateContainer state={state} content={content} />);
    expect(screen.getByText(text)).toBeOnTheScreen();
  }
  expect(content).not.toHaveBeenCalled();
  rerender(<StateContainer state={PageState.CONTENT} content={content} />);
  expect(screen.getByText('内容')).toBeOnTheScreen();
});

test('an owner gives its own elements, and nothing as content draws nothing', () => {
  const { rerender } = render(
    <StateContainer state={PageState.FAIL} content={null} fail={<Text>再来</Text>} />,
  );
  expect(screen.getByText('再来')).toBeOnTheScreen();
  rerender(<StateContainer state={PageState.CONTENT} content={null} />);
  expect(screen.toJSON()).toBeNull();
});
