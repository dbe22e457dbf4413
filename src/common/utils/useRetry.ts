import { useEffect, useEffectEvent, useRef } from 'react';
import { followUser } from '#/host/user';

/** So long (ms) after one try nothing tries again by itself: hosts renew the session because a request was refused. */
const PAUSE = 10_000;

let triedAt = -Infinity;

/**
 * For what has failed: what was refused as a session had run out can be had once that is renewed. For another user pages
 * load by themselves.
 */
export function useRetry(retry: (() => void) | undefined) {
  // What failed together is tried together, and what has failed again comes as another panel.
  const last = useRef(triedAt);
  const tryAgain = useEffectEvent(() => {
    if (!retry || Date.now() - last.current < PAUSE) return;
    last.current = triedAt = Date.now();
    retry();
  });
  useEffect(
    () =>
      followUser(({ isOther }) => {
        if (!isOther) tryAgain();
      }),
    [],
  );
}
