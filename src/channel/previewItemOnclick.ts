import { DebugLog } from '#/common/utils/DebugLog';
import { goPage } from '#/host/kitestack';
import { fastCick } from './fastCick';
import type { PreviewItem } from './records';

/** Opens the page of something that is coming, if it has one yet. */
export function previewItemOnclick({ extra }: PreviewItem): void {
  if (fastCick() || !extra?.mobile_url) return;
  if (!goPage(extra.mobile_url)) DebugLog.log('CmpSupportModule => null');
}
