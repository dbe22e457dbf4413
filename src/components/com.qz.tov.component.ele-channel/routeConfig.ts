import { App } from '#/channel/App';
import { COMPONENT_ID } from '#/channel/constants/COMPONENT_ID';
import { createConfigStore } from '#/channel/store/configureStore';
import { ScreenBuilder } from '#/common/route/createScreen';
import { defineRoutes } from '#/navigator/defineRoutes';

export default defineRoutes(COMPONENT_ID, {
  mainScreen: ScreenBuilder(App, 'channel').store(createConfigStore()).create(),
  restScreens: [],
});
