import { Arrow } from '#/common/views/widget/shape/Arrow';

/** The drawn shapes by name. */
export const Shape = { Arrow };
