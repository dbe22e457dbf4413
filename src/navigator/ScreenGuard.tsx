import { Component, type ReactNode } from 'react';

interface ScreenGuardProps {
  /** What stands in the place of what has failed. */
  instead: (retry: () => void) => ReactNode;
  children: ReactNode;
}

/** Catches what goes wrong while a screen draws: on a phone, an error that nobody catches ends the whole app. */
export class ScreenGuard extends Component<ScreenGuardProps, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  private retry = () => this.setState({ hasFailed: false });

  override render() {
    const { instead, children } = this.props;
    return this.state.hasFailed ? instead(this.retry) : children;
  }
}
