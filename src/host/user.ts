import { listen } from './eventCenter';
import { hostAnswer } from './hostAnswer';
import { asText, readRecord, recordOf } from './json';
import { goPage } from './kitestack';
import { isIOS } from './platform';

/* Who uses the phone, and who the others are. */

const GUEST = '0';

const readCurrentUser = recordOf(
  { user_id: asText, org_id: asText, org_name: asText, ip_area: asText },
  'user_id',
);
const readUserInfo = recordOf({ display_name: asText, icon: asText });

export type CurrentUser = NonNullable<ReturnType<typeof readCurrentUser>>;
export type UserInfo = NonNullable<ReturnType<typeof readUserInfo>>;

export async function getCurrentUser(): Promise<CurrentUser> {
  const answer = await hostAnswer('tov_uc', 'getCurrentUser', (service, ok, fail) =>
    service.getCurrentUser(ok, fail),
  );
  const user = readCurrentUser(readRecord(answer));
  if (!user) throw new Error('The host does not tell who uses the phone');
  return user;
}

/** The name and the avatar's address of any user. */
export async function getUserInfo(uid: string): Promise<UserInfo> {
  const answer = await hostAnswer('tov_uc', 'getUserInfo', (service, ok, fail) =>
    service.getUserInfo({ uid }, ok, fail),
  );
  return readUserInfo(readRecord(answer)) ?? {};
}

export async function isGuestMode(): Promise<boolean> {
  return (await getCurrentUser()).user_id === GUEST;
}

/** Tells whether a guest wants what only users can do, and then shows the host's log-in page. */
export async function handleGuestMode(): Promise<boolean> {
  const isGuest = await isGuestMode();
  if (isGuest) openLogIn();
  return isGuest;
}

export function openLogIn(): void {
  // The host reads the last word as it is written here.
  const way = isIOS() ? 'show_type=1' : 'open_guest_mode=fasle';
  goPage(`cmp://com.qz.tov.uc_component/login?${way}`);
}

/** Hears whether somebody has logged in (true) or out. Gives the operation that ends the listening. */
export function listenToLogIn(handler: (isLoggedIn: boolean) => void): () => void {
  const stops = [
    listen('uc_on_login_success', () => handler(true)),
    listen('uc_on_logout_success', () => handler(false)),
  ];
  return () => stops.forEach((stop) => stop());
}
