import type { Dispatch } from 'redux';
import { DebugLog } from '#/common/utils/DebugLog';
import * as FontSize from '#/common/views/base/FontSize';
import { updatedAppId } from '#/host/configManager';
import { hostAppKey } from '#/host/hostAppKey';
import {
  getComponentConfig as askComponentConfig,
  getLanguageType as askLanguageType,
  getServiceConfig,
} from '#/host/kitestack';
import { pageParams } from '#/host/pageUri';
import { COMPONENT_ID } from '../constants/COMPONENT_ID';
import { ActionTypes } from './ActionTypes';
import type { Config, ConfigAction } from './config';
import { LoadState, type LoadStateValue } from './LoadState';

/* What the channel asks the host before it shows anything. Each load ends in its store, whatever happens. */

const { LOADING, LOAD_SUCCESS, LOAD_FAIL } = LoadState;

type Load = (dispatch: Dispatch<ConfigAction>) => Promise<void>;

export const receiveHost = (
  host: Config['host'],
  chost: Config['chost'],
  hostLoadState: LoadStateValue,
): ConfigAction => ({ type: ActionTypes.RECEIVE_HOST, host, chost, hostLoadState });

export const receiveLanguage = (
  language: Config['language'],
  languageLoadState: LoadStateValue,
): ConfigAction => ({ type: ActionTypes.RECEIVE_LANGUAGE, language, languageLoadState });

export const receiveFontSize = (
  fontSize: Config['fontSize'],
  fontLoadState: LoadStateValue,
): ConfigAction => ({ type: ActionTypes.RECEIVE_FONTSIZE, fontSize, fontLoadState });

export const receiveAppKey = (
  appKey: Config['appKey'],
  bizType: Config['bizType'],
  appKeyLoadState: LoadStateValue,
): ConfigAction => ({ type: ActionTypes.RECEIVE_APP_KEY, appKey, bizType, appKeyLoadState });

export const receiveComponentConfig = (
  componentConfig: Config['componentConfig'],
  componentConfigLoadState: LoadStateValue,
): ConfigAction => ({ type: ActionTypes.RECEIVE_COMPONENT_KEY, componentConfig, componentConfigLoadState });

/** Says that it asks, asks, and says what came of it. */
function load(begin: ConfigAction, ask: () => Promise<ConfigAction>, fallback: ConfigAction): Load {
  return async (dispatch) => {
    dispatch(begin);
    dispatch(
      await ask().catch((error: unknown) => {
        DebugLog.log(`${begin.type} -->`, String(error));
        return fallback;
      }),
    );
  };
}

export const getHost = () =>
  load(
    { type: ActionTypes.FETCH_HOST, hostLoadState: LOADING },
    async () => {
      const { echannel_new_host, econtent_host } = await getServiceConfig(
        COMPONENT_ID,
        'echannel_new_host',
        'econtent_host',
      );
      return receiveHost(echannel_new_host, econtent_host, LOAD_SUCCESS);
    },
    receiveHost(null, null, LOAD_FAIL),
  );

export const getLanguageType = () =>
  load(
    { type: ActionTypes.FETCH_LANGUAGE, LanguageLoadState: LOADING },
    async () => receiveLanguage(await askLanguageType(), LOAD_SUCCESS),
    receiveLanguage(null, LOAD_FAIL),
  );

export const getFontSize = () =>
  load(
    { type: ActionTypes.FETCH_FONTSIZE, fontLoadState: LOADING },
    async () => {
      const level = await FontSize.getCurrentLevel();
      FontSize.setCurrentLevel(level);
      return receiveFontSize(level, LOAD_SUCCESS);
    },
    receiveFontSize(1, LOAD_FAIL),
  );

/** The page request may bring its own key, which then counts at once. */
export const getAppKey = (): Load => {
  const begin = { type: ActionTypes.FETCH_APP_KEY, appKeyLoadState: LOADING };
  const { app_key, biz_type } = pageParams();
  if (app_key) {
    return (dispatch) => {
      dispatch(begin);
      dispatch(receiveAppKey(app_key, biz_type, LOAD_SUCCESS));
      return Promise.resolve();
    };
  }
  return load(
    begin,
    async () => {
      const { appKey, bizType } = await hostAppKey();
      return receiveAppKey(appKey, bizType, LOAD_SUCCESS);
    },
    receiveAppKey(null, null, LOAD_FAIL),
  );
};

export const getElearningComponentConfigs = () =>
  load(
    { type: ActionTypes.FETCH_COMPONENT_KEY, componentConfigLoadState: LOADING },
    async () => receiveComponentConfig((await getComponentConfig()) ?? null, LOAD_SUCCESS),
    receiveComponentConfig({}, LOAD_FAIL),
  );

/* For other packages: single values, asked for afresh each time. */

export const getComponentConfig = () => askComponentConfig(COMPONENT_ID);

export const getElearningConfigs = async () => (await getComponentConfig())?.page_id;

/** The app's id; "" when it cannot be had. */
export const getAPPidConfigs = async () => (await updatedAppId().catch(() => undefined)) ?? '';
