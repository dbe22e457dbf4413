import { hasNotch } from '#/host/platform';

/** Heights that bars are laid out by; on iOS a page also lies behind the status bar, which is higher beside a notch. */
export const UIConfig = { APPBAR_HEIGHT: 44, STATUSBAR_HEIGHT: hasNotch() ? 44 : 20 };
