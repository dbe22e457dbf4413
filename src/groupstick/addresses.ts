import { getUrlForDentryId } from '#/host/files';
import { smileyAddress } from './api';
import { perMessage } from './perMessage';
import type { IMGSMessage } from './messages';

/* Messages name their pictures and files in several ways. What was found for a message is kept with it. */

const SMILEY = 'smiley://';
const STORED = 'dentry://';
/** A host that has not answered by then (ms) will not: who waits may go on. */
const LONGEST_WAIT = 10_000;

/** What an address is for. */
type Use = 'thumbnail' | 'origin' | 'large' | 'video';

const kept = perMessage((): Partial<Record<Use, string>> => ({}));

export const keptAddress = (message: IMGSMessage, use: Use) => kept(message)[use] ?? '';

/** Finds the address for a reference, once; it is empty where there is none. Pictures come in a size, in pixels. */
export async function findAddress(
  message: IMGSMessage,
  use: Use,
  reference = '',
  { size, suffix = '' }: { size?: number; suffix?: string } = {},
): Promise<string> {
  const known = keptAddress(message, use);
  if (known || !reference) return known;
  const address = await settled(addressOf(reference, size, suffix));
  kept(message)[use] = address;
  return address;
}

async function addressOf(reference: string, size: number | undefined, suffix: string): Promise<string> {
  if (reference.startsWith(SMILEY)) return smileyAddress(reference.slice(SMILEY.length));
  if (/^https?:\/\//.test(reference)) return reference;
  const id = reference.startsWith(STORED) ? reference.slice(STORED.length) : reference;
  const address = await getUrlForDentryId(id, size);
  return address && address + suffix;
}

async function settled(address: Promise<string>): Promise<string> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const tooLate = new Promise<string>((resolve) => {
    timer = setTimeout(resolve, LONGEST_WAIT, '');
  });
  const found = await Promise.race([address.catch(() => ''), tooLate]);
  clearTimeout(timer);
  return found;
}
