/*
 * Where an underline stands and how far a row of tabs is scrolled while pages move. All lengths count from the
 * edge where the row begins: the left one, or the right one where the language runs that way.
 */

export interface TabMeasurement {
  left: number;
  right: number;
  width: number;
  height: number;
}

/** A measurement from the left edge of a row, told from its right edge, and the other way round. */
export function mirrored(tab: TabMeasurement, rowWidth: number): TabMeasurement {
  return { ...tab, left: rowWidth - tab.right, right: rowWidth - tab.left };
}

/** The pager's place between two tabs, as the tab before it and the part of the way to the next one. */
export function splitPosition(value: number): { position: number; fraction: number } {
  const position = Math.floor(value);
  return { position, fraction: value - position };
}

export const between = (from: number, to: number, fraction: number) => (1 - fraction) * from + fraction * to;

/** The underline spans a tab, and on its way to the next one stretches from edge to edge. */
export function underlineAt(tab: TabMeasurement, next: TabMeasurement = tab, fraction = 0) {
  const left = between(tab.left, next.left, fraction);
  return { left, width: between(tab.right, next.right, fraction) - left };
}

/** How far a row is scrolled to keep the current place in the middle of a bar. */
export function scrollTarget(
  barWidth: number,
  tab: TabMeasurement,
  next: TabMeasurement | undefined,
  fraction: number,
): number {
  const room = barWidth - between(tab.width, next?.width ?? 0, fraction);
  return Math.max(0, tab.left + fraction * tab.width - room / 2);
}

/** How much of the way from one position to another is done, from 0 to 1; less than a tab counts as one. */
export function partOfWay(from: number, to: number, now: number): number {
  return Math.min(1, Math.abs(now - from) / Math.max(1, Math.abs(to - from)));
}
