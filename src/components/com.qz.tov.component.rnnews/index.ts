import { init } from '#/common/init';
import { createRootGenerator } from '#/navigator/createRootGenerator';
import routeConfig from './routeConfig';

init(createRootGenerator(routeConfig));
