import { fireEvent, render, screen } from '@testing-library/react-native';
import { MessageView } from './MessageView';

const message = { message_type: 1, message_count: 3, message_content: '<b>两</b>份作业' };
const msetting = { message_type: 1, message_title_front: '作业' };

test('a message shows its kind, its news and their count, and tells of a tap', () => {
  const onPress = jest.fn();
  const { rerender } = render(<MessageView messagedata={{ ...message, msetting }} onPress={onPress} />);
  expect(screen.getByText('两份作业')).toBeOnTheScreen();
  expect(screen.getByText('3')).toBeOnTheScreen();
  fireEvent.press(screen.getByText('作业'));
  expect(onPress).toHaveBeenCalledWith({ ...message, msetting });

  rerender(<MessageView messagedata={{ ...message, msetting, message_count: 0 }} />);
  expect(screen.queryByText('0')).toBeNull();
  rerender(<MessageView messagedata={message} />);
  expect(screen.toJSON()).toBeNull();
});
