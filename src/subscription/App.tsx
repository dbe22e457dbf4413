import { useCallback, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ThunkDispatch } from 'redux-thunk';
import { OwnStore } from '#/common/store/OwnStore';
import { PerUser } from '#/common/utils/PerUser';
import * as StaticColor from '#/common/views/base/StaticColor';
import { backPicture } from '#/common/views/widget/backPicture';
import { StaticContainer } from '#/common/views/widget/StaticContainer';
import { Toolbar } from '#/common/views/widget/Toolbar';
import { isIOS } from '#/host/platform';
import { UIConfig } from '#/skin/UIConfig';
import { CommonStateComponent } from './CommonStateComponent';
import type { ConfigAction, ConfigState } from './store/config';
import { getAppKey, getHost } from './store/configActions';
import { configureStoreSubscription } from './store/configureStore';
import { Subscription } from './Subscription';
import { LangComponent } from './texts';

/** The state of the configuration store, and its dispatch. */
export interface AppProps extends ConfigState {
  dispatch: ThunkDispatch<ConfigState, undefined, ConfigAction>;
}

/** The root of the component: asks the host for its configuration, and then shows the user's subscriptions. */
export function App({ host, appKey, configLoadState, dispatch }: AppProps) {
  const fetchConfig = useCallback(() => {
    for (const load of [getHost, getAppKey]) void dispatch(load());
  }, [dispatch]);
  useEffect(fetchConfig, [fetchConfig]);

  return (
    <View style={styles.page}>
      <Toolbar
        title={LangComponent.mySubscription}
        titleAlign="center"
        navIcon={backPicture()}
        style={isIOS() ? styles.iosBar : null}
      />
      {host && appKey !== undefined ? (
        <PerUser>
          <StaticContainer>
            <OwnStore create={configureStoreSubscription}>
              <Subscription host={host.my_study_host} channelHost={host.channel_host} appKey={appKey} />
            </OwnStore>
          </StaticContainer>
        </PerUser>
      ) : (
        <CommonStateComponent state={configLoadState} retryRequest={fetchConfig} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: StaticColor.COLOR10 },
  iosBar: { height: 48 + UIConfig.STATUSBAR_HEIGHT },
});
