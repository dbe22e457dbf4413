import dayjs from 'dayjs';
import { LangComponent } from './texts';

const MINUTE = 60;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;
const MOST_DAYS = 7;

/** As far as the seconds: "2019-05-06T10:20:30". What follows is a fraction and a zone. */
const LENGTH = 19;

/**
 * How many seconds ago a time of the services was, below zero for one to come; NaN where it cannot be read. Their
 * times count as times of the phone's own zone, and so does the server's clock: the zones cancel out.
 */
export function secondsSince(time: string): number {
  return dayjs().diff(dayjs(time.slice(0, LENGTH)), 'second', true);
}

/** How long ago something was, in words. `deltaTimeStamp` is what the server's clock is ahead, in seconds. */
export function convertToDeltaTimeString(time: string | undefined, deltaTimeStamp = 0): string {
  const age = time ? secondsSince(time) + deltaTimeStamp : NaN;
  if (Number.isNaN(age)) return LangComponent.sevenDaysAgo;
  if (age < MINUTE) return LangComponent.justNow;
  if (age < HOUR) return `${Math.floor(age / MINUTE)}${LangComponent.minuteAgo}`;
  if (age < DAY) return `${Math.floor(age / HOUR)}${LangComponent.hourAgo}`;
  return `${Math.min(Math.floor(age / DAY), MOST_DAYS)}${LangComponent.dayAgo}`;
}
