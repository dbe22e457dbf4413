import { TELLS_DISMISSAL } from '#/host/platform';

/**
 * Keeps what is to follow the closing of a modal window. iOS shows no other window or page while that one still
 * leaves: there it waits until the window calls `run`.
 */
export function createFollowUp() {
  let next: (() => void) | undefined;
  const run = () => {
    const then = next;
    next = undefined;
    then?.();
  };
  return {
    run,
    set(then: (() => void) | undefined) {
      next = then ?? next;
      if (!TELLS_DISMISSAL) run();
    },
  };
}
