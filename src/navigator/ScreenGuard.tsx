import { Component, type ReactNode } from 'react';
import { FailState } from '#/common/views/widget/state/FailState';

interface ScreenGuardProps {
  /** The way out of a screen that drew its own and has failed. */
  bar: ReactNode;
  children: ReactNode;
}

/** Catches what goes wrong while a screen draws: on a phone, an error that nobody catches ends the whole app. */
export class ScreenGuard extends Component<ScreenGuardProps, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override render() {
    const { bar, children } = this.props;
    if (!this.state.hasFailed) return children;
    return (
      <>
        {bar}
        <FailState title="页面出现故障" action={() => this.setState({ hasFailed: false })} />
      </>
    );
  }
}
