import type { Id } from '#/common/utils/isSameId';
import { sendAnalytics } from '#/host/analytics';

/** Reports what was done with tags of a channel. */
export function cloudAnalyticsTriggerWithObjectIds(
  event: string,
  objectIds: Id | readonly Id[],
  channelId: Id = '',
  name = '',
): void {
  sendAnalytics(event, { objectIds, contextId: `channel:${channelId}`, name });
}
