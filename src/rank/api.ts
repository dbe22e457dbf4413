import { appKeyHeader } from '#/common/utils/appKeyHeader';
import { addQuery, type Query } from '#/common/utils/requestPath';
import { answerOf, asText, listOf, recordOf } from '#/host/json';
import type { RankQuery } from './rankQuery';
import {
  readDimension,
  readDisplays,
  readRankPage,
  readUser,
  type RankDimension,
  type RankDisplays,
  type RankPage,
  type RankPerson,
} from './records';
import { request } from './request';

/* What the rankings ask their services. */

const Api = {
  API_APP_CONFIG: '/v1/app_config',
  API_CONFIGS: '/v1/configs',
  API_CONFIGS_DISPLAYS: '/v1/configs/displays',
  API_RANKS: '/v1/ranks/perrank',
  API_USERS: '/v1/users',
};

export const PAGE_SIZE = 10;

/** Where the services are, and who asks them. */
export interface RankAccess {
  /** The rank service. */
  host: string;
  /** The service that knows people's names and pictures. Not every host has one. */
  userHost: string;
  appKey: string;
  bizType: string;
}

function getNetwork(host: string, path: string, { appKey, bizType }: RankAccess, query: Query = {}) {
  return request({
    method: 'GET',
    address: addQuery(host + path, query),
    headers: appKeyHeader(appKey, bizType),
  });
}

const readAppConfig = answerOf(recordOf({ rank_viable: asText }), undefined);
const readDimensions = answerOf(listOf(readDimension), []);
const readDisplayConfig = answerOf(readDisplays, undefined);
const readPage = answerOf<RankPage, RankPage>(readRankPage, {});
const readUsers = answerOf(listOf(readUser), []);

/** "0" where the rankings are switched off. */
export async function getRankConfig(access: RankAccess): Promise<string> {
  const config = readAppConfig(await getNetwork(access.host, Api.API_APP_CONFIG, access));
  if (!config?.rank_viable) throw new Error('The rank service does not say whether it is switched on');
  return config.rank_viable;
}

export async function getDimensions(access: RankAccess): Promise<readonly RankDimension[]> {
  return readDimensions(await getNetwork(access.host, Api.API_CONFIGS, access));
}

export async function getDisplays(access: RankAccess): Promise<RankDisplays | undefined> {
  return readDisplayConfig(await getNetwork(access.host, Api.API_CONFIGS_DISPLAYS, access));
}

/** One page of a leaderboard. Its people go by the names and pictures that the user service has for them, if any. */
export async function getRankPage(access: RankAccess, query: RankQuery): Promise<RankPage> {
  const wanted = { ...query, show_user_info: false, size: PAGE_SIZE };
  const reply = await getNetwork(access.host, Api.API_RANKS, access, wanted);
  const { user_info, data = [], total } = readPage(reply);
  const users = await getUserInfo(access, user_info ? [user_info, ...data] : data);
  const identify = <Person extends RankPerson>(person: Person): Person => {
    const user = users.find(({ uid }) => uid === person.uid);
    return user ? { ...person, nick_name: user.display_name, user_icon: user.icon } : person;
  };
  return { total, user_info: user_info && identify(user_info), data: data.map(identify) };
}

async function getUserInfo(access: RankAccess, people: readonly RankPerson[]) {
  const uids = new Set(people.flatMap(({ uid = [] }) => uid));
  if (uids.size === 0 || !access.userHost) return [];
  const query = { environment: envFromHost(access.host), uids: [...uids].join() };
  return readUsers(await getNetwork(access.userHost, Api.API_USERS, access, query));
}

const ENVIRONMENTS = [
  ['test', 'test'],
  ['develop', 'development'],
  ['beta', 'preproduction'],
  ['awsca', 'aws-california'],
  ['hk', 'hk'],
] as const;

/** People are registered for each environment, which the address of the rank service tells. */
function envFromHost(host: string): string {
  return ENVIRONMENTS.find(([part]) => host.includes(part))?.[1] ?? 'product';
}
