import { render, screen } from '@testing-library/react-native';
import { ScrollView } from 'react-native';
import { Picker } from './Picker';

const OPTIONS = ['一', '二', '三', '四', '五', '六', '七'];

test.each([
  [0, 0],
  [3, 1],
  [6, 2],
])('with option %i chosen, the list opens %i rows down and ends with its last one', (selected, rows) => {
  render(<Picker options={OPTIONS} selected={selected} onSelect={jest.fn()} />);
  expect(screen.UNSAFE_getByType(ScrollView).props.contentOffset).toEqual({ x: 0, y: rows * 40 });
});
