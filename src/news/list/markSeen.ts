import { forget, store } from '#/common/utils/storage';

/** Lets whoever counts unread news begin anew, from the newest that a list has shown. */
export function markSeen(newestTime: number): void {
  void forget('unReadNewsCount');
  if (newestTime > 0) void store('latestNewsUpdateTime', newestTime);
}
