import { decodeText } from '#/common/utils/decode';
import { COMPONENT_ID } from '#/groupstick/COMPONENT_ID';
import { IMGSMessageList } from '#/groupstick/IMGSMessageList';
import { defineRoutes } from '#/navigator/defineRoutes';

export default defineRoutes(COMPONENT_ID, {
  mainScreen: IMGSMessageList,
  restScreens: [],
  pages: {
    index: { screen: IMGSMessageList, params: ({ title }) => (title ? { title: decodeText(title) } : null) },
  },
});
