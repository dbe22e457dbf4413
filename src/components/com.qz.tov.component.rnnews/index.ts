import { init } from '#/common/init';
import { createRootGenerator } from '#/navigator/createRootGenerator';
import { withNewsStore } from '#/news/App';
import routeConfig from './routeConfig';

init(withNewsStore(createRootGenerator(routeConfig)));
