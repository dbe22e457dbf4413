import { useEffect, useEffectEvent } from 'react';
import { isGuestMode } from '#/host/user';
import { CmpConfigKey, isOn } from '../constants/CmpConfigKey';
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
  const properties = useNewsSelector(({ config }) => config.properties);
  const currentPage = useMainPageTab();

  const start = useEffectEvent(async () => {
    if (bizPageProps || (await isGuestMode().catch(() => false))) dispatch(noNeedFetchMyPage());
    // A page that does not know its homes shows the one that every user has.
    else await dispatch(fetchScopeParam(bizContextId)).catch(() => {});
  });
  useEffect(() => void start(), []);

  // Before the configuration is there, rows would show figures that it may hide.
  if (!isFetchingComplete || !properties) return <LoadingView />;
  return (
    <NewsSection
      key={currentPage}
      shouldHideInteraction={isOn(properties[CmpConfigKey.HIDE_INTERACTION])}
      {...props}
      index={currentPage}
    />
  );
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
