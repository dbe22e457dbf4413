import { render } from '@testing-library/react-native';
import { takeTouch, noteChange, useArrival } from './secondTap';

function Panel({ level }: { level?: number }) {
  useArrival(level);
  return null;
}

test('a touch where the last one was has no effect on what has come since, or was uncovered; every other counts', () => {
  jest.useFakeTimers();
  const view = render(<Panel />);
  const show = (level?: number) => view.rerender(<Panel level={level} />);
  const touches = (...places: number[]) => places.map((place) => takeTouch(place, place));
  expect(touches(100, 100)).toEqual([true, true]);
  for (const change of [() => show(1), () => show(2), () => show(), noteChange]) {
    change();
    expect(touches(110, 90)).toEqual([false, false]);
    jest.advanceTimersByTime(300);
    expect(touches(100, 100)).toEqual([true, true]);
  }
  show(1);
  expect(touches(140, 140, 100)).toEqual([true, true, true]);
});
