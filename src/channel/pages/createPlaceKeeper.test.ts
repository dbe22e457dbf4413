import { createPlaceKeeper } from './createPlaceKeeper';

/** A list whose rows, one for each letter, are 100 high, in a view of 200. */
function openList(rows: string) {
  let offset = 0;
  const keeper = createPlaceKeeper((to) => scroll(to));
  const scroll = (to: number) => {
    offset = Math.max(0, to);
    keeper.scrolled(offset, 200);
  };
  const show = (rows: string) => {
    const keys = rows.split('');
    keeper.keepOnly(keys);
    keys.forEach((key, index) => keeper.placed(key, 100 * index));
    return offset;
  };
  show(rows);
  return { scroll, show };
}

test('what the user has scrolled to stays in its place, and finds it again after it was gone', () => {
  const { scroll, show } = openList('abcde');
  expect(show('xabcde')).toBe(0);
  scroll(250);
  // In the middle of the view stands c.
  expect(show('abcde')).toBe(150);
  expect(show('abde')).toBe(150);
  expect(show('bde')).toBe(50);
  expect(show('abde')).toBe(150);
  expect(show('xyabcde')).toBe(350);
  expect(show('cde')).toBe(0);
  expect(show('abcde')).toBe(150);
});

test('what was gone does not take a user back who has scrolled on without it', () => {
  const { scroll, show } = openList('abcdefg');
  scroll(150);
  expect(show('abdefg')).toBe(150);
  scroll(250);
  expect(show('abcdefg')).toBe(350);
});
