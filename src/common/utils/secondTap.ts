import { useLayoutEffect } from 'react';

/*
 * A tap is meant for what its finger has set out for. The second half of a double tap is for what the first half has
 * met, and a finger that is on its way when a window opens by itself is for what lay there. Such a touch would answer
 * what the user has not seen yet: it is to have no effect, and every other counts at once.
 */

/** Nobody has seen what came so lately (ms). */
const UNSEEN = 300;
/** The halves of a double tap begin that near to each other (points). */
const NEAR = 30;
/** What comes so long after a touch (ms) comes by itself. */
const LATE = 1000;

/** The last touch that counted, and what has changed since. */
let last = { x: 0, y: 0, time: -Infinity };
let change = { time: -Infinity, isSurprise: false };

/** Asked once for each touch, where and when it begins. */
export function isStray(x: number, y: number, time = performance.now()): boolean {
  const isSecond = time - last.time < LATE && Math.hypot(x - last.x, y - last.y) < NEAR;
  if (time - change.time < UNSEEN && (isSecond || change.isSurprise)) return true;
  last = { x, y, time };
  change = { time: -Infinity, isSurprise: false };
  return false;
}

/** For a press that puts something else under the finger: what is pressed turns into it, or makes room for it. */
export function noteChange() {
  change = { time: performance.now(), isSurprise: false };
}

/**
 * For all that comes over something else, or makes room for it: a window, a panel in it, a screen. `content` tells
 * what shows, and is false or undefined while nothing does.
 */
export function useArrival(content: unknown) {
  useLayoutEffect(() => {
    if (content === undefined || content === false) return undefined;
    const time = performance.now();
    change = { time, isSurprise: time - last.time >= LATE };
    return noteChange;
  }, [content]);
}
