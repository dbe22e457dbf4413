import type { ReactNode } from 'react';
import { PageState } from './PageState';
import { EmptyComponent, LoadFailComponent, LoadingComponent } from './stateViews';

export const {
  SHOW_CONTENT: COMMON_STATE_CONTENT,
  SHOW_LOADING: COMMON_STATE_LOADING,
  SHOW_EMPTY: COMMON_STATE_EMPTY,
  SHOW_LOAD_FAIL: COMMON_STATE_LOAD_FAIL,
} = PageState;

export interface CommonStateProps {
  /** A value of `PageState` or of the channel's `LoadState`; any other shows the page as loading. */
  state: number;
  retryRequest?: () => void;
}

/** Shows a page's content, or how its loading goes. */
export function CommonStateComponentNew({
  state,
  retryRequest,
  renderContent,
}: CommonStateProps & { renderContent?: () => ReactNode }) {
  switch (state) {
    case COMMON_STATE_CONTENT:
      return renderContent?.();
    case COMMON_STATE_EMPTY:
      return <EmptyComponent />;
    case COMMON_STATE_LOAD_FAIL:
      return <LoadFailComponent retryRequest={retryRequest} />;
    default:
      return <LoadingComponent />;
  }
}
