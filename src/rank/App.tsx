import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Dispatch } from 'redux';
import { OwnStore } from '#/common/store/OwnStore';
import { RequestError } from '#/common/utils/requestJson';
import * as StaticColor from '#/common/views/base/StaticColor';
import { PageState } from '#/common/views/widget/state/PageState';
import { Toast } from '#/common/views/widget/Toast';
import { HostRefusal } from '#/host/hostAnswer';
import { asText, readRecord } from '#/host/json';
import { listenToNextUser } from '#/host/user';
import { RankIndex } from './RankIndex';
import { readConfig, type Config } from './readConfig';
import { getConfig, type RankConfigState } from './store/config';
import { createDimensionsStore } from './store/configureStore';
import { LangComponent } from './texts';
import { CommonStateComponent, fromLoadState } from './views/CommonStateComponent';
import { DisableComponent } from './views/DisableComponent';
import { Header, STYLE_ROW } from './views/Header';
import { WebPkRank } from './web/WebPkRank';
import { WebRank } from './web/WebRank';

const SWITCHED_OFF = '0';

/** The state of the configuration store, and its dispatch. */
export interface AppProps extends RankConfigState {
  dispatch: Dispatch;
}

/** The root of the rankings: learns where the service is, and then shows the ranking that the page request wants. */
export function App({ dispatch, access, rankViable, loadState, error }: AppProps) {
  const [config] = useState(readConfig);
  const [numColumns, setNumColumns] = useState(STYLE_ROW);
  const [title, setTitle] = useState(() => titleOf(config));

  const load = useCallback(() => {
    const action = getConfig(config.tovBizType);
    dispatch(action);
    return action.payload.promise;
  }, [dispatch, config]);
  const fetchConfig = useCallback(() => void load().catch(showReason), [load]);
  useEffect(fetchConfig, [fetchConfig]);
  // Whoever uses the phone now sees the rankings as that person. Another page may be on top: no message comes over it.
  useEffect(() => listenToNextUser(() => void load()), [load]);

  const state = fromLoadState(loadState, rankViable);
  const isPaused = rankViable === SWITCHED_OFF;
  const { isWebRank, isWebPKRank, isExamRank, isAllRank, id } = config;
  const isWeb = isWebRank || isWebPKRank;
  const hasStyles = state === PageState.CONTENT && !isPaused && !isWeb && (!isExamRank || isAllRank);

  const showContent = () => {
    if (!access) return null;
    if (isPaused) return <DisableComponent />;
    if (isWebRank) return <WebRank access={access} id={id} onRetry={fetchConfig} />;
    if (isWebPKRank) return <WebPkRank access={access} id={id} onRetry={fetchConfig} onTitle={setTitle} />;
    return (
      <OwnStore create={createDimensionsStore}>
        <RankIndex config={config} access={access} numColumns={numColumns} />
      </OwnStore>
    );
  };
  return (
    <View style={styles.page}>
      <Header title={title} numColumns={numColumns} onSwitchStyle={hasStyles ? setNumColumns : undefined} />
      <CommonStateComponent
        state={state}
        error={error}
        renderContent={showContent}
        retryRequest={fetchConfig}
        retryQuietly={() => void load()}
      />
    </View>
  );
}

function titleOf({ isWebRank, isWebPKRank, isPassThrough }: Config): string {
  if (isWebRank) return LangComponent.rank;
  // The page of a PK has its title once the user centre has let it in.
  if (isWebPKRank) return '';
  return isPassThrough ? LangComponent.gameTitle : LangComponent.title;
}

/** What the host or the service says of a failure is meant for the user. */
function showReason(error: unknown) {
  const reason = error instanceof HostRefusal ? error.reason : messageIn(error);
  if (reason) Toast.show(reason, Toast.SHORT);
}

const messageIn = (error: unknown) =>
  error instanceof RequestError ? asText(readRecord(error.data)?.message) : undefined;

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: StaticColor.COLOR7 } });
