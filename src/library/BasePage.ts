import { Component } from 'react';
import type { NavigationParams, ScreenProps } from '#/navigator/types';

/** The base of pages that open other screens. Subclasses call its mount and unmount steps in their own. */
export class BasePage<Props extends ScreenProps = ScreenProps, State = object> extends Component<
  Props,
  State
> {
  override componentDidMount(): void {}

  override componentWillUnmount(): void {}

  go(screenName: string, params?: NavigationParams): void {
    this.props.navigation.push(screenName, params);
  }

  goBack(): void {
    this.props.navigation.goBack();
  }
}
