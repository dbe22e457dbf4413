import { useEffect, useState } from 'react';
import { getUserInfo, type UserInfo } from '#/host/user';

const known = new Map<string, UserInfo>();
const asked = new Map<string, Promise<UserInfo>>();

/** The name and the avatar's address of a user, as soon as they are known. The host is asked once for each user. */
export function useUserInfo(uid = ''): UserInfo {
  const [, setFound] = useState<UserInfo>();
  useEffect(() => {
    let isWanted = uid !== '' && !known.has(uid);
    if (isWanted)
      ask(uid).then(
        (info) => isWanted && setFound(info),
        () => {},
      );
    return () => {
      isWanted = false;
    };
  }, [uid]);
  return known.get(uid) ?? {};
}

function ask(uid: string): Promise<UserInfo> {
  const info = asked.get(uid) ?? getUserInfo(uid);
  asked.set(uid, info);
  info.then(
    (found) => known.set(uid, found),
    () => asked.delete(uid),
  );
  return info;
}
