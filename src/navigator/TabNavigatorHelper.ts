import { NavigatorHelper } from './NavigatorHelper';

/** A tab's options are shown as they stand. */
export class TabNavigatorHelper extends NavigatorHelper {
  convertOptions() {
    return this._navigationOptions;
  }
}
