import { createScreens } from '#/appmarket/createScreens';
import { init } from '#/common/init';
import { createRootGenerator } from '#/navigator/createRootGenerator';
import { ScreenWrapper } from '#/navigator/ScreenWrapper';
import { GalleryHome } from './GalleryHome';
import { SHOWS } from './shows';

const { comments, addComment } = createScreens();
const restScreens = [...SHOWS, ScreenWrapper, comments, addComment];

init(createRootGenerator({ mainScreen: GalleryHome, restScreens }));
