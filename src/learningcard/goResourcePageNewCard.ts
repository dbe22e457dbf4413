import { DebugLog } from '#/common/utils/DebugLog';
import { goPage } from '#/host/kitestack';
import { clickEvent, triggerCardClickAnalytics, type ClickOrigin } from './clickAnalytics';
import { UNSUPPORTED_ADDRESS } from './resourceAddress';
import { showUnsupported } from './showUnsupported';

/**
 * Opens an address that the card engine prepared. A busy gate, where there is one, decides whether and when the
 * page opens; the tap counts in any case.
 */
export function goResourcePageNewCard(
  url: string | undefined,
  from: ClickOrigin,
  resourceId?: string,
  name?: string,
  limitFn?: (url: string) => void,
  fromPlateName?: string,
  fromchannelName?: string,
): void {
  if (!url) return;
  if (url === UNSUPPORTED_ADDRESS) return showUnsupported();
  if (limitFn) limitFn(url);
  else if (!goPage(url)) return DebugLog.log('CmpSupportModule is null');
  triggerCardClickAnalytics(clickEvent(from), resourceId || url, { name, fromPlateName, fromchannelName });
}
