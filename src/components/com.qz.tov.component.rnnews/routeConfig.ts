import { defineRoutes } from '#/navigator/defineRoutes';
import { COMPONENT_ID } from '#/news/constants/COMPONENT_ID';
import { NewsScreen } from '#/news/NewsScreen';

export default defineRoutes(COMPONENT_ID, { mainScreen: NewsScreen, restScreens: [] });
