import { useLayoutEffect } from 'react';

/*
 * The second half of a double tap is meant for what the first half has met. Where something else has come there in
 * between, it would answer what the user has not seen yet: such a touch is to have no effect, and every other counts.
 */

/** Nobody has seen what came so lately (ms). */
const UNSEEN = 300;
/** The halves of a double tap begin that near to each other (points). */
const NEAR = 30;

/** The last touch that counted, and what has changed since. */
let last = { x: -Infinity, y: -Infinity };
let changedAt = -Infinity;

const noteChange = () => {
  changedAt = Date.now();
};

/** Asked once for each touch, where it begins. */
export function isSecondTap(x: number, y: number): boolean {
  const isNear = Math.hypot(x - last.x, y - last.y) < NEAR;
  // A clock that was set back takes no touch away.
  const isSecond = isNear && Math.abs(Date.now() - changedAt) < UNSEEN;
  if (!isSecond) {
    last = { x, y };
    changedAt = -Infinity;
  }
  return isSecond;
}

/**
 * For all that comes over something else, or makes room for it: a window, a panel in it, a screen. `content` tells
 * what shows, and is false or undefined while nothing does.
 */
export function useArrival(content: unknown) {
  useLayoutEffect(() => {
    if (content === undefined || content === false) return undefined;
    noteChange();
    return noteChange;
  }, [content]);
}
