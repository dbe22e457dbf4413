import { createTapGuard } from '#/common/utils/createTapGuard';

/** The one tap guard of all cards: true means that the tap is to be dropped. */
export const fastCick = createTapGuard(600);
