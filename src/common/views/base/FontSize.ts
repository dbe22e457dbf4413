import { PixelRatio } from 'react-native';

/* The library's text sizes, and their scaling to the font level that the user chose in the host. */

export * from '#/skin/FontSize';
export { getFontLevel as getCurrentLevel } from '#/host/fontLevel';

/** How many times larger than usual texts become with the system's setting. What holds a text has room for it. */
export const MOST_ENLARGED = 1.35;

/** How large something is that grows with its text, but cannot be laid out by it. */
export function enlarged(size: number): number {
  return size * Math.min(PixelRatio.getFontScale(), MOST_ENLARGED);
}

const STANDARD_LEVEL = 1;
/** What each level adds to a size, in parts of it. */
const STEP = 0.125;

let current = STANDARD_LEVEL;

/** From now on `getFontSize` answers for this level. */
export function setCurrentLevel(level: number): void {
  current = level;
}

export function getFontSize(size: number): number {
  return Math.round(size * (1 + (current - STANDARD_LEVEL) * STEP));
}
