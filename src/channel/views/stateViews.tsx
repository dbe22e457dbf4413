import { EmptyPanel, FailPanel, LoadingPanel } from '#/common/views/widget/state/panels';
import { LangComponent } from '../texts';

/* What stands in the place of a page's content. */

export function LoadingComponent() {
  return <LoadingPanel text={LangComponent.loading} />;
}

export function EmptyComponent() {
  return <EmptyPanel title={LangComponent.noData} message={LangComponent.noDataTip} />;
}

export function LoadFailComponent({ retryRequest }: { retryRequest?: () => void }) {
  return (
    <FailPanel
      title={LangComponent.networkError}
      message={LangComponent.uploadLog}
      buttonText={LangComponent.retry}
      onRetry={retryRequest}
    />
  );
}
