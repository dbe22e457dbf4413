import { EmptyPanel, FailPanel, LoadingPanel } from '#/common/views/widget/state/panels';
import { LoadState, type LoadStateValue } from './store/LoadState';
import { LangComponent } from './texts';

interface CommonStateProps {
  /** How the page's load goes on. One that succeeded shows here only if it has brought nothing. */
  state: LoadStateValue;
  retryRequest: () => void;
}

/** Stands in the place of a page's content, and says why. */
export function CommonStateComponent({ state, retryRequest }: CommonStateProps) {
  switch (state) {
    case LoadState.LOAD_SUCCESS:
      return <EmptyPanel title={LangComponent.noSubDataForYou} />;
    case LoadState.LOAD_FAIL:
      return (
        <FailPanel
          title={LangComponent.networkError}
          message={LangComponent.uploadLog}
          buttonText={LangComponent.retry}
          onRetry={retryRequest}
        />
      );
    default:
      return <LoadingPanel text={LangComponent.waitLoading} />;
  }
}
