import { defineRoutes } from '#/navigator/defineRoutes';
import { NotFound } from '#/navigator/NotFound';

export default defineRoutes('com.qz.social.socialshop', { mainScreen: NotFound, restScreens: [] });
