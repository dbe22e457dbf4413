import type { Attached } from '../addresses';

const HEIGHT = 240;

/** How large a picture shows whose own size is told in words. One that has none there shows as a square. */
export function displaySize({ width, height }: Attached, windowWidth: number) {
  const told = Number(width) / Number(height);
  const ratio = told > 0 && Number.isFinite(told) ? told : 1;
  const shown = Math.min(HEIGHT * ratio, (2 * (windowWidth - 20)) / 3);
  return { width: shown, height: shown / ratio };
}
