import { useEffect, useEffectEvent } from 'react';
import { useRetry } from '#/common/utils/useRetry';
import type { PassProps, ScreenProps } from '../navigator';
import { useNewsDispatch, useNewsSelector } from '../store/configureStore';
import { fetchScopeParam, noNeedFetchMyPage } from '../store/mainPageActions';
import { LoadingView } from '../views/LoadingView';
import { MainPageRightView } from './MainPageRightView';
import { MainPageShopDropDownView } from './MainPageShopDropDownView';
import { MainPageTitleView } from './MainPageTitleView';
import { NewsSection } from './NewsSection';
import { useMainPageTab } from './useMainPageTab';

/** The news homes of the user's organisation, one at a time. */
export function MainPage(props: ScreenProps<'MainPage'>) {
  const { bizContextId, bizPageProps } = props;
  const dispatch = useNewsDispatch();
  const isFetchingComplete = useNewsSelector(({ mainPage }) => mainPage.isFetchingComplete);
  const currentPage = useMainPageTab();
  const isHomeThere = useNewsSelector(({ sectionList }) => sectionList[currentPage]?.isFetchingComplete);
  const knowsHomes = useNewsSelector(({ mainPage }) => mainPage.data.length > 0);

  const load = async () => {
    if (bizPageProps) dispatch(noNeedFetchMyPage());
    // A page that does not know its homes shows the one that every user has.
    else await dispatch(fetchScopeParam(bizContextId)).catch(() => {});
  };
  const start = useEffectEvent(load);
  useEffect(() => void start(), []);
  // A session that had run out may have kept the homes away. Whoever reads already is not disturbed.
  useRetry(isFetchingComplete && !knowsHomes && !isHomeThere ? () => void load() : undefined);

  if (!isFetchingComplete) return <LoadingView />;
  return <NewsSection key={currentPage} {...props} index={currentPage} reload={load} />;
}

MainPage.isPerUser = true;
MainPage.renderTitle = (_passProps: PassProps['MainPage'], _navigator: unknown, overRideTitle?: string) => (
  <MainPageTitleView overRideTitle={overRideTitle} />
);
MainPage.renderSegmented = () => <MainPageShopDropDownView />;
MainPage.renderHeaderRight = (
  _passProps: PassProps['MainPage'],
  navigator: ScreenProps<'MainPage'>['navigator'],
  bizContextId?: string,
) => <MainPageRightView navigator={navigator} bizContextId={bizContextId} />;
