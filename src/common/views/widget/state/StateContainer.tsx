import type { ReactElement } from 'react';
import { EmptyState } from './EmptyState';
import { FailState } from './FailState';
import { LoadingState } from './LoadingState';
import { PageState } from './PageState';

type View = ReactElement | null;

export interface StateContainerProps {
  /** A value of `PageState`; any other shows the page as loading. */
  state: number | undefined;
  /** Where it is an operation, it is called only when the content is shown. */
  content: View | (() => View);
  loading?: View;
  empty?: View;
  /** The default panel cannot try again: a page that can gives its own. */
  fail?: View;
}

/** Shows the one of its elements that belongs to the state of the page. A page that shows its content loads no panel. */
export function StateContainer({ state, content, loading, empty, fail }: StateContainerProps) {
  switch (state) {
    case PageState.CONTENT:
      return typeof content === 'function' ? content() : content;
    case PageState.EMPTY:
      return empty === undefined ? <EmptyState /> : empty;
    case PageState.FAIL:
      return fail === undefined ? <FailState /> : fail;
    default:
      return loading === undefined ? <LoadingState /> : loading;
  }
}
