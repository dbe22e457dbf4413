import { NotFound } from '#/navigator/NotFound';
import type { RouteConfig } from '#/navigator/types';

const routeConfig: RouteConfig = { mainScreen: NotFound, restScreens: [] };

export default routeConfig;
