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

/** What the host has told of a user by now. */
export const knownUser = (uid: string): Partial<User> => known.get(uid) ?? {};

/** The name and the avatar of a user, as soon as the host has told, which is asked once for each. */
export function useUser(uid = ''): Partial<User> {
  const ask = useCallback(() => getUser(uid), [uid]);
  return useAnswer(uid ? ask : undefined) ?? knownUser(uid);
}

/** Who a user is; one whom the host does not know is asked for again the next time. */
export function getUser(uid: string): Promise<User> {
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
    asked.delete(uid);
    return { uid, name: uid };
  }
}
