import { goPage } from '#/host/kitestack';
import type { Ad } from '../records';

/** Some ads are only to be seen. */
export function openAd(ad?: Ad): void {
  const address = ad?.url || ad?.cmp;
  if (address) goPage(address);
}
