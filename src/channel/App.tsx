import { useCallback, useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { OwnStore } from '#/common/store/OwnStore';
import * as StaticColor from '#/common/views/base/StaticColor';
import { StaticContainer } from '#/common/views/widget/StaticContainer';
import { trigger } from '#/host/eventCenter';
import { ChannelFrame } from './ChannelFrame';
import { readPageParams } from './readPageParams';
import type { ConfigState } from './store/config';
import {
  getAppKey,
  getElearningComponentConfigs,
  getFontSize,
  getHost,
  getLanguageType,
} from './store/configActions';
import { createConfigStore, useConfigDispatch, useConfigSelector } from './store/configureStore';
import { LoadState } from './store/LoadState';
import { CommonStateComponent } from './views/CommonStateComponent';
import { getToolBar } from './views/getToolBar';

const LOADS = [getLanguageType, getElearningComponentConfigs, getHost, getAppKey, getFontSize];

const { LOAD_SUCCESS, LOAD_FAIL } = LoadState;

/** The root of the channel: asks the host for its configuration, and then shows what the page request wants. */
export function App() {
  return (
    <OwnStore create={createConfigStore}>
      <Root />
    </OwnStore>
  );
}

/** Nothing until all answers are there: no single one of them changes what is in sight. */
const settled = (config: ConfigState) =>
  config.configLoadState === LOAD_SUCCESS || config.configLoadState === LOAD_FAIL ? config : undefined;

function Root() {
  const config = useConfigSelector(settled);
  const dispatch = useConfigDispatch();
  const rootView = useRef<View>(null);

  const fetchConfig = useCallback(() => {
    trigger('event_ele_reinit_card_data');
    for (const load of LOADS) void dispatch(load());
  }, [dispatch]);
  // Before the empty page is drawn: many hosts answer at once.
  useLayoutEffect(fetchConfig, [fetchConfig]);

  const uiManagerFuc = useCallback((callback: (height: number) => void) => {
    rootView.current?.measure((_x, _y, _width, height) => callback(height));
  }, []);

  if (!config) return <View style={styles.page} />;
  if (config.configLoadState === LOAD_SUCCESS) {
    return (
      <View ref={rootView} collapsable={false} style={styles.page}>
        <StaticContainer>
          <ChannelFrame config={config} uiManagerFuc={uiManagerFuc} />
        </StaticContainer>
      </View>
    );
  }
  const page = readPageParams();
  return (
    <View style={styles.page}>
      {page.title ? getToolBar(page, page.look) : null}
      <CommonStateComponent state={LOAD_FAIL} retryRequest={fetchConfig} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: StaticColor.COLOR7 } });
