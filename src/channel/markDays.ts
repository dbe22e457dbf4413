import dayjs, { type Dayjs } from 'dayjs';
import { readTime } from '#/common/utils/readTime';
import type { PreviewItem } from './records';

/** When it takes place, or can be joined first. What has no time counts as now. */
export function previewTime({ start_time, enroll_start_time }: PreviewItem): Dayjs {
  return readTime(start_time || enroll_start_time) ?? dayjs();
}

/** Marks where in the list a day begins and ends. An item whose marks are right stays the same record. */
export function markDays(items: readonly PreviewItem[]): readonly PreviewItem[] {
  const days = items.map((item) => previewTime(item).format('YYYY-MM-DD'));
  return items.map((item, index) => {
    const isShowTime = days[index] !== days[index - 1];
    const isLast = days[index] !== days[index + 1];
    const isMarked = item.isShowTime === isShowTime && item.isLast === isLast;
    return isMarked ? item : { ...item, isShowTime, isLast };
  });
}
