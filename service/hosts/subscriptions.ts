/*
 * Keeps a list of tag combinations per app in memory, and answers the routes that change it as
 * well as the one that pages through it. A list is filled at the app's first request and from then
 * on changed in place, so both route tables see the same state. Requests name a combination by
 * channel and tags or a subscription by its id; the first way goes through `wanted`, which
 * compares keys that ignore the order of tags.
 */
import { isRecord } from '../../src/host/json';
import { ServiceError, type Routes, type ServiceRequest } from '../router';
import { CATALOGUE, search, TAGS } from '../samples/catalogue';
import { CHANNELS } from './channel';
import { appOf } from './forApps';

/*
 * Subscriptions to combinations of tags: the service at which the channel makes them, and the one that lists them.
 * Each app has its own. One whose key begins with "full" has twenty from the start.
 */

interface Combination {
  channel_id: string;
  channel_type: string;
  tags: readonly Tag[];
}

interface Subscription extends Combination {
  subscribe_id: string;
}

interface Tag {
  id: string;
  title: string;
  code?: string;
}

/**
 * Finds a tag at any depth by its id. The root itself is left out, and of two tags with one id the
 * later would win.
 */
const ALL_TAGS = new Map(below(TAGS).map((tag) => [tag.id, tag]));

/**
 * Depth first, each tag ahead of its own children: manage, team, talk, then skill.
 */
function below({ children }: { children: typeof TAGS.children }): readonly Tag[] {
  return children.flatMap((tag) => [tag, ...below(tag)]);
}

const held = new Map<string, Subscription[]>();
/**
 * Counts for all apps together and never goes back, so an id is not given out again after a
 * removal.
 */
let made = 0;

function subscriptionsOf(request: ServiceRequest): Subscription[] {
  const app = appOf(request);
  // An emptied list is still a list, so `??` keeps it; an app that removes everything does not get
  // its first subscriptions back.
  const list = held.get(app) ?? (app.startsWith('full') ? twenty() : app === 'sample-key' ? samples() : []);
  held.set(app, list);
  return list;
}

const twenty = () =>
  [...ALL_TAGS.keys()].slice(-20).map((id) => subscribe(combinationOf('course', 'course', [id])));

/** What the phone's own app begins with: chains of one tag and of many, over much that is new, little, or nothing. */
const samples = () =>
  [
    ['course', 'safety'],
    ['course', 'manage', 'leader'],
    ['recommend', 'skill', 'newcomer', 'tool-2'],
    ['draft', 'manage', 'safety', 'skill', 'everyone'],
    ['library', '已停用的标签'],
    ['新员工入职学习', 'safety', 'newcomer', 'hot'],
    ...[...ALL_TAGS.keys()].filter((id) => id.startsWith('grade-')).map((id) => ['recommend', id]),
  ].map(([channel = '', ...ids]) => subscribe(combinationOf(channel, channel, ids)));

const subscribe = (combination: Combination): Subscription => ({
  subscribe_id: `sub-${(made += 1)}`,
  ...combination,
});

/**
 * An unknown id is kept as a tag with the id for its title, so a tag that no longer exists can
 * still be shown and removed.
 */
const combinationOf = (channel_id: string, channel_type: string, ids: readonly string[]): Combination => ({
  channel_id,
  channel_type,
  tags: ids.map((id) => ALL_TAGS.get(id) ?? { id, title: id }),
});

/** The combination that a request is about, and where it stands in the list. */
function wanted(request: ServiceRequest) {
  const { query, body } = request;
  const given = isRecord(body) ? body : Object.fromEntries(query);
  const { channel_id, channel_type, tag_ids } = given;
  // Tags come as an array in a JSON body or as text with commas in a query. Splitting an empty
  // text leaves one blank, which the filter drops, so that the POST route can tell that there are
  // no tags.
  const ids = (Array.isArray(tag_ids) ? tag_ids : String(tag_ids).split(',')).map(String).filter(Boolean);
  const combination = combinationOf(String(channel_id), String(channel_type), ids);
  const list = subscriptionsOf(request);
  // `at` is -1 where nothing fits. It is a position in the live list, so use it before anything
  // else changes that list.
  return { list, combination, at: list.findIndex((one) => keyOf(one) === keyOf(combination)) };
}

/**
 * Both "tool-0,safety" and "safety,tool-0" give "course,course,safety,tool-0". The sort works on
 * the new array from `map`, so the stored tags keep their order.
 */
const keyOf = ({ channel_id, channel_type, tags }: Combination) =>
  [channel_id, channel_type, ...tags.map(({ id }) => id).sort()].join();

const titlesOf = (tags: readonly Tag[]) => tags.map(({ id, title }) => ({ id, title }));

export const subscriptionService: Routes = {
  'GET /v2/tag_subscribes/actions/exist': (request) => ({ existed: wanted(request).at >= 0 }),
  'POST /v2/tag_subscribes': (request) => {
    const { list, combination, at } = wanted(request);
    if (combination.tags.length === 0) throw new ServiceError(400, 'NO_TAGS', '没有标签');
    // Asking again for the same combination adds nothing and still gets the normal reply.
    if (at < 0) list.unshift(subscribe(combination));
    return { subscribe_num: list.length, tags: titlesOf(combination.tags) };
  },
  'DELETE /v2/tag_subscribes': (request) => {
    const { list, combination, at } = wanted(request);
    if (at < 0) throw new ServiceError(404, 'NOT_SUBSCRIBED', '没有订阅');
    list.splice(at, 1);
    return { tags: titlesOf(combination.tags) };
  },
  'PUT /v2/tag_subscribes/actions/read': (request) => {
    appOf(request);
    return null;
  },
  'DELETE /v2/tag_subscribes/:id': (request) => {
    const list = subscriptionsOf(request);
    const at = list.findIndex(({ subscribe_id }) => subscribe_id === request.params.id);
    if (at < 0) throw new ServiceError(404, 'NOT_SUBSCRIBED', '没有订阅');
    list.splice(at, 1);
    return null;
  },
  'GET /v2/services/current_times': () => ({ current_time: timeText(Date.now()) }),
};

export const myStudyService: Routes = {
  'GET /v1/mine/tag_subscribes': (request) => {
    const list = subscriptionsOf(request);
    const size = Number(request.query.get('page_size') ?? 10);
    const start = Number(request.query.get('page_no') ?? 0) * size;
    return { count: list.length, items: list.slice(start, start + size).map(withResources) };
  },
};

/** As the list shows it: with the newest resources under any of its tags. */
function withResources({ subscribe_id, channel_id, tags }: Subscription) {
  // All ids go into one group, because `search` wants a match in every group but is content with
  // any id inside one. A code takes the place of the id where there is one: tool-0 is looked up as
  // 表格, which is how the catalogue lists it.
  const catalog = { items: [{ ids: tags.map(({ id, code }) => code ?? id) }] };
  const { items } = search(CATALOGUE, { catalog, sort_type: 1 });
  // Ages grow by powers: the first item was created 5 seconds ago and updated 4 ago, the second 25
  // and 16, so the list shows anything from seconds to months.
  return {
    subscribe_id,
    channel_id,
    channel_name: CHANNELS.find(({ id }) => String(id) === channel_id)?.title ?? channel_id,
    tags: titlesOf(tags),
    resources: {
      items: items.map((item, index) => ({
        ...item,
        create_time: timeText(Date.now() - 1000 * 5 ** (index + 1)),
        channel_update_time: timeText(Date.now() - 1000 * 4 ** (index + 1)),
      })),
    },
  };
}

/** Times as this service writes them, in its own zone. */
function timeText(time: number): string {
  // `toISOString` writes UTC, so the time is moved eight hours on before the zone is renamed:
  // midnight UTC reads 08:00 with +0800.
  return new Date(time + 8 * 3_600_000).toISOString().replace('Z', '+0800');
}
