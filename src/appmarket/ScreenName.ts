/** By these names the screens of the app market open each other. */
export const ScreenName = {
  APP_DETAIL: 'APP_DETAIL',
  RANK: 'RANK',
  OPEN_PLAT_DETAIL: 'OPEN_PLAT_DETAIL',
  COMMENT: 'COMMENT',
  ADD_COMMENT: 'ADD_COMMENT',
} as const;
