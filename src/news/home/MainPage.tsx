import { useEffect, useEffectEvent, useState } from 'react';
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
  const hasHomeFailed = useNewsSelector(({ sectionList }) => sectionList[currentPage]?.ViewState === 'ERROR');
  const [hasFailed, setFailed] = useState(false);

  const load = async (isRetry = false) => {
    if (bizPageProps) return void dispatch(noNeedFetchMyPage());
    try {
      await dispatch(fetchScopeParam(bizContextId, isRetry));
      setFailed(false);
    } catch {
      // A page that does not know its homes shows the one that every user has.
      setFailed(true);
    }
  };
  const start = useEffectEvent(load);
  useEffect(() => void start(), []);
  // A home that has failed, too, has all of this loaded anew.
  useRetry(hasFailed && !hasHomeFailed ? () => void load(true) : undefined);

  if (!isFetchingComplete) return <LoadingView />;
  return <NewsSection key={currentPage} {...props} index={currentPage} reload={() => load()} />;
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
