import { listen } from './eventCenter';
import { hostAnswer } from './hostAnswer';
import { asText, readRecord, recordOf } from './json';
import { goPage } from './kitestack';
import { isIOS } from './platform';

/* Who uses the phone, and who the others are. */

/** The id of whoever is not logged in. */
export const GUEST = '0';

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

/** Some pages need no such service of the host: then its log has nothing to say. */
async function toldUser(): Promise<string | undefined> {
  if (!globalThis.qzHost.QzInstances.tov_uc?.getCurrentUser) return undefined;
  return getCurrentUser().then(
    ({ user_id }) => user_id,
    () => undefined,
  );
}

/** A host that has not told after so long (ms) who is there leaves it open. */
const PATIENCE = 500;

/** The id of who uses the phone; nothing where the host does not tell, or not soon. */
export async function whoIsThere(): Promise<string | undefined> {
  const late = new Promise<undefined>((resolve) => setTimeout(resolve, PATIENCE));
  return Promise.race([toldUser(), late]);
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

export interface UserChange {
  /** False for a guest. */
  isLoggedIn: boolean;
  /** Somebody else uses the phone now, as far as the host tells. */
  isOther: boolean;
  /** Nobody had been logged in before. */
  wasGuest: boolean;
}

type Follower = (change: UserChange) => void;

const followers = new Set<Follower>();
let endWatch = () => {};
let logIns = 0;
let lastChange = Promise.resolve();

/** How many log-ins the host has told of while somebody follows. */
export const countLogIns = () => logIns;

/** Waits until all who follow know who is there, had that changed. */
export async function userKnown(): Promise<void> {
  const change = lastChange;
  await change;
  if (change !== lastChange) await userKnown();
}

/**
 * Hears of log-outs at once, and of log-ins when the host has told who is there. Hosts tell of a log-in also when they
 * have only renewed the session: whoever reads or writes then goes on. Gives the operation that ends the listening.
 */
export function followUser(follower: Follower): () => void {
  if (followers.size === 0) endWatch = watchUser();
  followers.add(follower);
  return () => {
    followers.delete(follower);
    if (followers.size === 0) endWatch();
  };
}

/** The same for what begins anew with each other user. */
export const listenToNextUser = (handler: () => void) => followUser(({ isOther }) => isOther && handler());

/**
 * Of the renewals within so long (ms) only the first counts. What is then asked for again may be refused again, and
 * hosts renew the session because a request was refused. On a slow line that takes long.
 */
const PAUSE = 30_000;

/** Tells all who follow, for as long as somebody does. */
function watchUser(): () => void {
  /** For whom the page stands; nothing until that is known. */
  let user: string | undefined;
  let changes = 0;
  let renewedAt = -Infinity;
  const learn = async () => {
    const change = changes;
    const told = await toldUser();
    if (change === changes) user = told;
  };
  void learn();

  const hear = async (isLoggedIn: boolean) => {
    const change = ++changes;
    const next = isLoggedIn ? await whoIsThere() : GUEST;
    if (change !== changes) return;
    const isOther = !isLoggedIn || next === undefined || next !== user;
    const wasGuest = user === GUEST;
    user = next;
    // The host may still tell.
    if (next === undefined) void learn();
    if (!isOther) {
      if (Math.abs(Date.now() - renewedAt) < PAUSE) return;
      renewedAt = Date.now();
    }
    for (const follower of [...followers]) follower({ isLoggedIn: next !== GUEST, isOther, wasGuest });
  };
  const stops = [
    listen('uc_on_login_success', () => {
      logIns += 1;
      lastChange = hear(true);
    }),
    listen('uc_on_logout_success', () => {
      lastChange = hear(false);
    }),
  ];
  return () => {
    changes += 1;
    stops.forEach((stop) => stop());
  };
}
