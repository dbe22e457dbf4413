import { useCallback, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Dispatch } from 'redux';
import { download, open } from '#/common/utils/appInstall';
import { decodeText } from '#/common/utils/decode';
import { PageState } from '#/common/views/widget/state/PageState';
import { isIOS } from '#/host/platform';
import type { ScreenProps } from '#/navigator/types';
import { getOpenAppDetail, type OpenPlatformState } from '../store/slices';
import { useInstalled } from '../useInstalled';
import { AppPage } from './AppPage';
import { InstallButton } from './InstallButton';

export interface OpenAppDetailProps extends ScreenProps {
  /** Escaped, as page addresses have it. */
  aid?: string;
  /** The name of the app's Android package. An iPhone opens an app only where there is one. */
  launch_url?: string;
  openPlatformDetail: OpenPlatformState;
  dispatch: Dispatch;
}

/** An app of the open platform, which installs it from another place for each system. */
export function OpenAppDetail({
  navigation,
  aid = '',
  launch_url,
  openPlatformDetail: app,
  dispatch,
}: OpenAppDetailProps) {
  const isInstalled = useInstalled(launch_url);
  const load = useCallback(() => void dispatch(getOpenAppDetail(decodeText(aid))), [dispatch, aid]);
  useEffect(load, [load]);

  const os = isIOS() ? 'ios' : 'android';
  const terminal = app.app_terminals?.findLast((other) => other.os === os);
  const press = () => {
    const wanted = { packageName: launch_url, downloadUrl: terminal?.install_url };
    void (launch_url && isInstalled ? open(wanted) : download(wanted));
  };
  return (
    <AppPage
      navigation={navigation}
      state={PageState.fromLoadState(app.loadState, app)}
      onRetry={load}
      icon={app.icon}
      title={app.name}
      screenshots={app.screenshots}
      description={app.description}
      actions={
        terminal ? (
          <View style={styles.button}>
            <InstallButton isInstalled={isInstalled} disabled={isIOS() && !launch_url} onPress={press} />
          </View>
        ) : null
      }
    />
  );
}

const styles = StyleSheet.create({ button: { flex: 1, flexDirection: 'row', paddingHorizontal: 10 } });
