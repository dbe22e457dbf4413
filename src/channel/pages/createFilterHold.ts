import type { LayoutRectangle, NativeScrollEvent } from 'react-native';

/** When no more than this of the filters shows, their bar takes their place. */
const REST = 24;
/** So long (ms) the filters that were asked for stay at the top, while what stands above them still arrives. */
const HELD_FOR = 10_000;

/** Brings the filters of a list to its top, and holds them there until the user goes elsewhere. */
export function createFilterHold(scrollTo: (offset: number, animated: boolean) => void) {
  let [top, height] = [0, 0];
  let heldUntil = 0;
  let reached = 0;

  const go = (animated: boolean) => {
    if (height > 0) scrollTo(top, animated);
  };
  const isHeld = () => Date.now() < heldUntil;
  const release = () => {
    heldUntil = 0;
  };
  return {
    isHeld,
    release,
    show: (animated: boolean) => {
      heldUntil = animated ? Date.now() + HELD_FOR : 0;
      go(animated);
    },
    /** Something has moved the filters, or made room for them. */
    hold: (filters?: LayoutRectangle) => {
      if (filters) [top, height] = [filters.y, filters.height];
      if (isHeld()) go(true);
    },
    /** Tells whether they are out of sight. */
    scrolled: ({ contentOffset: { y }, contentSize, layoutMeasurement }: NativeScrollEvent) => {
      // As long as they are still to be drawn, nobody has passed them.
      const arePassed = height > 0 && top + height - REST < y;
      // By keys, a wheel, a screen reader or the status bar somebody goes elsewhere without a drag. By itself the list moves
      // up when it has grown shorter, and on an iPhone to make room for the sign that it loads.
      const isBack = y >= 0 && y < top - 1 && y < contentSize.height - layoutMeasurement.height - 1;
      if (y > reached ? arePassed : y < reached && isBack) release();
      reached = y;
      return arePassed;
    },
  };
}
