import isEmpty from 'lodash/isEmpty';
import type { ReactElement } from 'react';
import { State } from '#/common/store/State';
import { PageState } from '#/common/views/widget/state/PageState';
import { EmptyPanel, FailPanel, LoadingPanel } from '#/common/views/widget/state/panels';
import { StateContainer } from '#/common/views/widget/state/StateContainer';
import { HostRefusal } from '#/host/hostAnswer';
import { LangComponent } from '../texts';

export interface CommonStateProps {
  /** A value of `PageState`. */
  state: number;
  /** Why the loading has failed. */
  error?: unknown;
  renderContent: () => ReactElement | null;
  retryRequest: () => void;
  /** The same without a message. */
  retryQuietly?: () => void;
}

/** Shows a page's content, or how its loading goes. */
export function CommonStateComponent({
  state,
  error,
  renderContent,
  retryRequest,
  retryQuietly,
}: CommonStateProps) {
  const refusal = error instanceof HostRefusal ? error.reason : undefined;
  return (
    <StateContainer
      state={state}
      content={renderContent}
      loading={<LoadingPanel text={LangComponent.loading} />}
      empty={<EmptyPanel title={LangComponent.noData} message={LangComponent.noDataTip} />}
      fail={
        <FailPanel
          title={refusal || LangComponent.networkError}
          message={refusal ? undefined : LangComponent.networkErrorTip}
          buttonText={LangComponent.retry}
          onRetry={retryRequest}
          onRenewal={retryQuietly}
        />
      }
    />
  );
}

/** What is there already stays in sight while it loads anew. */
export function fromLoadState(loadState: number | undefined, data: unknown): number {
  const isShown = loadState !== State.FAIL && !isEmpty(data);
  return isShown ? PageState.CONTENT : PageState.fromLoadState(loadState, data);
}
