import { useEffect, useEffectEvent } from 'react';
import { followUser } from '#/host/user';

/**
 * For what has failed: what was refused as a session had run out can be had once that is renewed. For another user pages
 * load by themselves.
 */
export function useRetry(retry: (() => void) | undefined) {
  const tryAgain = useEffectEvent(() => retry?.());
  useEffect(
    () =>
      followUser(({ isOther }) => {
        if (!isOther) tryAgain();
      }),
    [],
  );
}
