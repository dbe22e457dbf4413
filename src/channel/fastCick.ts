import { createTapGuard } from '#/common/utils/createTapGuard';

/** The one tap guard of all channel pages: true means that the tap is to be dropped. The cards have their own. */
export const fastCick = createTapGuard(600);
