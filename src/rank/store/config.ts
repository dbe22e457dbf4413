import type { UnknownAction } from 'redux';
import { create } from '#/common/store/actions';
import { Phase } from '#/common/store/promiseMiddleware';
import { simple, type Loaded } from '#/common/store/reducers';
import { hostAppKey } from '#/host/hostAppKey';
import { getServiceConfig } from '#/host/kitestack';
import { getRankConfig, type RankAccess } from '../api';
import { COMPONENT_ID } from '../COMPONENT_ID';

/** What the host and the rank service must tell before any page shows. */
interface RankConfig {
  access: RankAccess;
  /** "0" where the rankings are switched off. */
  rankViable: string;
}

export interface RankConfigState extends Loaded, Partial<RankConfig> {}

const GET_RANK_CONFIG = 'GET_RANK_CONFIG';

export function config(state: RankConfigState = {}, action: UnknownAction): RankConfigState {
  // What was known may have been for another user.
  const known = action.type === GET_RANK_CONFIG + Phase.PENDING ? {} : state;
  return simple(known, action, GET_RANK_CONFIG);
}

/** A type of business given here wins over the app's own. */
export const getConfig = (bizType: string) => create(GET_RANK_CONFIG, loadConfig(bizType));

async function loadConfig(bizType: string): Promise<RankConfig> {
  const { erank_host: host = '', user_host: userHost = '' } = await getServiceConfig(
    COMPONENT_ID,
    'erank_host',
  );
  const app = await hostAppKey();
  const access = { host, userHost, appKey: app.appKey, bizType: bizType || app.bizType || '' };
  return { access, rankViable: await getRankConfig(access) };
}
