import { useEffect, useEffectEvent, useRef } from 'react';
import { isGuestMode } from '#/host/user';
import { EventType } from '../constants/EventType';
import { emit, useEvent } from '../events';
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
  const { bizContextId, bizPageProps, navigator } = props;
  const dispatch = useNewsDispatch();
  const isFetchingComplete = useNewsSelector(({ mainPage }) => mainPage.isFetchingComplete);
  const currentPage = useMainPageTab();

  const load = async () => {
    if (bizPageProps || (await isGuestMode().catch(() => false))) dispatch(noNeedFetchMyPage());
    // A page that does not know its homes shows the one that every user has.
    else await dispatch(fetchScopeParam(bizContextId)).catch(() => {});
  };
  const start = useEffectEvent(load);
  useEffect(() => void start(), []);

  // Each organisation has its own homes, and so have those who belong to none. What lies over them goes on with those
  // that it knows.
  const isOnTop = useRef(true);
  const isOutdated = useRef(false);
  const renew = () => {
    if (!isOnTop.current || !isOutdated.current) return;
    isOutdated.current = false;
    emit(EventType.MAIN_PAGE_SEGMENT_INDEX_CHANGE, 0);
    void load();
  };
  useEvent('LOGIN_STATE_CHANGE', () => {
    isOutdated.current = true;
    renew();
  });
  useEvent('NAVIGATOR_ROUTE_ON_FOCUS', (key) => {
    isOnTop.current = key === navigator.navigationState.key;
    renew();
  });

  if (!isFetchingComplete) return <LoadingView />;
  return <NewsSection key={currentPage} {...props} index={currentPage} reload={load} />;
}

MainPage.renderTitle = (_passProps: PassProps['MainPage'], _navigator: unknown, overRideTitle?: string) => (
  <MainPageTitleView overRideTitle={overRideTitle} />
);
MainPage.renderSegmented = () => <MainPageShopDropDownView />;
MainPage.renderHeaderRight = (
  _passProps: PassProps['MainPage'],
  navigator: ScreenProps<'MainPage'>['navigator'],
  bizContextId?: string,
) => <MainPageRightView navigator={navigator} bizContextId={bizContextId} />;
