import { isRTL } from '#/host/platform';

/**
 * The toolkit counts the offset of a horizontal scroll view from the left in every direction, while its
 * content begins at the right where the language runs that way. Turns either offset into the other.
 */
export function fromOtherEdge(offset: number, contentWidth: number, viewWidth: number): number {
  return isRTL() ? contentWidth - viewWidth - offset : offset;
}
