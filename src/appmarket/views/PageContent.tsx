import type { ReactElement } from 'react';
import { texts } from '#/common/texts';
import { useRetry } from '#/common/utils/useRetry';
import { EmptyState } from '#/common/views/widget/state/EmptyState';
import { FailState } from '#/common/views/widget/state/FailState';
import { LoadingState } from '#/common/views/widget/state/LoadingState';
import { PageState } from '#/common/views/widget/state/PageState';
import { StateContainer } from '#/common/views/widget/state/StateContainer';

export interface PageContentProps {
  /** A value of `PageState`. */
  state: number;
  onRetry: () => void;
  content: ReactElement;
}

/** What a page shows below its bar: its content, or how the loading goes. */
export function PageContent({ state, onRetry, content }: PageContentProps) {
  useRetry(state === PageState.FAIL ? onRetry : undefined);
  return (
    <StateContainer
      state={state}
      loading={<LoadingState {...texts.loadingState} />}
      empty={<EmptyState {...texts.emptyState} />}
      fail={<FailState {...texts.failState} action={onRetry} />}
      content={content}
    />
  );
}
