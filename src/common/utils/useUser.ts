import { useCallback } from 'react';
import { getUserInfo } from '#/host/user';
import { useAnswer } from './useAnswer';

interface User {
  uid: string;
  /** The id of one whom the host does not know. */
  name: string;
  /** The avatar's address. */
  icon?: string;
}

const known = new Map<string, User>();
const asked = new Map<string, Promise<User>>();

/** The name to show of a user. */
export async function getUserName(uid: string): Promise<string> {
  return (await userWith(uid)).name;
}

/** The name and the avatar of a user, as soon as the host has told, which is asked once for each. */
export function useUser(uid = ''): Partial<User> {
  const ask = useCallback(() => userWith(uid), [uid]);
  return useAnswer(uid ? ask : undefined) ?? known.get(uid) ?? {};
}

function userWith(uid: string): Promise<User> {
  const asking = asked.get(uid) ?? ask(uid);
  asked.set(uid, asking);
  return asking;
}

async function ask(uid: string): Promise<User> {
  try {
    const { display_name, icon } = await getUserInfo(uid);
    const user = { uid, name: display_name || uid, icon };
    known.set(uid, user);
    return user;
  } catch {
    // The next one who asks may have more luck.
    asked.delete(uid);
    return { uid, name: uid };
  }
}
