import { render } from '@testing-library/react-native';
import { isStray, noteChange, useArrival } from './secondTap';

function Panel({ level }: { level?: number }) {
  useArrival(level);
  return null;
}

const touches = (...places: number[]) => places.map((place) => isStray(place, place));

beforeAll(() => jest.useFakeTimers());

test('a touch where the last one was has no effect on what has come since, or was uncovered; every other counts', () => {
  const view = render(<Panel />);
  const show = (level?: number) => view.rerender(<Panel level={level} />);
  expect(touches(100, 100)).toEqual([false, false]);
  for (const change of [() => show(1), () => show(2), () => show(), noteChange]) {
    change();
    expect(touches(110, 90)).toEqual([true, true]);
    jest.advanceTimersByTime(300);
    expect(touches(100, 100)).toEqual([false, false]);
  }
  show(1);
  expect(touches(140, 140, 100)).toEqual([false, false, false]);
});

test('what comes by itself takes no touch of a finger that was on its way; what goes by itself is in nobody’s way', () => {
  touches(100);
  jest.advanceTimersByTime(1000);
  const view = render(<Panel level={1} />);
  expect(touches(500, 100)).toEqual([true, true]);
  jest.advanceTimersByTime(300);
  expect(touches(500)).toEqual([false]);
  jest.advanceTimersByTime(1000);
  view.unmount();
  expect(touches(100)).toEqual([false]);
});
