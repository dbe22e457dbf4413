import { getCurrentUser } from '#/host/user';

const GUEST = '0';

/** The id of who uses the phone; nothing where the host does not tell. */
export async function whoIsThere(): Promise<string | undefined> {
  return getCurrentUser().then(
    ({ user_id }) => user_id,
    () => undefined,
  );
}

/** Whether who is there now goes on with what somebody has chosen. A guest's log-in is his own, as far as one can tell. */
export async function isStillThere(chooser: string | undefined): Promise<boolean> {
  return chooser !== undefined && (chooser === GUEST || chooser === (await whoIsThere()));
}
