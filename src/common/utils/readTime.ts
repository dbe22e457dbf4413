import dayjs, { type Dayjs } from 'dayjs';

/** A time as the services tell it, in the phone's own zone; nothing for what is no time. */
export function readTime(time: string | number | undefined): Dayjs | undefined {
  // Script engines may not read an offset such as "+0800".
  const readable = typeof time === 'string' ? time.replace(/([+-]\d\d)(\d\d)$/, '$1:$2') : time;
  const moment = dayjs(readable || null);
  return moment.isValid() ? moment : undefined;
}
