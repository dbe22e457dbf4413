/*
 * The way to a page that is not the next one. Sliding past all pages between would show a blur of pages that
 * nobody asked for, so the page left behind trades places with the target's neighbour while the switch lasts:
 * two pages slide, whatever the distance.
 */

export interface Detour {
  from: number;
  /** The target's neighbour, on the side that the switch comes from. */
  beside: number;
  to: number;
}

/** The page that stands at a place of the strip; asked for a page, the place that it stands at. */
export function tradedPlace(at: number, detour?: Detour): number {
  if (at === detour?.from) return detour.beside;
  if (at === detour?.beside) return detour.from;
  return at;
}

/** The pager's position in tabs: the slide past two pages stands for the whole way between their tabs. */
export function positionAt(slot: number, detour?: Detour): number {
  if (!detour) return slot;
  const { from, beside, to } = detour;
  const left = (to - slot) / (to - beside);
  return left <= 0 ? slot : to - Math.min(left, 1) * (to - from);
}
