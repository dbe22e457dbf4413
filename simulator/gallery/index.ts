import { AppRegistry } from 'react-native';
import { createRootGenerator } from '#/navigator/createRootGenerator';
import { GalleryHome } from './GalleryHome';
import { SHOWS } from './shows';

const appComponentGenerator = createRootGenerator({ mainScreen: GalleryHome, restScreens: SHOWS });

AppRegistry.registerComponent('QzReactProject', () => appComponentGenerator());
