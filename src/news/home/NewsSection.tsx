import { useEffect, useEffectEvent } from 'react';
import { RefreshControl, ScrollView, StyleSheet } from 'react-native';
import { Toast } from '#/common/views/widget/Toast';
import { CmpConfigKey, isOn } from '../constants/CmpConfigKey';
import { useEvent } from '../events';
import { CommonError } from '../list/CommonError';
import type { NewsNavigator, PassProps } from '../navigator';
import { sendUsage } from '../sendUsage';
import { useNewsDispatch, useNewsSelector } from '../store/configureStore';
import { fetchSectionList, unMountSectionList } from '../store/sectionActions';
import { texts } from '../texts';
import { LoadingView } from '../views/LoadingView';
import { NewsListEmptyCell } from '../views/NewsListEmptyCell';
import { HomeButtons } from './HomeButtons';
import { HomePager, type HomePagerProps } from './HomePager';
import { ListTitleView } from './ListTitleView';

export interface NewsSectionProps extends Omit<HomePagerProps, 'home' | 'shouldHideInteraction'> {
  /** Asks again which homes the main page has. With the answer this one loads again, too. */
  reload?: () => Promise<void>;
}

/** A news home, or the page of one of its categories. A category's page shows what the home below it has loaded. */
export function NewsSection({ reload, ...props }: NewsSectionProps) {
  const { source, parent_category_id, index } = props;
  const dispatch = useNewsDispatch();
  const home = useNewsSelector(({ sectionList }) => sectionList[index]);
  const tabs = useNewsSelector(({ mainPage }) => mainPage.data);
  const tab = tabs[index];
  const properties = useNewsSelector(({ config }) => config.properties);
  const bizContextId = tab?.bizContextId || props.bizContextId;
  const isHome = parent_category_id === '0';

  const requestData = async () => {
    sendUsage('social_news_newsList_view');
    const scope = { scopeId: tab?.scope_id, scopeType: tab?.scope_type };
    try {
      await dispatch(fetchSectionList({ index, scope, source, bizContextId }));
    } catch (error) {
      Toast.show(error instanceof CommonError ? error.message : texts.common.requestFail);
    }
  };
  const start = useEffectEvent(requestData);
  useEffect(() => {
    if (!isHome) return undefined;
    void start();
    return () => void dispatch(unMountSectionList(index));
  }, [dispatch, isHome, index, tabs]);

  // The next user has another home, which need not have this category.
  useEvent('LOGIN_STATE_CHANGE', (_, isOther) => {
    if (!isHome && isOther) props.navigator.pop();
  });

  // Before the configuration is there, rows would show figures that it may hide.
  if (!home?.isFetchingComplete || !properties) return <LoadingView />;
  if (home.ViewState !== 'NORMAL') {
    const load = reload ?? requestData;
    return (
      <ScrollView
        refreshControl={<RefreshControl refreshing={false} onRefresh={load} />}
        contentContainerStyle={styles.fullScreen}
      >
        <NewsListEmptyCell
          hasError={home.ViewState === 'ERROR'}
          title={texts.newsSection.noSection}
          onRetry={() => void load()}
        />
      </ScrollView>
    );
  }
  return (
    <HomePager
      {...props}
      home={home}
      bizContextId={bizContextId}
      shouldHideInteraction={isOn(properties[CmpConfigKey.HIDE_INTERACTION])}
    />
  );
}

type Route = PassProps['OldNewsList'];

NewsSection.isPerUser = true;
NewsSection.renderTitle = ({ index }: Route, _navigator: NewsNavigator, overRideTitle?: string) => (
  <ListTitleView index={index} overRideTitle={overRideTitle} />
);
NewsSection.renderHeaderRight = ({ index }: Route, navigator: NewsNavigator, bizContextId?: string) => (
  <HomeButtons index={index} navigator={navigator} bizContextId={bizContextId} />
);

const styles = StyleSheet.create({ fullScreen: { flexGrow: 1 } });
