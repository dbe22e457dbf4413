import AsyncStorage from '@react-native-async-storage/async-storage';
import { fakeServices } from '#/common/testing/fakeServices';
import { later } from '#/common/testing/later';
import { fakeHost } from '#/host/testing/fakeHost';
import type { ResourceQuery } from '../constants/ResourceQueryVo';
import { createChannelStore } from './configureStore';
import { LoadState } from './LoadState';
import { recommendCourses, recommendNewCourses } from './recommendActions';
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
const tagged = { ...list, setting: { display: { is_tag_show: true } } };
const mall = { id: 6, type: 15, setting: { data: { market_bind_id: 9, resource_types: [{ code: 'k' }] } } };
const preview = { id: 5, type: 8, setting: { data: { rules: [{ rule_id: 'p', status: 1 }] } } };

/** Path → what the service answers: a value, one to come, or what makes one of the request's body. */
let services: Record<string, unknown>;

function resourcePage(prefix = 'r', { page_no = 0 }: ResourceQuery = {}) {
  const items = Array.from({ length: 10 }, (_, index) => ({ unit_id: `${prefix}${page_no * 10 + index}` }));
  return { items, total: 25 };
}

/** What a service says that cannot answer now, though its status is 200. */
const busy = { code: 'BUSY' };

const settle = () => new Promise((resolve) => setTimeout(resolve, 0));

beforeEach(async () => {
  await AsyncStorage.clear();
  fakeHost({
    QzInstances: { tov_kitestack: { getServiceConfig: (_question, ok) => ok(JSON.stringify(HOSTS)) } },
  });
  services = {
    '/sections': [banner, list],
    '/resources': (body: ResourceQuery) => resourcePage('r', body),
    '/messages': [{ message_type: 1, message_count: 2 }],
  };
  fakeServices({
    https: (body, { address }) => {
      const found = Object.entries(services).find(([part]) => address.includes(part))?.[1];
      return typeof found === 'function' ? found(body, address) : found;
    },
  });
});

function open() {
  const { dispatch, getState } = createChannelStore();
  return {
    dispatch,
    load: (more = {}) => dispatch(sections({ ...access, query, ...more })),
    filter: (tag: string, next = false) =>
      dispatch(resources({ ...access, kind: 'channel', query: { ...query, tag_ids: [tag] }, next })),
    next: () => dispatch(resources({ ...access, kind: 'channel', query, next: true })),
    get shown() {
      const { sections, resources, channelmessage } = getState();
      return {
        state: sections.sectionsLoadState,
        sections: sections.sections?.map(({ id }) => id),
        list: resources.resourcesLoadState,
        resources: resources.resources?.items.map(({ unitId }) => unitId),
        messages: channelmessage.channelMessage?.length,
      };
    },
    get sections() {
      return getState().sections.sections ?? [];
    },
    get recommended() {
      return this.sections[0]?.recommendData?.items.map(({ unit_id }) => unit_id);
    },
    get tags() {
      return getState().tags.tags?.children?.map(({ id }) => id);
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
  await channel.next();
  late.answer([{ message_type: 1 }]);
  await settle();
  expect(channel.shown).toEqual({
    state: LoadState.LOAD_SUCCESS,
    sections: [1, 2, 3],
    list: LoadState.LOAD_SUCCESS,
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
    expect(channel.shown.state).toBe(LoadState.LOAD_SUCCESS);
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
  const overtaken = [channel.filter('A'), channel.next()];
  await channel.filter('B');
  slow.answer(resourcePage('a'));
  page1.answer(resourcePage('a'));
  await Promise.all(overtaken);
  expect(channel.shown.resources).toEqual(ids('b'));
});

test('a further page only continues the list that it was asked for', async () => {
  await open().load();
  const [fresh, page2] = [later(), later()];
  const channel = open();
  await channel.dispatch(sectionsCache({ channelId: 'c' }));
  await Promise.all([channel.next(), channel.next()]);
  expect(channel.shown.resources).toEqual(ids('r', 20));

  services['/resources'] = ({ page_no }: ResourceQuery) => (page_no ? page2.promise : fresh.promise);
  const loading = [channel.load({ cacheFirst: true }), channel.next()];
  await settle();
  fresh.answer(resourcePage('f'));
  await settle();
  page2.answer(resourcePage('r', { page_no: 2 }));
  await Promise.all(loading);
  expect(channel.shown.resources).toEqual(ids('f'));
});

test('a further page waits for a reload, which brings the list without it', async () => {
  const channel = open();
  await channel.load();
  const slow = later();
  services['/sections'] = slow.promise;
  const loading = channel.load();
  await channel.next();
  expect(channel.shown.resources).toEqual(ids('r'));
  slow.answer([banner, list]);
  await loading;
  await channel.next();
  expect(channel.shown.resources).toEqual(ids('r', 20));
});

test('after a filter has failed, scrolling on brings its list, not more of it behind the old one', async () => {
  const channel = open();
  await channel.load();
  delete services['/resources'];
  await channel.filter('A');
  expect(channel.shown).toMatchObject({ list: LoadState.LOAD_FAIL, resources: ids('r') });
  services['/resources'] = (body: ResourceQuery) => resourcePage('a', body);
  await channel.filter('A', true);
  await channel.filter('A', true);
  expect(channel.shown.resources).toEqual(ids('a', 20));
});

test('a further page that is wanted before its first page is there waits for it', async () => {
  const channel = open();
  await channel.load();
  const first = later();
  services['/resources'] = ({ page_no }: ResourceQuery) =>
    page_no ? resourcePage('a', { page_no }) : first.promise;
  const filtering = channel.filter('A');
  await channel.filter('A', true);
  expect(channel.shown).toMatchObject({ list: LoadState.LOADING, resources: ids('r') });
  first.answer(resourcePage('a'));
  await filtering;
  await channel.filter('A', true);
  expect(channel.shown.resources).toEqual(ids('a', 20));
});

test('after a reload has failed the list goes on, or begins anew where something else was wanted', async () => {
  const channel = open();
  const load = (tag: string) => channel.load({ query: { ...query, tag_ids: [tag] } });
  await load('A');
  await channel.filter('A', true);
  delete services['/sections'];
  await load('A');
  await channel.filter('A', true);
  expect(channel.shown.resources).toEqual(ids('r', 30));
  await Promise.all([load('B'), load('B')]);
  services['/resources'] = (body: ResourceQuery) => resourcePage('b', body);
  await channel.filter('B', true);
  expect(channel.shown.resources).toEqual(ids('b'));
});

test.each([
  ['/sections', [banner, list]],
  ['/resources', resourcePage('old')],
])('a newer load replaces an older one whole that still waits for its %s', async (where, answer) => {
  const slow = later();
  const channel = open();
  services[where] = slow.promise;
  const overtaken = channel.load();
  await settle();
  services = { '/sections': [list], '/resources': resourcePage('new') };
  await channel.load();
  slow.answer(answer);
  await overtaken;
  expect(channel.shown).toMatchObject({ sections: [2], resources: ids('new') });

  const nextVisit = open();
  await nextVisit.dispatch(sectionsCache({ channelId: 'c' }));
  expect(nextVisit.shown).toMatchObject({ sections: [2], resources: ids('new') });
});

test('what is there stays when a further page or a reload fails, and the failure shows', async () => {
  const channel = open();
  await channel.load();
  await channel.next();
  delete services['/resources'];
  await channel.next();
  expect(channel.shown).toMatchObject({ list: LoadState.LOAD_FAIL, resources: ids('r', 20) });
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

test('an answer of another kind is a failure: the copies stay, and stand in for it', async () => {
  services = {
    '/sections': [banner, tagged],
    '/tags': { id: null, children: [{ id: 7 }] },
    '/resources': resourcePage(),
  };
  await open().load();
  services = { '/sections': busy, '/tags': busy, '/resources': busy };
  for (let visit = 1; visit <= 2; visit++) {
    const channel = open();
    await channel.load();
    expect(channel.shown).toMatchObject({ sections: [1, 2], resources: ids('r') });
    expect(channel.tags).toEqual([7]);
  }
});

test('an X page searches by its first tags, also where only their copy is there', async () => {
  const asked: unknown[] = [];
  services = {
    '/sections': [tagged],
    '/tags': { id: 0, children: [{ id: 7, children: [{ id: 8 }] }] },
    '/resources': ({ catalog }: ResourceQuery) => (asked.push(catalog), resourcePage()),
  };
  const load = () => open().load({ query: { ...query, tag_ids_no_user_first_x: true } });
  await load();
  services['/tags'] = busy;
  await load();
  const first = { items: [{ ids: [8] }] };
  expect(asked).toEqual([first, first]);
});

test('a further page may leave out how many there are in all and bring some again, and an empty one is the end', async () => {
  const { dispatch, getState } = createChannelStore();
  const page = async (page_no: number, answer: unknown) => {
    services['/resources'] = answer;
    await dispatch(resources({ ...access, kind: 'channel', query, next: page_no > 0 }));
    const { resources: list, resourcesLoadState } = getState().resources;
    return [resourcesLoadState, list?.items.length, list?.isLast];
  };
  expect(await page(0, resourcePage())).toEqual([LoadState.LOAD_SUCCESS, 10, false]);
  expect(await page(1, busy)).toEqual([LoadState.LOAD_FAIL, 10, false]);
  expect(await page(1, { items: [{ unit_id: 'r9' }, {}] })).toEqual([LoadState.LOAD_SUCCESS, 11, false]);
  expect(await page(2, { items: null, total: 25 })).toEqual([LoadState.LOAD_SUCCESS, 11, true]);
  expect(await page(0, null)).toEqual([LoadState.LOAD_SUCCESS, 0, true]);
});

test('a copy without resources for the filter still shows its sections', async () => {
  await open().load();
  const channel = open();
  await channel.dispatch(sectionsCache({ channelId: 'c', cacheSuffix: '["A"]' }));
  expect(channel.shown).toMatchObject({
    state: LoadState.LOAD_SUCCESS,
    sections: [1, 2],
    resources: undefined,
  });
});

test.each([[[banner]], [null]])(
  'storage that answers after the service changes nothing, be there a copy or none',
  async (copy) => {
    const stored = later();
    const read = stored.promise as Promise<string>;
    jest.spyOn(AsyncStorage, 'getItem').mockReturnValueOnce(read);
    const channel = open();
    const copied = channel.dispatch(sectionsCache({ channelId: 'c' }));
    await channel.load({ cacheFirst: true });
    stored.answer(copy && JSON.stringify(copy));
    await copied;
    expect(channel.shown).toMatchObject({ state: LoadState.LOAD_SUCCESS, sections: [1, 2] });
  },
);

test.each<[what: string, section: object, answers: Record<string, unknown>, state: number]>([
  ['a rule without an answer', rule, {}, LoadState.LOAD_SUCCESS],
  ['messages without an answer', messages, {}, LoadState.LOAD_SUCCESS],
  ['a preview of nothing', preview, { '/rules/p': null }, LoadState.LOAD_SUCCESS],
  ['a preview without an answer', preview, {}, LoadState.LOAD_FAIL],
  ['tags without an answer', tagged, { '/resources': resourcePage() }, LoadState.LOAD_FAIL],
  ['resources without an answer', tagged, { '/tags': {} }, LoadState.LOAD_FAIL],
  ['a mall without an answer', mall, {}, LoadState.LOAD_FAIL],
  ['a mall of no market', { id: 7, type: 15 }, {}, LoadState.LOAD_SUCCESS],
])('no page loads for ever: %s', async (_what, section, answers, state) => {
  services = { '/sections': [banner, section], ...answers };
  const channel = open();
  await channel.load();
  expect(channel.shown).toMatchObject({
    state,
    sections: state === LoadState.LOAD_SUCCESS ? [1, expect.anything()] : undefined,
  });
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
  const more = (pageNo: number) =>
    channel.dispatch(recommendCourses({ appKey: 'key', ruleId: 'r', pageNo, pageSize: 2 }));
  await more(1);
  late.answer([{ message_type: 1 }]);
  await settle();
  expect(channel.recommended).toEqual(['0a', '0b', '1a', '1b']);
  await more(2);
  expect(asked).toEqual(
    [0, 1, 2].map((page) => `https://rules/v1/recommends/rules/r?page_size=2&page_no=${page}`),
  );
  expect(channel.recommended).toEqual(['0a', '0b', '1a', '1b', '2a', '2b']);
  expect(channel.shown.messages).toBe(1);
});

describe('recommended courses', () => {
  const page = (pageNo: number) => ({ appKey: 'key', ruleId: 'r', pageNo, pageSize: 1 });
  const chosen = (...ids: string[]) => ({ total: 9, items: ids.map((unit_id) => ({ unit_id })) });

  async function openRule() {
    services = { '/sections': [rule], '/rules/r': chosen('0') };
    const { dispatch, getState } = createChannelStore();
    const load = () => dispatch(sections({ ...access, query }));
    await load();
    const section = () => getState().sections.sections?.[0] ?? fail();
    return {
      load,
      section,
      shown: () => [
        getState().recommendcourse.recommendCourseLoadState,
        section()
          .recommendData?.items.map(({ unit_id }) => unit_id)
          .join(),
      ],
      more: (pageNo: number) => dispatch(recommendCourses(page(pageNo))),
      nextBatch: (of = section()) => dispatch(recommendNewCourses(page(1), of)),
    };
  }

  test('grow by the page that follows, whatever else answers, and every load ends', async () => {
    const { more, shown } = await openRule();
    const slow = later();
    services = { 'page_no=1': slow.promise, 'page_no=2': chosen('2') };
    const overlapping = [more(1), more(1)];
    await more(2);
    slow.answer(chosen('1'));
    await Promise.all(overlapping);
    expect(shown()).toEqual([LoadState.LOAD_SUCCESS, '0,1']);
    await more(2);
    services = { 'page_no=3': null };
    await more(3);
    expect(shown()).toEqual([LoadState.LOAD_SUCCESS, '0,1,2']);
    await more(4);
    expect(shown()).toEqual([LoadState.LOAD_FAIL, '0,1,2']);
  });

  test('for new interests are not followed by those for the old ones', async () => {
    const { more, shown } = await openRule();
    const old = later();
    services = { 'page_no=1': old.promise, 'page_no=0': chosen('new') };
    const overtaken = more(1);
    await more(0);
    old.answer(chosen('1'));
    await overtaken;
    expect(shown()).toEqual([LoadState.LOAD_SUCCESS, 'new']);
  });

  test('give way to the next batch, unless there is none or the section has been loaded anew', async () => {
    const { load, nextBatch, section, shown } = await openRule();
    services = { '/sections': [rule], 'page_no=1': null, 'page_no=0': chosen('new') };
    await nextBatch();
    expect(shown()).toEqual([LoadState.LOAD_SUCCESS, '0']);
    const late = later();
    services['page_no=1'] = late.promise;
    const before = section();
    const overtaken = nextBatch(before);
    await load();
    late.answer(chosen('1'));
    await overtaken;
    expect(shown()).toEqual([LoadState.LOAD_SUCCESS, 'new']);
    await nextBatch();
    expect(shown()).toEqual([LoadState.LOAD_SUCCESS, '1']);
  });
});

test('a block stays as it is until its rule has chosen anew, also when the rule fails', async () => {
  const late = later();
  const announced = { items: [{ title: 'soon' }] };
  services = {
    '/sections': [rule, preview, list],
    '/rules/r': { items: [{ unit_id: 'a' }] },
    '/rules/p': announced,
    '/resources': resourcePage(),
  };
  const channel = open();
  await channel.load();
  const blocks = () => [channel.recommended, channel.sections[1]?.previewData?.items[0]?.title];
  expect(blocks()).toEqual([['a'], 'soon']);

  services = { ...services, '/rules/r': late.promise, '/rules/p': busy, '/resources': resourcePage('new') };
  const loading = channel.load();
  await settle();
  expect(channel.shown).toMatchObject({ state: LoadState.LOAD_SUCCESS, resources: ids('new') });
  expect(blocks()).toEqual([['a'], 'soon']);
  late.answer({ items: [{ unit_id: 'b' }] });
  await loading;
  expect(blocks()).toEqual([['b'], 'soon']);

  services['/sections'] = [{ ...rule, setting: {} }, { ...preview, setting: {} }, list];
  await channel.load();
  expect(blocks()).toEqual([undefined, undefined]);
});

test.each([[['/rules/p', '/rules/r']], [['/rules/r', '/rules/p']]])(
  'a preview that fails shows, whichever of %j answers first',
  async (order) => {
    const answers = { '/rules/r': later(), '/rules/p': later() };
    services = { '/sections': [rule, preview], '/rules/r': answers['/rules/r'].promise };
    services['/rules/p'] = answers['/rules/p'].promise;
    const channel = open();
    const loading = channel.load();
    for (const path of order) {
      await settle();
      answers[path as keyof typeof answers].answer(
        path === '/rules/r' ? { items: [{ unit_id: 'a' }] } : busy,
      );
    }
    await loading;
    expect(channel.shown).toMatchObject({ state: LoadState.LOAD_FAIL, sections: [4, 5] });
    expect(channel.recommended).toEqual(['a']);
  },
);

test('what is there before the resources waits for them', async () => {
  const late = later();
  services = {
    '/sections': [rule, list],
    '/rules/r': { items: [{ unit_id: 'a' }] },
    '/resources': late.promise,
  };
  const channel = open();
  const loading = channel.load();
  await settle();
  expect(channel.shown).toMatchObject({ state: LoadState.LOADING, sections: undefined });
  late.answer(resourcePage());
  await loading;
  expect(channel.recommended).toEqual(['a']);
});

test('show windows get all that they draw, and the pages that their cards open', async () => {
  const card = {
    unit_id: 'a',
    type: 'online_exam',
    resource_type: 'lecturer_new',
    enroll_start_time: '2030-01-01',
    extra: { cover_url: 'cover', teachers: ['A'], mobile_url: 'cmp://a' },
    commodity: { display_original_amount: '¥9' },
  };
  services = { '/sections': [2, 6].map((type) => ({ id: type, type, window_data_list: [card] })) };
  const channel = open();
  await channel.load();
  const [window, recommended] = channel.sections.map(({ window_data_list }) => window_data_list?.[0]);
  expect(window).toMatchObject({ ...card, catMobileUrl: expect.stringMatching(/^cmp:/) });
  expect(recommended).toMatchObject(card);
  expect(recommended?.catMobileUrl).toBeUndefined();
});

test.each<[what: string, more: object, asked: readonly string[]]>([
  ['without filters', { simpleLibrary: true }, ['time_status=2&app_type=system_ios']],
  [
    'beginning with its first shelf',
    { query: { ...query, tag_ids_no_user_first_x: true } },
    [
      'https://library/v1/catalogs/libraries/L?all=true',
      `time_status=2&catalog=${encodeURIComponent('{"items":[{"ids":["new"]}]}')}&app_type=system_ios`,
    ],
  ],
])('a library opens by itself, %s', async (_what, more, asked) => {
  const shelf = { id: 2, children: [{ id: 3, code: 'new' }] };
  services = {
    '/catalogs/': { id: 0, children: [{ id: 1, children: [shelf] }] },
    '/search/': resourcePage(),
  };
  const channel = open();
  await channel.load({ channelId: '', libraryId: 'L', ...more });
  expect(jest.mocked(fetch).mock.calls.map(([address]) => address)).toEqual(
    asked.map((end) => expect.stringContaining(end)),
  );
  expect(channel.shown).toMatchObject({ state: LoadState.LOAD_SUCCESS, resources: ids('r') });
});

test('beside a mall no other section is filled, and its types stay as the market wrote them', async () => {
  const resource_type = { order: 2, code: 17, name: 'K', rights: ['read'] };
  const top = { resource: { identifier: 12 }, commodity: { amount: 3, display_amount: 3 } };
  const asked = jest.fn(() => [{ total: 1, resource_type, items: [top] }]);
  const setting = { data: { market_bind_id: 9, resource_types: [resource_type, { code: 'k' }] } };
  services = { '/sections': [list, { ...mall, setting }], '/tops': asked };
  const channel = open();
  await channel.load();
  expect(channel.shown).toMatchObject({ sections: [2, 6], resources: undefined });
  expect(asked).toHaveBeenCalledWith(
    { codes: [17, 'k'], includes: ['commodity', 'counts'], market_id: 9, page_size: 2 },
    expect.anything(),
  );
  const [tops] = channel.sections[1]?.resmallData ?? [];
  expect(JSON.stringify(tops?.resource_type)).toBe(JSON.stringify(resource_type));
  expect(tops?.items).toEqual([
    { resource: { identifier: '12' }, commodity: { amount: 3, display_amount: '3' } },
  ]);
});
