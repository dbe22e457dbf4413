/**
 * Gives a test for taps: true means that the tap follows the last accepted one too soon and is to be dropped.
 * Dropped taps do not lengthen the wait, and a clock that was set back accepts the tap.
 */
export function createTapGuard(window: number): () => boolean {
  let accepted = 0;
  return function isTooSoon() {
    const now = Date.now();
    const since = now - accepted;
    if (accepted !== 0 && since >= 0 && since < window) return true;
    accepted = now;
    return false;
  };
}
