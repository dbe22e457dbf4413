/** Heights that bars are laid out by; on iOS a page also lies behind the status bar. */
export const UIConfig = { APPBAR_HEIGHT: 44, STATUSBAR_HEIGHT: 20 } as const;
