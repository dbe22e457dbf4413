import dayjs from 'dayjs';

/** A day in the phone's own zone. */
export function dateString(date: string | number | undefined): string {
  // Script engines may not read an offset such as "+0800".
  const time = typeof date === 'string' ? date.replace(/([+-]\d\d)(\d\d)$/, '$1:$2') : date;
  const day = dayjs(time || null);
  return day.isValid() ? day.format('YYYY-MM-DD') : '';
}
