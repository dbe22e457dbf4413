const STEP = 1024;
const UNITS = ['Bytes', 'KB', 'MB', 'GB', 'TB', 'PB', 'EB', 'ZB', 'YB'];

/** Bytes in the largest unit that leaves at least 1; nothing for nothing. */
export function getReadableFileSizeString(size: number | string | undefined): string {
  const bytes = Number(size);
  if (!(bytes >= 1)) return '';
  const exponent = Math.min(Math.floor(Math.log(bytes) / Math.log(STEP)), UNITS.length - 1);
  const value = bytes / STEP ** exponent;
  return `${exponent === 0 ? value : value.toFixed(2)} ${UNITS[exponent]}`;
}
