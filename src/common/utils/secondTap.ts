import { useLayoutEffect, useState } from 'react';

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
let last: { x: number; y: number; time: number } | undefined;
let changedAt = -Infinity;

/** Notes each touch, once, as it begins, and tells whether it counts: the second half of such a double tap does not. */
export function takeTouch(x: number, y: number, time = performance.now()): boolean {
  const isSecond = last && time - last.time < LATE && Math.hypot(x - last.x, y - last.y) < NEAR;
  if (isSecond && time - changedAt < UNSEEN) return false;
  last = { x, y, time };
  changedAt = -Infinity;
  return true;
}

/** To be told when something else comes under the finger. */
export function noteChange() {
  changedAt = performance.now();
}

/** For a press that does so: what is pressed turns into something else, or makes room for it. */
export function replacing<Given extends unknown[]>(press: (...given: Given) => void) {
  return (...given: Given) => {
    noteChange();
    press(...given);
  };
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

/** Whether `content` has come by itself, and so lately that a finger on its way would hit it unseen. */
export function useSurprise(content: unknown): boolean {
  const [isSurprise, setSurprise] = useState(false);
  useLayoutEffect(() => {
    if (!content || !last || performance.now() - last.time < LATE) return undefined;
    setSurprise(true);
    const end = () => setSurprise(false);
    const seen = setTimeout(end, UNSEEN);
    return () => {
      clearTimeout(seen);
      end();
    };
  }, [content]);
  return isSurprise;
}
