/** The colours that a channel gives to what it shows; for a missing one each widget has its own. */
export interface TabColor {
  priceMainColor?: string;
  freeMainColor?: string;
  timeMainColor?: string;
  unitMainColor?: string;
  desMainColor?: string;
  resourceTagColor?: string;
  resourceTagColor2?: string;
  moreButtonSelectColor?: string;
  tagButtonMainColor?: string;
}
