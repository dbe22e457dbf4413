import AsyncStorage from '@react-native-async-storage/async-storage';
import { DebugLog } from '#/common/utils/DebugLog';
import { fakeHost } from '#/host/testing/fakeHost';
import type { ResourceQuery } from '../constants/ResourceQueryVo';
import { createChannelStore } from './configureStore';
import { LoadState } from './LoadState';
import { recommendCourses } from './recommendActions';
import { resources } from './resourcesActions';
import { sections, sectionsCache } from './sectionsActions';

const HOSTS = {
  erecommend_host: 'https://rules',
  preview_host: 'https://previews',
  resmall_host: 'https://mall',
};
const access = { host: 'https://channel', chost: 'https://library', appKey: 'key', channelId: 'c' };
const query = { page_no: 0, page_size: 10 };

const banner = { id: 1, type: 1, section_data_list: [{ title: 'B', resource_id: 'b', resource_type: 'pk' }] };
const list = { id: 2, type: 4 };
const messages = { id: 3, type: 7, setting: { data: { items: [{ message_type: 1 }, { message_type: 4 }] } } };
const rule = {
  id: 4,
  type: 2,
  setting: {
    data: {
      data_type: 3,
      rules: [{ rule_id: 'old', status: 1 }, { rule_id: 'r', status: 1 }, { rule_id: 'off' }],
    },
    display: { mobile: { display_num: 2 } },
  },
};
const preview = { id: 5, type: 8, setting: { data: { rules: [{ rule_id: 'p', status: 1 }] } } };

/** Path → what the service answers: a value, one to come, or what makes one of the request's body. */
let services: Record<string, unknown>;

function resourcePage(prefix = 'r', { page_no = 0 }: ResourceQuery = {}) {
  const items = Array.from({ length: 10 }, (_, index) => ({ unit_id: `${prefix}${page_no * 10 + index}` }));
  return { items, total: 25 };
}

function later() {
  let answer: (value: unknown) => void = () => {};
  const promise = new Promise((resolve) => (answer = resolve));
  return { promise, answer };
}

const settle = () => new Promise((resolve) => setTimeout(resolve, 0));

beforeEach(async () => {
  await AsyncStorage.clear();
  jest.spyOn(DebugLog, 'log').mockImplementation();
  fakeHost({
    QzInstances: { tov_kitestack: { getServiceConfig: (_question, ok) => ok(JSON.stringify(HOSTS)) } },
  });
  services = {
    '/sections': [banner, list],
    '/resources': (body: ResourceQuery) => resourcePage('r', body),
    '/messages': [{ message_type: 1, message_count: 2 }],
  };
  globalThis.fetch = jest.fn(async (address, request) => {
    const path = String(address);
    const found = Object.entries(services).find(([part]) => path.includes(part))?.[1];
    const body = typeof request?.body === 'string' ? JSON.parse(request.body) : undefined;
    const reply = await (typeof found === 'function' ? found(body, path) : found);
    return reply === undefined ? new Response('{}', { status: 404 }) : Response.json(reply);
  });
});

function open() {
  const { dispatch, getState } = createChannelStore();
  return {
    dispatch,
    load: (more = {}) => dispatch(sections({ ...access, query, ...more })),
    filter: (tag: string, page_no = 0) =>
      dispatch(resources({ ...access, query: { ...query, page_no, tag_ids: [tag] } })),
    page: (page_no: number) => dispatch(resources({ ...access, query: { ...query, page_no } })),
    get shown() {
      const { sections, resources, channelmessage } = getState();
      return {
        state: sections.sectionsLoadState,
        sections: sections.sections?.map(({ id }) => id),
        resources: resources.resources?.items.map(({ unitId }) => unitId),
        messages: channelmessage.channelMessage?.length,
      };
    },
    get recommended() {
      return getState().sections.sections?.[0]?.recommendData?.items.map(({ unit_id }) => unit_id);
    },
  };
}

const ids = (prefix: string, count = 10) => Array.from({ length: count }, (_, index) => `${prefix}${index}`);

test('messages that come after a further page leave the pages as they are', async () => {
  const late = later();
  services['/sections'] = [banner, list, messages];
  services['/messages'] = late.promise;
  const channel = open();
  await channel.load();
  await channel.page(1);
  late.answer([{ message_type: 1 }]);
  await settle();
  expect(channel.shown).toEqual({
    state: LoadState.LOAD_SUCCESS,
    sections: [1, 2, 3],
    resources: ids('r', 20),
    messages: 1,
  });
});

test.each(['before', 'after'])(
  'a filter chosen while the sections load keeps its list, be it there %s them',
  async (order) => {
    await open().load();
    const [fresh, filtered] = [later(), later()];
    const channel = open();
    await channel.dispatch(sectionsCache({ channelId: 'c' }));
    expect(channel.shown).toMatchObject({ sections: [1, 2], resources: ids('r') });

    services['/sections'] = [banner, list, messages];
    services['/resources'] = ({ catalog }: ResourceQuery) => (catalog ? filtered.promise : fresh.promise);
    const loading = [channel.load({ cacheFirst: true }), settle().then(() => channel.filter('A'))];
    await settle();
    const replies = [() => filtered.answer(resourcePage('a')), () => fresh.answer(resourcePage('f'))];
    for (const reply of order === 'before' ? replies : replies.reverse()) {
      reply();
      await settle();
    }
    await Promise.all(loading);
    expect(channel.shown).toMatchObject({
      state: LoadState.LOAD_SUCCESS,
      sections: [1, 2, 3],
      resources: ids('a'),
    });
  },
);

test('of two filters the later one counts, whichever answer comes last', async () => {
  const [slow, page1] = [later(), later()];
  const channel = open();
  await channel.load();
  services['/resources'] = ({ catalog, page_no }: ResourceQuery) =>
    catalog?.items[0]?.ids[0] === 'B' ? resourcePage('b') : page_no ? page1.promise : slow.promise;
  const overtaken = [channel.filter('A'), channel.page(1)];
  await channel.filter('B');
  slow.answer(resourcePage('a'));
  page1.answer(resourcePage('a'));
  await Promise.all(overtaken);
  expect(channel.shown.resources).toEqual(ids('b'));
});

test('a newer load replaces an older one whole', async () => {
  const slow = later();
  const channel = open();
  services['/sections'] = slow.promise;
  const overtaken = channel.load();
  services['/sections'] = [list];
  await channel.load();
  slow.answer([banner, list]);
  await overtaken;
  expect(channel.shown.sections).toEqual([2]);
});

test('what is there stays when a reload fails, and the failure shows', async () => {
  const channel = open();
  await channel.load();
  await channel.page(1);
  for (const broken of ['/resources', '/sections']) {
    delete services[broken];
    await channel.load();
    expect(channel.shown).toMatchObject({
      state: LoadState.LOAD_FAIL,
      sections: [1, 2],
      resources: ids('r', 20),
    });
  }
});

test('without an answer the copy of the last visit stands in; one that cannot be read is none', async () => {
  await open().load();
  services = { '/messages': [] };
  const channel = open();
  await channel.load();
  expect(channel.shown).toMatchObject({ state: LoadState.LOAD_SUCCESS, resources: ids('r') });

  const warn = jest.spyOn(console, 'warn').mockImplementation();
  await AsyncStorage.setItem('channel-sections-c', '{');
  const other = open();
  await other.load({ cacheFirst: true });
  expect(other.shown).toMatchObject({ state: LoadState.LOAD_FAIL, sections: undefined });
  expect(warn).toHaveBeenCalled();
});

test.each([[[banner]], [null]])(
  'storage that answers after the service changes nothing, be there a copy or none',
  async (copy) => {
    const stored = later();
    const read = stored.promise as Promise<string>;
    jest.spyOn(AsyncStorage, 'getItem').mockReturnValueOnce(read).mockReturnValueOnce(read);
    const channel = open();
    const copied = channel.dispatch(sectionsCache({ channelId: 'c' }));
    await channel.load({ cacheFirst: true });
    stored.answer(copy && JSON.stringify(copy));
    await copied;
    expect(channel.shown).toMatchObject({ state: LoadState.LOAD_SUCCESS, sections: [1, 2] });
  },
);

test('a page whose only rule or preview brings nothing shows what it has', async () => {
  services['/sections'] = [banner, rule];
  const channel = open();
  await channel.load();
  expect(channel.shown).toMatchObject({ state: LoadState.LOAD_SUCCESS, sections: [1, 4] });

  services = { '/sections': [banner, preview], '/rules/p': null };
  await channel.load();
  expect(channel.shown).toMatchObject({ state: LoadState.LOAD_SUCCESS, sections: [1, 5] });
});

test('a rule fills its section page by page, and late messages leave the pages', async () => {
  const late = later();
  const asked: string[] = [];
  services = {
    '/sections': [rule, messages],
    '/rules/r': (_body: unknown, address: string) => {
      asked.push(address);
      const page = Number(/page_no=(\d)/.exec(address)?.[1]);
      return { total: 9, items: [{ unit_id: `${page}a` }, { unit_id: `${page}b` }] };
    },
    '/messages': late.promise,
  };
  const channel = open();
  await channel.load();
  await channel.dispatch(recommendCourses({ appKey: 'key', ruleId: 'r', pageNo: 1, pageSize: 2 }));
  late.answer([{ message_type: 1 }]);
  await settle();
  expect(asked).toEqual(
    [0, 1].map((page) => `https://rules/v1/recommends/rules/r?page_size=2&page_no=${page}`),
  );
  expect(channel.recommended).toEqual(['0a', '0b', '1a', '1b']);
  expect(channel.shown.messages).toBe(1);
});

test('beside a mall no other section is filled', async () => {
  const mall = { id: 6, type: 15, setting: { data: { market_bind_id: 9, resource_types: [{ code: 'k' }] } } };
  const asked = jest.fn(() => [{ total: 1, resource_type: { code: 'k' } }]);
  services = { '/sections': [list, mall], '/tops': asked };
  const channel = open();
  await channel.load();
  expect(channel.shown).toMatchObject({ sections: [2, 6], resources: undefined });
  expect(asked).toHaveBeenCalledWith(
    { codes: ['k'], includes: ['commodity', 'counts'], market_id: 9, page_size: 2 },
    expect.anything(),
  );
});
