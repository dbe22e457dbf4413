import { DebugLog } from '#/common/utils/DebugLog';
import { addPathParams } from '#/common/utils/requestPath';
import { answerOf } from '#/host/json';
import { getComponentConfig } from '#/host/kitestack';
import { getCurrentUser } from '#/host/user';
import { ask, serviceAddress } from '../api';
import { ActionTypes } from '../constants/ActionTypes';
import { isOn } from '../constants/CmpConfigKey';
import { COMPONENT_ID } from '../constants/COMPONENT_ID';
import { readNetConfig } from './config';
import { forUser, type NewsThunk } from './configureStore';

/** Asks the host what it has configured. What it does not tell is off, or empty. */
export function initConfig(): NewsThunk<Promise<void>> {
  return async (dispatch) => {
    const payload = {
      shareEnable: false,
      praiseEnable: false,
      collectEnable: false,
      properties: {},
      imageBaseURL: '',
    };
    try {
      const properties = (await getComponentConfig(COMPONENT_ID)) ?? {};
      payload.shareEnable = isOn(properties.shareEnable);
      payload.praiseEnable = isOn(properties.praiseEnable);
      payload.collectEnable = isOn(properties.collectEnable);
      payload.properties = properties;
      payload.imageBaseURL = await serviceAddress('cs_url');
    } catch (error) {
      DebugLog.log('startInitConfig error %o', error);
    }
    dispatch({ type: ActionTypes.CONFIG_INIT_ACTION, payload });
  };
}

const readAnswer = answerOf(readNetConfig, {});

/** Asks the news service what holds for the user's organisation; lists do without it where it does not answer. */
export function fetchNetConfig(): NewsThunk<Promise<void>> {
  return forUser(async (tell) => {
    try {
      const { org_id = '0' } = await getCurrentUser();
      const path = addPathParams('configs/{organisation}', '{organisation}', org_id);
      const payload = readAnswer(await ask('news_url', { path }));
      tell({ type: ActionTypes.NET_CONFIG_INIT_ACTION, payload });
    } catch (error) {
      DebugLog.log('fetchNetConfig error %o', error);
    }
  });
}
