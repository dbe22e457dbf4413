import { createTapGuard } from './createTapGuard';

test('a tap within the window after the last accepted one is dropped, whatever was dropped between', () => {
  jest.useFakeTimers({ now: 5000 });
  const isTooSoon = createTapGuard(600);
  const at = (time: number) => {
    jest.setSystemTime(time);
    return isTooSoon();
  };
  expect([5000, 5599, 5600, 6000, 6400].map(at)).toEqual([false, true, false, true, false]);
  expect(at(1000)).toBe(false);
});
