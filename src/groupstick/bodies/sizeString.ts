const STEP = 1024;
const UNITS = ['KB', 'MB', 'G', 'T'];

/** The size of a file in words; nothing for what is no number. */
export function sizeString(fileSize: string | undefined): string {
  const bytes = Number(fileSize?.trim() || NaN);
  if (!Number.isFinite(bytes)) return '';
  if (bytes < STEP) return `${fileSize}B`;
  const exponent = Math.min(Math.floor(Math.log2(bytes) / 10), UNITS.length);
  const tenths = Math.round((bytes / STEP ** exponent) * 10);
  return (tenths / 10).toFixed(1) + UNITS[exponent - 1];
}
