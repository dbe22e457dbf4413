import { recordOf } from '#/host/json';
import type { ActionTypes } from '../constants/ActionTypes';
import { readListConfig } from '../list/newsPage';

/** What the news service has configured for an organisation. */
export const readNetConfig = recordOf({ news: readListConfig });

export type NetConfig = NonNullable<ReturnType<typeof readNetConfig>>;

/** What the host has configured for the component. Before the host has told, all of it is missing. */
export interface ConfigState {
  shareEnable?: boolean;
  praiseEnable?: boolean;
  collectEnable?: boolean;
  /** By the keys of `CmpConfigKey`. */
  properties?: Readonly<Record<string, unknown>>;
  /** Where web content has pictures that it names without their host. */
  imageBaseURL?: string;
  netConfig?: NetConfig;
}

type Types = typeof ActionTypes;

export type ConfigAction =
  | { type: Types['CONFIG_INIT_ACTION']; payload: Required<Omit<ConfigState, 'netConfig'>> }
  | { type: Types['NET_CONFIG_INIT_ACTION']; payload: NetConfig };

export function config(state: ConfigState = {}, action: ConfigAction): ConfigState {
  switch (action.type) {
    case 'CONFIG_INIT_ACTION':
      return { ...state, ...action.payload };
    case 'NET_CONFIG_INIT_ACTION':
      return { ...state, netConfig: action.payload };
    default:
      return state;
  }
}
