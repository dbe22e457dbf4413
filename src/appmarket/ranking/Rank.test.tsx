import { act, fireEvent, screen } from '@testing-library/react-native';
import { fakeServices } from '#/common/testing/fakeServices';
import { wait } from '#/common/testing/wait';
import { openMarket } from '../testing/openMarket';

const app = (id: string, title: string) => ({
  resource: { identifier: id, title },
  counts: { download_count: 12, view_count: 70 },
  extras: { expand_param: `{"package_properties":{"package_name":"com.${id}"}}` },
});
const LIST = [200, { items: [app('a', '甲'), app('', '无名')] }] as const;

const press = async (text: string, index = 0) => {
  fireEvent.press(screen.getAllByText(text)[index]);
  await wait();
};

beforeEach(() => jest.useFakeTimers());

test.each([
  ['1', 'views'],
  ['1.9', 'views'],
  ['2', 'news'],
  ['3', 'appraise_score'],
  ['-1', 'appraise_score'],
  ['x', 'appraise_score'],
  [undefined, 'appraise_score'],
])('the ranking %s is that by %s', async (showIndex, rank_type) => {
  const requests = fakeServices({ '/v1/ranks/resources': LIST });
  await openMarket('RANK', { showIndex }, { os: 'ios' });
  expect(requests().map(({ body }) => JSON.parse(String(body)))).toEqual([
    expect.objectContaining({ rank_type, codes: ['PL002000000'] }),
  ]);
});

test('a ranking that fails leaves the others as they are, and loads when it is chosen again', async () => {
  fakeServices({ '/v1/ranks/resources': LIST });
  await openMarket('RANK');
  const requests = fakeServices({});
  await press('最热');
  expect(screen.getByText('重试')).toBeOnTheScreen();
  await press('好评');
  expect(screen.getByText('甲')).toBeOnTheScreen();
  expect(requests()).toHaveLength(1);
  fakeServices({ '/v1/ranks/resources': [200, { items: [] }] });
  await press('最热');
  expect(screen.getByText('没有更多了')).toBeOnTheScreen();
});

test('a row counts the downloads that begin in it, until the page of its app knows better', async () => {
  const answers = {
    '/v1/ranks/resources': LIST,
    '/download': [200, { download_url: 'https://a.apk' }],
  } as const;
  const requests = fakeServices(answers);
  const { host, events } = await openMarket('RANK', { showIndex: 1 });
  await press('下载');
  await wait(1000);
  // Two taps in a row are one wish.
  fireEvent.press(screen.getAllByText('下载')[0]);
  await press('下载');
  expect(screen.getByText('14')).toBeOnTheScreen();
  expect(events()).toEqual(Array(2).fill(['APP_MARKET_EVENT_DOWNLOAD_APP', '{"apkUrl":"https://a.apk"}']));

  for (const [payload, count] of [
    ['{"id":"a","count":20}', '20'],
    ['not JSON', '20'],
    ['{"id":"a","count":0}', '12'],
  ] as const) {
    act(() => host.EventCenter.trigger('app_market_update_local_dl_count_event', payload));
    expect(screen.getAllByText(count)[0]).toBeOnTheScreen();
  }
  const asked = requests().length;
  await press('下载', 1);
  expect(requests()).toHaveLength(asked);
});

test('an app that is there opens without a request, and does so at once in a ranking that was seen before', async () => {
  const requests = fakeServices({ '/v1/ranks/resources': LIST });
  const { events } = await openMarket('RANK', {}, { installed: ['com.a'] });
  await press('打开');
  expect(events()).toEqual([['APP_MARKET_EVENT_OPEN_APP', '{"packageName":"com.a"}']]);
  expect(requests()).toHaveLength(1);
  await press('最热');
  fireEvent.press(screen.getByText('好评'));
  expect(screen.getByText('打开')).toBeOnTheScreen();
  await wait();
});
