import { positionAt, tradedPlace } from './detour';
import { mirrored, scrollTarget, underlineAt } from './tabGeometry';

const tab = (left: number, width: number) => ({ left, right: left + width, width, height: 44 });
const TABS = [tab(0, 60), tab(60, 100), tab(160, 40), tab(200, 80)] as const;

test('the underline stretches from edge to edge on its way, and spans the last tab alone', () => {
  expect(underlineAt(TABS[1], TABS[2], 0)).toEqual({ left: 60, width: 100 });
  expect(underlineAt(TABS[1], TABS[2], 0.5)).toEqual({ left: 110, width: 70 });
  expect(underlineAt(TABS[3])).toEqual({ left: 200, width: 80 });
});

test.each([
  ['a tab in the middle of the bar', 2, 0, 160 - (100 - 40) / 2],
  ['between two tabs, by their widths', 1, 0.5, 60 + 50 - (100 - 70) / 2],
  ['never before the row', 0, 0, 0],
])('the row scrolls to %s', (_, position, fraction, offset) => {
  const [at, next] = TABS.slice(position);
  expect(at && scrollTarget(100, at, next, fraction)).toBe(offset);
});

test('a row that runs from the right counts from there', () => {
  expect(mirrored(TABS[0], 280)).toMatchObject({ left: 220, right: 280, width: 60 });
});

test('a switch to a far page slides two pages, while the position runs past all tabs between', () => {
  const detour = { from: 1, beside: 4, to: 5 };
  expect([0, 1, 4, 5].map((page) => tradedPlace(page, detour))).toEqual([0, 4, 1, 5]);
  expect([4, 4.5, 5, 5.2].map((slot) => positionAt(slot, detour))).toEqual([1, 3, 5, 5.2]);
  const back = { from: 5, beside: 2, to: 1 };
  expect([2, 1.5, 1].map((slot) => positionAt(slot, back))).toEqual([5, 3, 1]);
});
