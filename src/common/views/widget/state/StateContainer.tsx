import type { ReactElement } from 'react';
import { EmptyState } from './EmptyState';
import { FailState } from './FailState';
import { LoadingState } from './LoadingState';
import { PageState } from './PageState';

// One element of each for all pages of a bundle: it never needs to be drawn again.
const LOADING = <LoadingState />;
const EMPTY = <EmptyState />;
const FAIL = <FailState />;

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

/** Shows the one of its elements that belongs to the state of the page. */
export function StateContainer({
  state,
  content,
  loading = LOADING,
  empty = EMPTY,
  fail = FAIL,
}: StateContainerProps) {
  switch (state) {
    case PageState.CONTENT:
      return typeof content === 'function' ? content() : content;
    case PageState.EMPTY:
      return empty;
    case PageState.FAIL:
      return fail;
    default:
      return loading;
  }
}
