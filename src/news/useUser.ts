import { useEffect, useState } from 'react';
import { getCurrentUser, getUserInfo } from '#/host/user';
import { useEvent } from './events';

/* Who people are. */

/** The name to show of a user. The host may not know everybody: then it is the id. */
export async function getUserName(uid: string): Promise<string> {
  return (await userWith(uid)).name;
}

async function userWith(uid: string): Promise<{ name: string; icon?: string }> {
  try {
    const { display_name, icon } = await getUserInfo(uid);
    return { name: display_name || uid, icon };
  } catch {
    return { name: uid };
  }
}

/** The name and the avatar's address of a user, once the host has told. */
export function useUser(uid: string) {
  const [user, setUser] = useState<Partial<Awaited<ReturnType<typeof userWith>>>>({});
  useEffect(() => {
    let isWanted = true;
    void userWith(uid).then((found) => isWanted && setUser(found));
    return () => {
      isWanted = false;
    };
  }, [uid]);
  return user;
}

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
