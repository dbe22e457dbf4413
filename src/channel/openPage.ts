import { DebugLog } from '#/common/utils/DebugLog';
import { goPage } from '#/host/kitestack';

/** Opens an address as it stands. */
export function openPage(address: string): void {
  if (!goPage(address)) DebugLog.log('CmpSupportModule => null');
}
