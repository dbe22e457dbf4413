/** The host needs a moment to show something. Who wants the same of it again within this time (ms) has tapped twice. */
const SECOND_TAP = 600;
let last = { wish: '', time: 0 };

/** Claims the host for what a tap wants of it. A second tap gets nothing: the first one's wish is on its way. */
export function claim(...wanted: readonly unknown[]): boolean {
  const now = { wish: JSON.stringify(wanted), time: Date.now() };
  if (now.wish === last.wish && Math.abs(now.time - last.time) < SECOND_TAP) return false;
  last = now;
  return true;
}
