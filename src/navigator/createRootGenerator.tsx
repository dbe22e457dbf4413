import { QZStackNavigator } from './QZStackNavigator';
import type { RouteConfig } from './types';

/** Gives a bundle its `appComponentGenerator`, which builds the root each time the host asks for it. */
export function createRootGenerator(routeConfig: RouteConfig) {
  return function appComponentGenerator() {
    return function Root() {
      return <QZStackNavigator {...routeConfig} />;
    };
  };
}
