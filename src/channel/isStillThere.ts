import { GUEST, whoIsThere } from '#/host/user';

/** Whether who is there now goes on with what somebody has chosen. A guest's log-in is his own, as far as one can tell. */
export async function isStillThere(chooser: string | undefined): Promise<boolean> {
  return chooser !== undefined && (chooser === GUEST || chooser === (await whoIsThere()));
}
