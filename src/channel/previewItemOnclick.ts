import { fastCick } from './fastCick';
import { openPage } from './openPage';
import type { PreviewItem } from './records';

/** Opens the page of something that is coming, if it has one yet. */
export function previewItemOnclick({ extra }: PreviewItem): void {
  if (fastCick() || !extra?.mobile_url) return;
  openPage(extra.mobile_url);
}
