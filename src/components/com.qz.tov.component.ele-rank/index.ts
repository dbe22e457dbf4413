import { AppRegistry } from 'react-native';
import { createRootGenerator } from '#/navigator/createRootGenerator';
import routeConfig from './routeConfig';

const appComponentGenerator = createRootGenerator(routeConfig);

AppRegistry.registerComponent('QzReactProject', () => appComponentGenerator());
