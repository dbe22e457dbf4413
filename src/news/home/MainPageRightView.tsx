import type { NewsNavigator } from '../navigator';
import { useNewsSelector } from '../store/configureStore';
import { HomeButtons } from './HomeButtons';
import { useMainPageTab } from './useMainPageTab';

export interface MainPageRightViewProps {
  navigator: NewsNavigator;
  /** Stands in for a tab without one. */
  bizContextId?: string;
}

/** The header's buttons go with the tab that the main page shows. */
export function MainPageRightView({ navigator, bizContextId }: MainPageRightViewProps) {
  const { isFetchingComplete, data } = useNewsSelector(({ mainPage }) => mainPage);
  const tab = data[useMainPageTab()];
  if (!isFetchingComplete) return null;
  return (
    <HomeButtons
      navigator={navigator}
      bizContextId={tab?.bizContextId || bizContextId}
      // With several homes each has that button in a title bar of its own.
      index={data.length > 1 ? undefined : 0}
    />
  );
}
