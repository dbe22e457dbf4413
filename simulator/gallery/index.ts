import { AppRegistry } from 'react-native';
import { createRootGenerator } from '#/navigator/createRootGenerator';
import { ScreenWrapper } from '#/navigator/ScreenWrapper';
import { GalleryHome } from './GalleryHome';
import { SHOWS } from './shows';

const appComponentGenerator = createRootGenerator({
  mainScreen: GalleryHome,
  restScreens: [...SHOWS, ScreenWrapper],
});

AppRegistry.registerComponent('QzReactProject', () => appComponentGenerator());
