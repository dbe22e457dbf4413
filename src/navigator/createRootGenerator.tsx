import { QZStackNavigator } from './QZStackNavigator';
import type { RouteConfig } from './types';

/** Gives a bundle its `appComponentGenerator`, which builds the root each time the host asks for it. */
export function createRootGenerator({ chooseFirst, ...screens }: RouteConfig) {
  return function appComponentGenerator() {
    chooseFirst?.();
    return function Root() {
      return <QZStackNavigator {...screens} />;
    };
  };
}
