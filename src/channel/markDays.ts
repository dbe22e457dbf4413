import dayjs, { type Dayjs } from 'dayjs';
import type { PreviewItem } from './records';

/** When it takes place, or can be joined first. What has no time counts as now. */
export function previewTime({ start_time, enroll_start_time }: PreviewItem): Dayjs {
  return dayjs(start_time || enroll_start_time || undefined);
}

/** Marks where in the list a day begins and ends. */
export function markDays(items: readonly PreviewItem[]): readonly PreviewItem[] {
  const days = items.map((item) => previewTime(item).format('YYYY-MM-DD'));
  return items.map((item, index) => ({
    ...item,
    isShowTime: days[index] !== days[index - 1],
    isLast: days[index] !== days[index + 1],
  }));
}
