import { Component } from 'react';
import type { Navigation, ScreenHooks, ScreenOptions, ScreenProps } from './types';

/** The base of screens written by hand. */
export class QZNavigatorScreen<Props extends ScreenProps = ScreenProps, State = unknown>
  extends Component<Props, State>
  implements ScreenHooks
{
  static screenName: string;
  static qzNavigationOptions?: ScreenOptions;

  navigation: Navigation;

  constructor(props: Props) {
    super(props);
    this.navigation = props.navigation;
  }

  screenDidAppear(): void {}

  screenDidDisappear(): void {}
}
