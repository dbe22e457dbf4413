import { ScreenBuilder } from '#/common/route/createScreen';
import { defineRoutes } from '#/navigator/defineRoutes';
import { App } from '#/subscription/App';
import { COMPONENT_ID } from '#/subscription/COMPONENT_ID';
import { createConfigStore } from '#/subscription/store/configureStore';

export default defineRoutes(COMPONENT_ID, {
  mainScreen: ScreenBuilder(App, 'subscription').store(createConfigStore()).create(),
  restScreens: [],
});
