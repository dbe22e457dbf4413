import { ScreenBuilder } from '#/common/route/createScreen';
import { defineRoutes } from '#/navigator/defineRoutes';
import { App } from '#/rank/App';
import { COMPONENT_ID } from '#/rank/COMPONENT_ID';
import { createConfigStore } from '#/rank/store/configureStore';

export default defineRoutes(COMPONENT_ID, {
  mainScreen: ScreenBuilder(App, 'rank').store(createConfigStore()).create(),
  restScreens: [],
});
