import { useState } from 'react';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Filter } from './Filter';

const FILTERS = [
  { title: '类型', options: ['课程', '考试'] },
  { title: '状态', options: ['进行中', '已完成'] },
];

test('each filter keeps its own choice until "all" lifts it', () => {
  const onChange = jest.fn();
  function Screen() {
    const [selected, setSelected] = useState<readonly (number | undefined)[]>([]);
    onChange(selected);
    return <Filter filters={FILTERS} selected={selected} onChange={setSelected} />;
  }
  render(<Screen />);
  const choose = (title: string, option: string) => {
    fireEvent.press(screen.getByText(title));
    fireEvent.press(screen.getByText(option));
  };
  choose('状态', '已完成');
  choose('类型', '课程');
  expect(onChange).toHaveBeenLastCalledWith([0, 1]);
  choose('已完成', '全部');
  expect(onChange).toHaveBeenLastCalledWith([0, undefined]);
  expect(screen.getByText('状态')).toBeOnTheScreen();
});
