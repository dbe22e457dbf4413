import { useNewsSelector } from '../store/configureStore';
import { ListTitleView } from './ListTitleView';

/** The main page has a title where it has no tabs to choose from. */
export function MainPageTitleView({ overRideTitle }: { overRideTitle?: string }) {
  const { isFetchingComplete, data } = useNewsSelector(({ mainPage }) => mainPage);
  if (!isFetchingComplete || data.length > 1) return null;
  return <ListTitleView index={0} overRideTitle={overRideTitle} />;
}
