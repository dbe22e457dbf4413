/** The host needs a moment to show something. Who wants the same of it again within this time (ms) has tapped twice. */
const SECOND_TAP = 600;
let last = { wish: '', time: 0 };

/** Asked before each wish that a tap sends to the host. */
export function isRepeated(...wish: readonly unknown[]): boolean {
  const now = { wish: JSON.stringify(wish), time: Date.now() };
  if (now.wish === last.wish && Math.abs(now.time - last.time) < SECOND_TAP) return true;
  last = now;
  return false;
}
