import { BIZ_NAME } from '#/appmarket/BIZ_NAME';
import { createScreens } from '#/appmarket/createScreens';
import { defineRoutes } from '#/navigator/defineRoutes';

const { appDetail, rank, openPlatformDetail, comments, addComment } = createScreens();

export default defineRoutes(BIZ_NAME, {
  mainScreen: appDetail,
  restScreens: [rank, openPlatformDetail, comments, addComment],
  pages: {
    detail: { screen: appDetail, params: ({ id }) => ({ id }) },
    rank: { screen: rank, params: ({ showIndex = 0 }) => ({ showIndex }) },
    openPlatform: {
      screen: openPlatformDetail,
      params: ({ aid, launch_url, os }) => ({ aid, launch_url, os }),
    },
  },
});
