import type { Look } from './looks';

/** How items can be laid out: in a strip that scrolls sideways, in columns, or one below the other. */
export const DISPLAY_TYPE_ROW = 1;
export const DISPLAY_TYPE_MULTI = 2;
export const DISPLAY_TYPE_SINGLE = 3;

export interface Arrangement {
  /** "vertical" for a grid; all else is a strip. */
  displayType?: string;
  /** Of a grid. */
  rowNum?: number;
  columnNum?: number;
  /** The most items that a strip shows. */
  displayNum?: number;
  /** How wide the window of a tablet is. Without it, as its longer side: it is laid out for being held across. */
  swith?: number;
}

export interface Measures {
  displayType: typeof DISPLAY_TYPE_ROW | typeof DISPLAY_TYPE_MULTI | typeof DISPLAY_TYPE_SINGLE;
  /** Of all items together, with what stands around them. */
  width: number;
  itemWidth: number;
  /** How round the corners of the covers are. */
  corner: number;
  /** How many items are shown at most. */
  most: number;
}

export function measure(
  { frame, gap, across, aside, corner, gridCorner }: Look,
  { displayType, rowNum = 0, columnNum = 0, displayNum = 0, swith = 0 }: Arrangement,
  window: { width: number; height: number },
): Measures {
  const wide = swith > 0 ? swith : Math.max(window.width, window.height);
  const width = frame === 'tablet' ? wide : window.width;
  if (displayType !== 'vertical') {
    const itemWidth = (width - aside) / across;
    return { displayType: DISPLAY_TYPE_ROW, width, itemWidth, corner, most: displayNum };
  }
  return {
    displayType: columnNum > 1 ? DISPLAY_TYPE_MULTI : DISPLAY_TYPE_SINGLE,
    width,
    itemWidth: (width - gap) / columnNum - gap,
    corner: gridCorner,
    most: rowNum * columnNum,
  };
}
