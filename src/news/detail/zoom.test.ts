import { gripOf, moved, tapped, WHOLE } from './zoom';

const SIZE = { width: 300, height: 600 };
const MIDDLE = { x: 150, y: 300 };
const touch = (pageX: number, pageY: number) => ({ pageX, pageY });
const grip = (...touches: ReturnType<typeof touch>[]) => gripOf(touches, MIDDLE);

test('a pinch keeps what is between the fingers there, and ends at the whole picture', () => {
  const near = grip(touch(190, 300), touch(210, 300));
  const far = grip(touch(180, 300), touch(220, 300));
  const large = moved(WHOLE, near, far, SIZE);
  expect(large).toEqual({ scale: 2, x: -50, y: 0 });
  expect(moved(large, far, grip(touch(199, 300), touch(201, 300)), SIZE)).toEqual(WHOLE);
  expect(moved(large, near, grip(touch(0, 300), touch(300, 300)), SIZE).scale).toBe(4);
});

test('one finger moves an enlarged picture up to its edges; one that joins or leaves moves nothing', () => {
  const large = tapped(WHOLE, { x: 0, y: 0 }, SIZE);
  const [from, to] = [grip(touch(150, 300)), grip(touch(160, 1300))];
  expect(moved(large, from, to, SIZE)).toEqual({ scale: 2, x: 10, y: 300 });
  expect(moved(large, from, grip(touch(160, 300), touch(300, 300)), SIZE)).toBe(large);
  expect(tapped(large, { x: 9, y: 9 }, SIZE)).toBe(WHOLE);
});
