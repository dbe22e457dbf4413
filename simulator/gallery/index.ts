import { init } from '#/common/init';
import { createRootGenerator } from '#/navigator/createRootGenerator';
import { ScreenWrapper } from '#/navigator/ScreenWrapper';
import { GalleryHome } from './GalleryHome';
import { SHOWS } from './shows';

init(createRootGenerator({ mainScreen: GalleryHome, restScreens: [...SHOWS, ScreenWrapper] }));
