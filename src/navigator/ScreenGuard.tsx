import { Component, type ReactNode } from 'react';

interface ScreenGuardProps {
  /** What the children are drawn from: with another one they are tried again. */
  source?: unknown;
  /** What stands in the place of what has failed. */
  instead: (retry: () => void) => ReactNode;
  children: ReactNode;
}

interface State {
  hasFailed: boolean;
  source: unknown;
}

/** Catches what goes wrong while a screen draws: on a phone, an error that nobody catches ends the whole app. */
export class ScreenGuard extends Component<ScreenGuardProps, State> {
  override state: State = { hasFailed: false, source: this.props.source };

  static getDerivedStateFromProps({ source }: ScreenGuardProps, state: State) {
    return source === state.source ? null : { hasFailed: false, source };
  }

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  private retry = () => this.setState({ hasFailed: false });

  override render() {
    const { instead, children } = this.props;
    return this.state.hasFailed ? instead(this.retry) : children;
  }
}
