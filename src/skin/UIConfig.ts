import { hasNotch, isIOS } from '#/host/platform';

/**
 * Heights that bars are laid out by. On iOS a page also lies behind the status bar, which is higher beside a notch;
 * such a phone has a bar of its own along the lower edge, too.
 */
export const UIConfig = {
  APPBAR_HEIGHT: isIOS() ? 44 : 48,
  STATUSBAR_HEIGHT: hasNotch() ? 44 : 20,
  HOMEBAR_HEIGHT: hasNotch() ? 34 : 0,
};
