import { Dimensions } from 'react-native';

/* Sizes that several screens make from the window, as it was when the component started. */

const { width, height } = Dimensions.get('window');

export const WINDOW = { width, height };

/** The picture of a news that is as wide as its row. */
export const WIDE_PICTURE = { width: width - 20, height: ((width - 20) / 640) * 188 };

/** Width to height of the pictures above a list. */
export const BANNER_RATIO = 64 / 37;

/** A cell of the section grids: three in a row. */
export const CELL_WIDTH = (width - 40) / 3;

/** How far down the picture of an empty screen stands. */
export const EMPTY_PICTURE_TOP = Math.floor(height / 7);
