import { Fragment, useEffect, useReducer, type ReactNode } from 'react';
import { listenToNextUser } from '#/host/user';

/**
 * Stands around what is one person's own. With each other user, and each log-out, that begins anew: nothing of the one
 * before stays, and answers that are still on their way find nobody. What everybody sees belongs outside, and so does
 * what a user is writing.
 */
export function PerUser({ children }: { children: ReactNode }) {
  const [changes, countChange] = useReducer((count: number) => count + 1, 0);
  useEffect(() => listenToNextUser(countChange), []);
  return <Fragment key={changes}>{children}</Fragment>;
}
