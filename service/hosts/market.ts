import { isRecord } from '../../src/host/json';
import { ServiceError, type Routes, type ServiceRequest } from '../router';
import { comment, commentsOn, MARKET, OPEN_APP, type SampleComment } from '../samples/market';

/* The services of the app market. Comments and favourites are kept as long as the server runs. */

function withNewComments(app: (typeof MARKET)[number]) {
  const { length } = commentsAbout(app.id);
  const counts = { ...app.counts, appraise_count: length };
  return { ...app, counts, rank: { ...app.rank, total_score_count: length } };
}

function appOf({ params }: ServiceRequest) {
  // The channel's catalogue holds each app many times, with a number after its id.
  const app = MARKET.find(({ id }) => id === /^\w+-\d+/.exec(params.id ?? '')?.[0]);
  if (!app) throw new ServiceError(404, 'NO_APP', '没有这个应用');
  return app;
}

/** By what each ranking puts its apps in order. */
const RANKED_BY = {
  appraise_score: 'appraise_score',
  views: 'download_count',
  news: 'view_count',
} as const;

export const marketService: Routes = {
  'GET /v3/projects': () => ({ market_vo: { id: 1 } }),
  'GET /v2/resources/:id': (request) =>
    // An app that was withdrawn keeps its id and nothing else.
    request.params.id === 'withdrawn' ? { id: 'withdrawn' } : withNewComments(appOf(request)),
  'GET /v2/resources/:id/download': (request) => {
    const { download_url } = appOf(request);
    return { download_url };
  },
  'POST /v2/view/incr/users/resources': () => null,
  'POST /v1/ranks/resources': ({ body }) => {
    const { codes, rank_type, page_size } = isRecord(body) ? body : {};
    const by = Object.entries(RANKED_BY).find(([type]) => type === rank_type)?.[1];
    if (!by || !Array.isArray(codes)) throw new ServiceError(400, 'NO_RANKING', '没有这个排行');
    const items = MARKET.filter(({ resource }) => codes.includes(resource.extend.platform_code));
    return {
      items: items.sort((one, other) => other.counts[by] - one.counts[by]).slice(0, Number(page_size)),
    };
  },
};

export const openPlatformService: Routes = {
  'GET /v1/apps/:id': ({ params }) => {
    if (params.id === 'none') throw new ServiceError(404, 'NO_APP', '没有这个应用');
    const elsewhere = { ...OPEN_APP, name: '只有电脑版', app_terminals: null, screenshot_urls: '' };
    return params.id === 'desktop' ? elsewhere : OPEN_APP;
  },
};

const said = new Map<string, readonly SampleComment[]>();

function commentsAbout(id: string): readonly SampleComment[] {
  const known = said.get(id) ?? commentsOn(MARKET.find((app) => app.id === id)?.counts.appraise_count ?? 0);
  said.set(id, known);
  return known;
}

export const appraiseService: Routes = {
  'GET /v1/contents': ({ query }) => {
    const all = commentsAbout(query.get('object_id') ?? '');
    const size = Number(query.get('page_size'));
    const start = (Number(query.get('page_num')) - 1) * size;
    return { items: all.slice(start, start + size), total_count: all.length };
  },
};

/** Who asks is known by the tenant alone: there is one user. */
function tenantOf({ headers }: ServiceRequest): string {
  const { 'tenant-id': tenant } = headers;
  if (!tenant) throw new ServiceError(403, 'NO_TENANT', '未知的租户');
  return String(tenant);
}

const ME = '我';

export const marketGateway: Routes = {
  'GET /v5.0/gateway/mobile/users/userdata': (request) => {
    tenantOf(request);
    const about = commentsAbout(request.query.get('commodity_id') ?? '');
    return { comment: about.some(({ user_name }) => user_name === ME) };
  },
  'POST /v5.0/gateway/web/resource/commodities/:id/comments': (request) => {
    tenantOf(request);
    const { params, body } = request;
    const { score, content } = isRecord(body) ? body : {};
    if (typeof content !== 'string' || !content) throw new ServiceError(400, 'NO_CONTENT', '没有内容');
    const { id = '' } = params;
    said.set(id, [comment(ME, Number(score), content, Date.now()), ...commentsAbout(id)]);
    return null;
  },
};

/** The ids of favourites, by the app. */
const favourites = new Map([
  ['a-602', 1],
  ['i-602', 2],
]);
let made = favourites.size;

export const favouriteService: Routes = {
  'POST /v1/sources': ({ headers, body }) => {
    if (!headers.authorization) throw new ServiceError(401, 'UNAUTHORIZED', '未登录');
    const sources = Array.isArray(body) ? body.filter(isRecord) : [];
    return {
      items: sources.flatMap(({ source_id }) => {
        const fav_id = favourites.get(String(source_id));
        return fav_id === undefined ? [] : { is_fav: true, fav_id };
      }),
    };
  },
  // What the component that keeps the favourites does when it hears of a change.
  'POST /v1/favourites': ({ body }) => {
    const source = isRecord(body) ? String(body.source_id) : '';
    favourites.set(source.replace(/^eLearning-e-application-/, ''), (made += 1));
    return null;
  },
  'DELETE /v1/favourites/:id': ({ params }) => {
    const [app] = [...favourites].find(([, id]) => String(id) === params.id) ?? [];
    if (app) favourites.delete(app);
    return null;
  },
};
