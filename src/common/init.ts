import type { ComponentType } from 'react';
import { AppRegistry } from 'react-native';

/** Registers a bundle's root under the name by which the host starts it. */
export function init(appComponentGenerator: () => ComponentType): void {
  AppRegistry.registerComponent('QzReactProject', () => {
    if (!('qzHost' in globalThis))
      throw new Error('The host puts its object on the global scope first, as qzHost');
    return appComponentGenerator();
  });
}
