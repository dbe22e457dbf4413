import { useCallback, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ThunkDispatch } from 'redux-thunk';
import { OwnStore } from '#/common/store/OwnStore';
import { decodeText } from '#/common/utils/decode';
import * as StaticColor from '#/common/views/base/StaticColor';
import { Toolbar } from '#/common/views/widget/Toolbar';
import { pageParams } from '#/host/pageUri';
import { isRTL } from '#/host/platform';
import type { ConfigAction, ConfigState } from '../store/config';
import { getAppKey, getFontSize, getHost, getLanguageType } from '../store/configActions';
import { createPreviewStore } from '../store/configureStore';
import { LoadState } from '../store/LoadState';
import { LangComponent } from '../texts';
import { CommonStateComponent } from '../views/CommonStateComponent';
import { toolBarLook } from '../views/toolBarLook';
import { PreviewContent } from './PreviewContent';

const LOADS = [getLanguageType, getHost, getAppKey, getFontSize];

export interface PreviewPageProps extends ConfigState {
  dispatch: ThunkDispatch<ConfigState, undefined, ConfigAction>;
}

/** The page of all that a rule announces. */
export function PreviewPage({ configLoadState, appKey, dispatch }: PreviewPageProps) {
  const fetchConfig = useCallback(() => {
    for (const load of LOADS) void dispatch(load());
  }, [dispatch]);
  useEffect(fetchConfig, [fetchConfig]);

  const { title, ruleId = '' } = pageParams();
  return (
    <View style={styles.page}>
      <Toolbar
        {...toolBarLook(true)}
        title={title ? decodeText(title) : LangComponent.Content_preview}
        titleAlign={isRTL() ? 'center' : 'left'}
      />
      {configLoadState === LoadState.LOAD_SUCCESS ? (
        <OwnStore create={createPreviewStore}>
          <PreviewContent appKey={appKey ?? ''} ruleId={decodeText(ruleId)} />
        </OwnStore>
      ) : (
        <CommonStateComponent state={configLoadState} retryRequest={fetchConfig} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: StaticColor.COLOR7 } });
