import { hostAnswer } from './hostAnswer';
import { asNumber, readRecord } from './json';

/** How large the user wants texts, by the host's own setting; rejects where it has none. */
export async function getFontLevel(): Promise<number> {
  // Hosts may well have no such setting.
  if (!globalThis.qzHost.QzInstances.im_fontSize) throw new Error('No font level');
  const answer = await hostAnswer('im_fontSize', 'getCurrentLevel', (service, ok, fail) =>
    service.getCurrentLevel(ok, fail),
  );
  const level = asNumber(readRecord(answer)?.level);
  if (level === undefined) throw new Error('The font level is no number');
  return level;
}
