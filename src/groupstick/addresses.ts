import { isWebAddress } from '#/common/utils/isWebAddress';
import { getUrlForDentryId } from '#/host/files';
import { smileyAddress } from './api';
import { oncePer } from './oncePer';

/* Messages name their pictures and files in several ways. What was found for one is kept with it. */

const SMILEY = 'smiley://';
const STORED = 'dentry://';
/** A host that has not answered by then (ms) will not: who waits may go on. */
const LONGEST_WAIT = 10_000;

/** A picture or file as its message names it: by `src`, with what else its sender told of it. */
export type Attached = Readonly<Partial<Record<string, string>>>;

/** What an address is for. */
type Use = 'thumbnail' | 'origin' | 'large';

const kept = oncePer((_file: Attached): Partial<Record<Use, string>> => ({}));

export const isSmiley = ({ src }: Attached) => src?.startsWith(SMILEY) === true;

export const keptAddress = (file: Attached, use: Use) => kept(file)[use] ?? '';

/** Finds an address, once; it is empty where there is none. Pictures come in a size, in pixels. */
export async function findAddress(
  file: Attached,
  use: Use,
  { size, suffix = '' }: { size?: number; suffix?: string } = {},
): Promise<string> {
  const known = keptAddress(file, use);
  if (known || !file.src) return known;
  const address = await settled(addressOf(file.src, size, suffix));
  kept(file)[use] = address;
  return address;
}

async function addressOf(reference: string, size: number | undefined, suffix: string): Promise<string> {
  if (reference.startsWith(SMILEY)) return smileyAddress(reference.slice(SMILEY.length));
  if (isWebAddress(reference)) return reference;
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
