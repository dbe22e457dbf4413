import { App } from '#/channel/App';
import { COMPONENT_ID } from '#/channel/constants/COMPONENT_ID';
import { PreviewPage } from '#/channel/pages/PreviewPage';
import { createConfigStore } from '#/channel/store/configureStore';
import { createScreen, ScreenBuilder } from '#/common/route/createScreen';
import { defineRoutes } from '#/navigator/defineRoutes';

const preview = ScreenBuilder(PreviewPage, 'preview').store(createConfigStore()).create();

export default defineRoutes(COMPONENT_ID, {
  mainScreen: createScreen(App, 'channel'),
  restScreens: [preview],
  pages: { preview: { screen: preview, params: () => ({}) } },
});
