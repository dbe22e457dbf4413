import { PixelRatio } from 'react-native';
import { isRecord, readRecord } from '#/host/json';

/* The library's text sizes, and their scaling to the font level that the user chose in the host. */

export * from '#/skin/FontSize';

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

/** Asks the host; rejects where it has no font levels. */
export function getCurrentLevel(): Promise<number> {
  return new Promise((resolve, reject) => {
    const service = globalThis.qzHost.QzInstances.im_fontSize;
    if (!service) throw new Error('The host has no font levels');
    service.getCurrentLevel(
      (answer) => {
        const level = Number((isRecord(answer) ? answer : readRecord(answer))?.level);
        if (Number.isFinite(level)) resolve(level);
        else reject(new Error('The font level is no number'));
      },
      (reason) => reject(new Error(String(reason))),
    );
  });
}

/** From now on `getFontSize` answers for this level. */
export function setCurrentLevel(level: number): void {
  current = level;
}

export function getFontSize(size: number): number {
  return Math.round(size * (1 + (current - STANDARD_LEVEL) * STEP));
}
