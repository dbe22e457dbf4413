import { DebugLog } from '#/common/utils/DebugLog';
import { sendAnalytics } from '#/host/analytics';

/** Reports what the user does with the news. */
export function sendUsage(event: string, params: Readonly<Record<string, unknown>> = {}): void {
  DebugLog.log(`=usage=${event}-${JSON.stringify(params)}`);
  sendAnalytics(event, params);
}
