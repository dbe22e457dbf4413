import dayjs from 'dayjs';
import { readTime } from '#/common/utils/readTime';
import type { NewsItem } from './records';
import { texts } from './texts';

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

const { justNow, minuteAgo, hourAgo, today, yesterday } = texts.common;

/** When a news came out, in the words of its row: the longer ago, the more of the date. */
export function timeFormat({ publish_time }: NewsItem): string {
  if (publish_time === undefined) return '';
  const now = dayjs();
  const time = dayjs(publish_time);
  const age = now.diff(time);
  if (age < MINUTE) return justNow;
  if (age < HOUR) return `${Math.floor(age / MINUTE)}${minuteAgo}`;
  if (time.year() < now.year()) return time.format('YYYY-MM-DD HH:mm');
  if (time.isSame(now, 'day')) return today + time.format('HH:mm');
  if (time.isSame(now.subtract(1, 'day'), 'day')) return yesterday + time.format('HH:mm');
  return time.format('MM-DD HH:mm');
}

/** When a comment was written, told from now for a day. */
export function commentTime(opTime: number | string | undefined): string {
  const time = readTime(opTime);
  if (!time) return '';
  const age = dayjs().diff(time);
  if (age < 0 || age > DAY) return time.format('MM-DD HH:mm');
  if (age < MINUTE) return justNow;
  return age < HOUR ? `${Math.floor(age / MINUTE)}${minuteAgo}` : `${Math.floor(age / HOUR)}${hourAgo}`;
}

/** The whole time; the present one where there is none. */
export const formatDate = (time?: number) => dayjs(time).format('YYYY-MM-DD HH:mm:ss');

/* The rest is for other packages. */

export const convertMillsToStr = (time: number) => dayjs(time).format('M-D H:m');

/** Reads a date with its offset in hours (as in "+0800") and tells it in the zone and the form of HTTP. */
export function convertISO8601toDate(text: string): string {
  if (!text) return text;
  const offset = text.includes('Z') ? 0 : Number(text.slice(-5, -2));
  const numbers = text.replace(/\D/g, ' ').trimEnd().split(' ').map(Number);
  const [year, month, day, ...time] = numbers;
  if (year === undefined || month === undefined || day === undefined) return 'invalid date';
  const [hours = NaN, minutes = NaN, seconds = NaN] = time.length > 0 ? time : [0, 0, 0];
  return new Date(Date.UTC(year, month - 1, day, hours - offset, minutes, seconds)).toUTCString();
}
