import { Redirect, ServiceError, type Routes, type ServiceRequest } from '../router';
import { PEOPLE } from '../samples/people';
import { CIRCLES, DISPLAYS, leaderboard, MANY_CIRCLES } from '../samples/ranks';
import { userOf } from './userOf';

const bizTypeOf = ({ headers }: ServiceRequest) => headers['tov-biz-type'];

let isExpired = false;

/** The rankings. Some types of business have them switched off, or with many circles of people. */
export const rankService: Routes = {
  'GET /v1/app_config': (request) => {
    // One type of business finds every other authorization too old.
    isExpired = bizTypeOf(request) === 'expired' && !isExpired;
    if (isExpired) throw new ServiceError(401, 'UC/AUTH_TOKEN_EXPIRED', '授权已过期');
    return { rank_viable: bizTypeOf(request) === 'paused' ? '0' : '1' };
  },
  'GET /v1/configs': (request) => (bizTypeOf(request) === 'many' ? MANY_CIRCLES : CIRCLES),
  'GET /v1/configs/displays': () => DISPLAYS,

  'GET /v1/ranks/perrank': (request) => {
    const { query } = request;
    const uid = userOf(request).id;
    const circle = CIRCLES.find(({ level }) => level === Number(query.get('level')));
    const [rankId, tag] = [query.get('rank_id'), query.get('tag')];
    if (!circle || !rankId || !tag) throw new ServiceError(400, 'NO_RANK', '没有这个排行榜');
    const all = leaderboard(rankId, tag, circle.size);
    const start = Number(query.get('start')) - 1;
    const mine = all.find((person) => person.uid === uid);
    return {
      user_info: {
        uid,
        rank: mine?.rank,
        my_score: mine?.level,
        score_rate: mine && Math.round(100 * (1 - mine.rank / all.length)),
      },
      data: all.slice(start, start + Number(query.get('size'))),
      total: circle.tellsTotal ? all.length : undefined,
    };
  },

  'GET /rank/h5/gamelevel/display': (request) => {
    if (!isSigned(request)) throw new ServiceError(401, 'UC/AUTH_INVALID_TOKEN', '请先登录');
    return new Redirect('/simulator/samples/rank.html');
  },
  'GET /rank/h5/pkscore/display': (request) =>
    new Redirect(`/simulator/samples/rank.html?pk&${isSigned(request) ? 'signed' : ''}`),
};

/** The app adds the authorization as it is, so that a "+" in it arrives as a blank. */
function isSigned({ query }: ServiceRequest): boolean {
  const mac = query.get('__mac')?.replaceAll(' ', '+') ?? '';
  return Buffer.from(mac, 'base64').toString().startsWith('MAC id=');
}

/** Who people are. It does not know the last one. */
export const userService: Routes = {
  'GET /v1/users': ({ query }) => {
    const uids = query.get('uids')?.split(',') ?? [];
    return PEOPLE.slice(0, -1).filter(({ uid }) => uids.includes(uid));
  },
};
