import { LoadState, type LoadStateValue } from './LoadState';

/** What the host has configured: where the services are, and the key by which they know the app. */
export interface Config {
  host: { my_study_host: string; channel_host: string };
  appKey: string;
}

/** The parts that are there, and how the newest load of one went on. */
export interface ConfigState extends Partial<Config> {
  configLoadState: LoadStateValue;
}

export type ConfigAction =
  { type: 'FETCH_CONFIG' } | { type: 'RECEIVE_CONFIG'; values: Partial<Config> } | { type: 'FAIL_CONFIG' };

export function config(
  state: ConfigState = { configLoadState: LoadState.UNDEFINED },
  action: ConfigAction,
): ConfigState {
  switch (action.type) {
    case 'FETCH_CONFIG':
      return { ...state, configLoadState: LoadState.LOADING };
    case 'RECEIVE_CONFIG':
      return { ...state, ...action.values };
    case 'FAIL_CONFIG':
      return { ...state, configLoadState: LoadState.LOAD_FAIL };
    default:
      return state;
  }
}
