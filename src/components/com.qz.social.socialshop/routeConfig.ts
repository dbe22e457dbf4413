import { createScreen } from '#/common/route/createScreen';
import { defineRoutes } from '#/navigator/defineRoutes';
import { App } from '#/socialshop/App';
import { COMPONENT_ID } from '#/socialshop/COMPONENT_ID';

export default defineRoutes(COMPONENT_ID, { mainScreen: createScreen(App, 'shop'), restScreens: [] });
