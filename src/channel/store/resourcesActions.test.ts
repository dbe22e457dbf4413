import AsyncStorage from '@react-native-async-storage/async-storage';
import { NativeModules } from 'react-native';
import { dice } from '#/common/testing/dice';
import { Toast } from '#/common/views/widget/Toast';
import { fakeHost } from '#/host/testing/fakeHost';
import type { ResourceQuery } from '../constants/ResourceQueryVo';
import { fakeServices } from '#/common/testing/fakeServices';
import { createChannelStore } from './configureStore';
import { LoadState } from './LoadState';
import { resources, type ResourcesRequest } from './resourcesActions';
import { sections } from './sectionsActions';

beforeEach(() => fakeHost());

const library: Omit<ResourcesRequest, 'query'> = {
  chost: 'https://library',
  appKey: 'k',
  kind: 'library',
  contentId: 'books',
};

test('a filter that finds nothing says so, without showing that it loads, and leaves a copy', async () => {
  fakeServices({ '/v1/libraries/books/': [200, { items: [], total: 0 }] });
  const toast = jest.spyOn(Toast, 'show').mockImplementation();
  const { dispatch, getState } = createChannelStore();
  const quiet = { quietFetch: true, toastWhenEmpty: true, cacheSuffix: 'S' };
  const loading = dispatch(resources({ ...library, ...quiet, query: {} }));
  expect(getState().resources.resourcesLoadState).toBe(LoadState.UNDEFINED);
  await loading;
  expect(toast).toHaveBeenCalledWith('暂无匹配资源，更换选项试试吧~', Toast.SHORT);
  expect(await AsyncStorage.getAllKeys()).toEqual(['resource-pool-resourcesbooksS']);
});

test.each([
  [() => Promise.resolve({ recommendWeek: 'w1' }), true],
  [() => Promise.reject(new Error('no week')), false],
])('a library is narrowed to the week that the host names, if it names one', async (week, isNarrowed) => {
  const requests = fakeServices({ '/v1/libraries/books/': [200, { items: [{}], total: 1 }] });
  NativeModules.RecWeekModule = { getRecommendWeekKey: week };
  const { dispatch, getState } = createChannelStore();
  await dispatch(resources({ ...library, weekFlag: true, query: {} }));
  const wanted = encodeURIComponent('{"items":[{"ids":["w1"]}]}');
  expect(requests()[0]?.address.includes(`custom_tags=${wanted}`)).toBe(isNarrowed);
  expect(getState().resources).toMatchObject({ resourcesLoadState: LoadState.LOAD_SUCCESS });
});

const settle = () => new Promise((resolve) => setImmediate(resolve));

/** Reloads, filters and scrolls by chance, while answers come in any order or not at all; tells what went wrong. */
async function play(seed: number): Promise<string | undefined> {
  const roll = dice(seed);
  const waiting: ((isThere: boolean) => void)[] = [];
  let isPrompt = false;
  const answerAtLast = (query: ResourceQuery | null) => {
    const { catalog, page_no = 0 } = query ?? {};
    const found = Array.from({ length: 6 }, (_, index) => ({
      unit_id: `${catalog?.items[0]?.ids[0]}${index}`,
    }));
    const page = { items: found.slice(page_no * 2, page_no * 2 + 2), total: 6 };
    const reply = query ? page : [{ id: 1, type: 4 }];
    return new Promise((resolve) => {
      waiting.push((isThere) => resolve(isThere ? reply : undefined));
      if (isPrompt) waiting.pop()?.(true);
    });
  };
  fakeServices({ https: answerAtLast });
  const { dispatch, getState } = createChannelStore();
  const access = { kind: 'channel', host: 'https://channel', appKey: 'k', channelId: 'c' } as const;
  const wanted = () => ({ ...access, cacheSuffix: tag, query: { tag_ids: [tag] } });
  const shown = () => getState().resources.resources?.items.map(({ unitId }) => unitId) ?? [];
  const list = (of = shown()[0]?.[0], length = shown().length) =>
    Array.from({ length }, (_, index) => `${of}${index}`).join();

  let tag = 'A';
  const choose = () => (tag = ['A', 'B'][roll(2)] ?? tag);
  const reload = () => void dispatch(sections(wanted()));
  const filter = () => void dispatch(resources(wanted()));
  const scroll = () => dispatch(resources({ ...wanted(), next: true }));
  const answer = () => waiting.splice(roll(waiting.length || 1), 1).forEach((reply) => reply(roll(4) > 0));
  const chances = [reload, () => (choose(), reload()), () => (choose(), filter()), scroll, scroll];
  reload();
  for (let turn = 0; turn < 30; turn++) {
    await settle();
    if (roll(2)) answer();
    else void chances[roll(chances.length)]?.();
    if (shown().join() !== list()) return `mixes ${shown().join()}`;
  }
  isPrompt = true;
  waiting.forEach((reply) => reply(roll(2) > 0));
  for (let page = 0; page < 3; page++) {
    await settle();
    await scroll();
  }
  return shown().join() === list(tag, 6) ? undefined : `ends with ${shown().join()} for ${tag}`;
}

test('whatever comes in between, one list shows, and goes on to its end', async () => {
  const faults: Record<string, number> = {};
  for (let seed = 0; seed < 100; seed++) {
    const fault = await play(seed);
    if (fault) faults[fault] = seed;
  }
  expect(faults).toEqual({});
});
