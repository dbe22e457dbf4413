import { defineRoutes } from '#/navigator/defineRoutes';
import { NotFound } from '#/navigator/NotFound';

export default defineRoutes('com.qz.tov.component.rnnews', { mainScreen: NotFound, restScreens: [] });
