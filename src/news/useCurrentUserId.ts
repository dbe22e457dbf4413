import { useEffect, useState } from 'react';
import { getCurrentUser } from '#/host/user';
import { useEvent } from './events';

/** Who is signed in, also after a log-in or a log-out elsewhere. Until the host has told it is nobody. */
export function useCurrentUserId(): string | undefined {
  const [userId, setUserId] = useState<string>();
  const ask = () =>
    getCurrentUser().then(
      ({ user_id }) => setUserId(user_id),
      () => undefined,
    );
  useEffect(() => void ask(), []);
  useEvent('LOGIN_STATE_CHANGE', () => void ask());
  return userId;
}
