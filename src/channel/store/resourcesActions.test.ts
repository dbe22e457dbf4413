import AsyncStorage from '@react-native-async-storage/async-storage';
import { NativeModules } from 'react-native';
import { DebugLog } from '#/common/utils/DebugLog';
import { fakeHost } from '#/host/testing/fakeHost';
import { fakeServices } from '../testing/fakeServices';
import { createChannelStore } from './configureStore';
import { LoadState } from './LoadState';
import { resources } from './resourcesActions';

jest.spyOn(DebugLog, 'log').mockImplementation();
beforeEach(() => fakeHost());

const library = { chost: 'https://library', appKey: 'k', isContentMode: true, contentId: 'books' };

test('a filter that finds nothing says so, without showing that it loads, and leaves a copy', async () => {
  fakeServices({ '/v1/libraries/books/': [200, { items: [], total: 0 }] });
  const showToast = jest.fn();
  const { dispatch, getState } = createChannelStore();
  const quiet = { quietFetch: true, toastWhenEmpty: true, toastTarget: { showToast }, cacheSuffix: 'S' };
  const loading = dispatch(resources({ ...library, ...quiet, query: { page_no: 0 } }));
  expect(getState().resources.resourcesLoadState).toBe(LoadState.UNDEFINED);
  await loading;
  expect(showToast.mock.calls).toEqual([['暂无匹配资源，更换选项试试吧~']]);
  expect(await AsyncStorage.getAllKeys()).toEqual(['resource-pool-resourcesbooksS']);
});

test.each([
  [() => Promise.resolve({ recommendWeek: 'w1' }), true],
  [() => Promise.reject(new Error('no week')), false],
])('a library is narrowed to the week that the host names, if it names one', async (week, isNarrowed) => {
  const requests = fakeServices({ '/v1/libraries/books/': [200, { items: [{}], total: 1 }] });
  NativeModules.RecWeekModule = { getRecommendWeekKey: week };
  const { dispatch, getState } = createChannelStore();
  await dispatch(resources({ ...library, weekFlag: true, query: { page_no: 0 } }));
  const wanted = encodeURIComponent('{"items":[{"ids":["w1"]}]}');
  expect(requests()[0]?.address.includes(`custom_tags=${wanted}`)).toBe(isNarrowed);
  expect(getState().resources).toMatchObject({ resourcesLoadState: LoadState.LOAD_SUCCESS });
});
