import type { Dispatch } from 'redux';
import { DebugLog } from '#/common/utils/DebugLog';
import { hostAppKey } from '#/host/hostAppKey';
import { getServiceConfig } from '#/host/kitestack';
import { COMPONENT_ID } from '../COMPONENT_ID';
import type { Config, ConfigAction } from './config';

/* What the component asks the host before it shows anything. */

function load(ask: () => Promise<Partial<Config>>) {
  return async (dispatch: Dispatch<ConfigAction>): Promise<void> => {
    dispatch({ type: 'FETCH_CONFIG' });
    try {
      dispatch({ type: 'RECEIVE_CONFIG', values: await ask() });
    } catch (error) {
      DebugLog.log('config -->', String(error));
      dispatch({ type: 'FAIL_CONFIG' });
    }
  };
}

export const getHost = () =>
  load(async () => {
    const { my_study_host, channel_host } = await getServiceConfig(
      COMPONENT_ID,
      'my_study_host',
      'channel_host',
    );
    if (!my_study_host || !channel_host) throw new Error('A service has no address');
    return { host: { my_study_host, channel_host } };
  });

export const getAppKey = () => load(async () => ({ appKey: (await hostAppKey()).appKey }));
