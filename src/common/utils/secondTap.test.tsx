import { render } from '@testing-library/react-native';
import { isSecondTap, useArrival } from './secondTap';

function Panel({ level }: { level?: number }) {
  useArrival(level);
  return null;
}

test('a touch where the last one was has no effect on what has come since, or was uncovered; every other counts', () => {
  jest.useFakeTimers();
  const view = render(<Panel />);
  const show = (level?: number) => view.rerender(<Panel level={level} />);
  const touches = (...places: number[]) => places.map((place) => isSecondTap(place, place));
  expect(touches(100, 100)).toEqual([false, false]);
  for (const level of [1, 2, undefined]) {
    show(level);
    expect(touches(110, 90)).toEqual([true, true]);
    jest.advanceTimersByTime(300);
    expect(touches(100, 100)).toEqual([false, false]);
  }
  show(1);
  expect(touches(140, 140, 100)).toEqual([false, false, false]);
});
