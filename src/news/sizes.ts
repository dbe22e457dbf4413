/* Proportions that several screens share. */

/** The picture of a news that is as wide as its row. */
export const WIDE_PICTURE = { width: '100%', aspectRatio: 640 / 188 } as const;

/** Width to height of the pictures above a list. */
export const BANNER_RATIO = 64 / 37;
