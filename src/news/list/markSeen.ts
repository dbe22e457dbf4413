import { forget, keep } from '#/common/utils/storage';

/** Lets whoever counts unread news begin anew, from the newest that a list has shown. */
export function markSeen(newestTime: number): void {
  void forget('unReadNewsCount');
  if (newestTime > 0) void keep('latestNewsUpdateTime', newestTime);
}
