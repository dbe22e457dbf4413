import { Arrow } from './Arrow';

/** The drawn shapes by name. */
export const Shape = { Arrow };
