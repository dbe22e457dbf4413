import { isRecord } from '../../src/host/json';
import { ServiceError, type Handler, type Routes, type ServiceRequest } from '../router';
import { articleOf } from '../samples/articles';
import { newsOf, newsWith, TOPICS, type SampleNews } from '../samples/news';
import { HOMES, type SampleCategory } from '../samples/newsHomes';
import { audits } from './audits';
import { honorCategories, honorPage, honors, isOfClass } from './honors';
import { userOf } from './userOf';

/* The news service: how each home is made up, what its users have chosen, and pages of its news. */

const CONFIG = { hthh: 150, recommend: 1, recommend_count: 3 };

/** The home of the scope that is asked for: "7001", or "7001,0" for topics. */
const scopeOf = ({ query }: ServiceRequest) => query.get('scope_id')?.split(',')[0] ?? '';

function homeOf(request: ServiceRequest) {
  const home = HOMES[scopeOf(request)];
  if (!home) throw new ServiceError(404, 'NO_SCOPE', '没有这个范围');
  return home;
}

/** Web pages lie on the server that answers. */
const withPages = ({ headers }: ServiceRequest, categories: readonly SampleCategory[]) =>
  categories.map((category) => ({ ...category, url: pageAt(headers.host, category.url) }));
const pageAt = (host: unknown, path: string) =>
  path && `http://${typeof host === 'string' ? host : 'phone'}${path}`;

/** Newest first, and only those before a time, where one is given. */
function find(request: ServiceRequest, wanted: (news: SampleNews) => boolean) {
  if (homeOf(request).isBroken) throw new ServiceError(500, 'BROKEN', '服务出错');
  const before = Number(request.query.get('mints') ?? Infinity);
  return newsOf(scopeOf(request)).filter((news) => news.publish_time < before && wanted(news));
}

function page(request: ServiceRequest, wanted: (news: SampleNews) => boolean) {
  const size = Number(request.query.get('size'));
  const end = Number(request.query.get('page') ?? 1) * size;
  return { items: find(request, wanted).slice(end - size, end), config: CONFIG };
}

/** A category has the news of those below it, too, whose ids go on from its own. 0 stands for all. */
const inCategories =
  (ids: readonly string[]) =>
  ({ categories }: SampleNews) =>
    ids.includes('0') || categories.some((of) => ids.some((id) => of === id || of.startsWith(`${id}-`)));

const carousel: Handler = (request) => {
  const ids = request.query.get('category')?.split(',') ?? [];
  const shown = find(request, inCategories(ids)).filter((news) => news.carousel);
  return { items: shown.slice(0, 5), config: { carousel_interval: 4 } };
};

const newsPage: Handler = (request) => {
  if (isOfClass(request)) return honorPage(request);
  const { query } = request;
  const [topic, tag, category] = ['topic', 'tag', 'category'].map((name) => query.get(name));
  if (topic) return page(request, ({ topics }) => topics.includes(topic));
  if (tag) return page(request, ({ tags }) => tags.includes(tag));
  return page(request, inCategories(category?.split(',') ?? ['0']));
};

/** What users have chosen, by user and scope. */
const subscriptions = new Map<string, readonly unknown[]>();
const ownerOf = (request: ServiceRequest, scope: unknown) => `${userOf(request).id} ${String(scope)}`;

export const newsService: Routes = {
  ...audits,
  ...honors,
  'GET /configs/:scope': ({ params }) => ({ news: CONFIG, categories: HOMES[params.scope ?? '']?.config }),
  'GET /classifications': (request) => ({
    items: (homeOf(request).classifications ?? []).map(({ url, categories, ...classification }) => ({
      ...classification,
      url: pageAt(request.headers.host, url),
      categories: withPages(request, categories),
    })),
  }),
  'GET /categories': (request) => {
    if (isOfClass(request)) return honorCategories(request);
    const { sources = {}, config } = homeOf(request);
    return { items: sources[request.query.get('classification') ?? ''] ?? [], config };
  },
  'GET /categories/:id/subcats': (request) => ({ items: withPages(request, homeOf(request).categories) }),
  'GET /categories/:id/subnews': (request) => page(request, inCategories([request.params.id ?? '0'])),
  'GET /news/carousel': carousel,
  'GET /news': newsPage,
  'GET /news/:id': ({ params, headers }) => {
    const news = newsWith(params.id ?? '');
    if (!news) throw new ServiceError(404, 'NO_NEWS', '没有这条新闻');
    const { link = '', ...article } = articleOf(news);
    return { ...article, link: pageAt(headers.host, link) };
  },
  'GET /topics/:id': ({ params }) => {
    const topic = TOPICS[params.id ?? ''];
    if (!topic) throw new ServiceError(404, 'NO_TOPIC', '没有这个专题');
    return topic;
  },
  'GET /subscriptions/my': (request) => {
    const target_ids = subscriptions.get(ownerOf(request, request.query.get('scope_id')));
    return { items: target_ids ? [{ target_ids }] : [] };
  },
  'POST /subscriptions': (request) => {
    const { target_ids, scope_id } = isRecord(request.body) ? request.body : {};
    if (!Array.isArray(target_ids)) throw new ServiceError(400, 'NO_IDS', '缺少栏目');
    subscriptions.set(ownerOf(request, scope_id), target_ids);
    return {};
  },
};
