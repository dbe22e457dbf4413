import { DebugLog } from '#/common/utils/DebugLog';
import { hostToast } from '#/host/toast';
import { Lang } from './texts';

/** Tells the user that the tapped resource has no page. */
export function showUnsupported(): void {
  try {
    hostToast(Lang.unSupportResource);
  } catch (error) {
    DebugLog.error('The host showed no toast', error);
  }
}
