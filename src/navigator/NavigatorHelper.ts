import type { ScreenOptions } from './types';

/** Makes what the header shows out of the options that a screen declares. */
export abstract class NavigatorHelper {
  protected readonly _navigationOptions: ScreenOptions;

  constructor(options: ScreenOptions) {
    this._navigationOptions = options;
  }

  abstract convertOptions(): ScreenOptions;
}
