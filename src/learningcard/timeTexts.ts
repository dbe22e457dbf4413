import { readTime } from '#/common/utils/readTime';
import type { ResourceItem } from './records';
import { Lang } from './texts';

const STATUS = { 1: Lang.waiting, 2: Lang.doing, 3: Lang.end };

export interface TimeTexts {
  status?: string;
  /** When it begins or ends, in full. */
  time?: string;
  /** The same, short enough to stand behind the status. */
  shortTime?: string;
}

/** What has not begun says when it begins, everything else when it ends. */
export function timeTexts({ time_status, start_time, end_time }: ResourceItem): TimeTexts {
  if (!time_status) return {};
  const status = STATUS[time_status];
  const isAhead = time_status === 1;
  const moment = readTime(isAhead ? start_time : end_time);
  if (!moment) return { status };
  return {
    status,
    time: `${isAhead ? Lang.startFrom : Lang.endWhen}${moment.format('YYYY-MM-DD HH:mm')}`,
    shortTime: ` ${moment.format('MM-DD HH:mm')}${isAhead ? Lang.startShort : Lang.endShort}`,
  };
}
