import { act, fireEvent, screen } from '@testing-library/react-native';
import { Share } from 'react-native';
import { fakeServices } from '#/common/testing/fakeServices';
import { later } from '#/common/testing/later';
import { wait } from '#/common/testing/wait';
import { openMarket } from '../testing/openMarket';

const ANDROID = 'PL001000000';
const IOS = 'PL002000000';

const record = (id: string, platform_code = ANDROID) => ({
  id,
  resource_type: { name: 'app' },
  resource: {
    identifier: id,
    title: `App ${id} & more`,
    cover: '${ref-path}/icon.png',
    preview: { logo: 'no', b: '${ref-path}/b.png', 1: 'https://elsewhere/1.png' },
    size: '2097152',
    extend: { platform_code },
  },
  counts: { download_count: '12', appraise_score: 4, appraise_count: 3 },
  info: { expand_param: `{"package_properties":{"package_name":"com.${id}"}}` },
});

const ranked = ['a', 'b'].map((id) => ({ resource: { identifier: id, title: `Row ${id}` } }));

/** The answers that are the same for every app. */
const REST = {
  '/v3/projects': [200, { market_vo: { id: 7 } }],
  '/v1/ranks/resources': [200, { items: ranked }],
  '/v1/contents': [200, { items: [], total_count: 0 }],
  '/v1/sources': [200, { items: [] }],
} as const;

const SERVICES = {
  '/a/download': [200, { download_url: 'https://a.apk' }],
  'resources/a?': [200, record('a')],
  ...REST,
} as const;

const tap = (text: string) => fireEvent.press(screen.queryByText(text) ?? screen.getByLabelText(text));
const press = async (text: string) => {
  tap(text);
  await wait(1000);
};

const INSTALL = 'APP_MARKET_EVENT_DOWNLOAD_APP';
const OPEN = 'APP_MARKET_EVENT_OPEN_APP';
const COUNT = 'app_market_update_local_dl_count_event';

beforeEach(() => jest.useFakeTimers());

test('the button never installs the app of the page before; without an address a press asks for it', async () => {
  const services = { 'resources/b?': [200, record('b')], ...SERVICES } as const;
  fakeServices(services);
  const { events } = await openMarket('RANK', { showIndex: '1' });
  await press('Row a');
  await press('下载');
  await press('返回');
  expect(screen.getByText('13')).toBeOnTheScreen();

  await press('Row b');
  expect(screen.getByText('App b & more')).toBeOnTheScreen();
  await press('下载');
  const ofA = [
    [INSTALL, '{"apkUrl":"https://a.apk"}'],
    [COUNT, '{"id":"a","count":13}'],
  ];
  expect(events()).toEqual(ofA);

  const requests = fakeServices({ '/b/download': [200, { download_url: 'https://b.apk' }], ...services });
  await press('下载');
  await press('下载');
  expect(requests().map(({ address }) => address)).toEqual([
    'https://market/v2/resources/b/download?market_id=',
  ]);
  expect(events()).toEqual([
    ...ofA,
    [INSTALL, '{"apkUrl":"https://b.apk"}'],
    [COUNT, '{"id":"b","count":13}'],
  ]);
});

test('late answers about an app that was left change nothing on the page of another one', async () => {
  const late = later();
  fakeServices({ '/b': [200, late.promise], ...SERVICES });
  const { events } = await openMarket('RANK');
  await press('Row b');
  await press('返回');
  await press('Row a');
  late.answer({ ...record('b'), download_url: 'https://b.apk' });
  await wait();
  expect(screen.getByText('App a & more')).toBeOnTheScreen();
  await press('下载');
  expect(events()).toContainEqual([INSTALL, '{"apkUrl":"https://a.apk"}']);
});

test.each([
  ['android', ANDROID, [], '下载', [INSTALL, COUNT], []],
  ['android', ANDROID, ['com.a'], '打开', [OPEN], []],
  ['android', IOS, [], undefined, [], []],
  ['ios', IOS, [], '打开', [COUNT], ['https://a.apk']],
  ['ios', ANDROID, [], undefined, [], []],
] as const)('%s, an app for %s, installed: %j', async (os, platform, installed, label, told, opened) => {
  fakeServices({ ...SERVICES, 'resources/a?': [200, record('a', platform)] });
  const { events, openAddress } = await openMarket('APP_DETAIL', { id: 'a' }, { os, installed });
  expect(screen.queryByText(/^(下载|打开)$/)?.props.children).toBe(label);
  if (label) {
    // Two taps in a row are one wish.
    tap(label);
    await press(label);
  }
  expect(events().map(([name]) => name)).toEqual(told);
  expect(openAddress.mock.calls.flat()).toEqual(opened);
});

test.each(['android', 'ios'] as const)('%s: a host that refuses leaves the page as it is', async (os) => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  fakeServices({ ...SERVICES, 'resources/a?': [200, record('a', os === 'ios' ? IOS : ANDROID)] });
  const { host, openAddress } = await openMarket('APP_DETAIL', { id: 'a' }, { os });
  const refuse = () => {
    throw new Error('not now');
  };
  jest.mocked(host.EventCenter.trigger).mockImplementation(refuse);
  openAddress.mockImplementation(refuse);
  await press(os === 'ios' ? '打开' : '下载');
  await press('收藏');
  expect(warn).toHaveBeenCalledTimes(2);
  expect(screen.getByText('App a & more')).toBeOnTheScreen();
  warn.mockRestore();
});

test('without a market nothing is known of the app, and the page can try again', async () => {
  const { '/v3/projects': project, ...services } = SERVICES;
  const requests = fakeServices(services);
  await openMarket('APP_DETAIL', { id: 'a' });
  expect(
    requests()
      .map(({ address }) => address)
      .join(),
  ).not.toContain('/v2/');
  fakeServices({ '/v3/projects': project, ...services });
  await press('重试');
  expect(screen.getByText('大小:2.00 MB')).toBeOnTheScreen();
});

test('a favourite stays one when the service tells late, or does not know yet, that there was none', async () => {
  const late = later();
  fakeServices({ ...SERVICES, '/v1/sources': [200, late.promise] });
  await openMarket('APP_DETAIL', { id: 'a' });
  await press('收藏');
  late.answer({ items: [] });
  await wait();
  expect(screen.getByLabelText('收藏')).toBeSelected();
  await press('收藏');
  expect(screen.getByLabelText('收藏')).toBeSelected();
});

test('a favourite of one user is none of the next', async () => {
  const kept = { '/v1/sources': [200, { items: [{ is_fav: true, fav_id: '5' }] }] } as const;
  fakeServices({ ...SERVICES, ...kept });
  const { host, events } = await openMarket('APP_DETAIL', { id: 'a' });
  expect(screen.getByLabelText('收藏')).toBeSelected();
  fakeServices({});
  act(() => host.EventCenter.trigger('uc_on_login_success', ''));
  await wait();
  await press('收藏');
  expect(events().map(([name]) => name)).not.toContain('collection_delete_event');
});

test('a star that nobody could tell about fills once the session is renewed', async () => {
  fakeServices({ ...SERVICES, '/v1/sources': [401, {}] });
  const { host } = await openMarket('APP_DETAIL', { id: 'a' });
  host.QzInstances.tov_uc!.getCurrentUser = (ok) => ok('{"user_id":"u1"}');
  const logIn = async () => {
    act(() => host.EventCenter.trigger('uc_on_login_success', ''));
    await wait();
  };
  await logIn();
  expect(screen.getByLabelText('收藏')).not.toBeSelected();
  fakeServices({ ...SERVICES, '/v1/sources': [200, { items: [{ is_fav: true, fav_id: '5' }] }] });
  await logIn();
  expect(screen.getByLabelText('收藏')).toBeSelected();
});

test('an app is kept, found among the favourites, and taken out again; it is shared with its own address', async () => {
  const services = { ...SERVICES, '/a/download': [200, { download_url: 'https://a/应用.apk' }] } as const;
  fakeServices(services);
  const share = jest.spyOn(Share, 'share').mockResolvedValue({ action: 'sharedAction' });
  const { host, events } = await openMarket('APP_DETAIL', { id: '%61' });
  await press('收藏');
  expect(events()).toEqual([
    ['collection_save_event', expect.stringContaining('"source_id":"eLearning-e-application-a"')],
  ]);
  const requests = fakeServices({
    ...services,
    '/v1/sources': [200, { items: [{ is_fav: true, fav_id: '5' }] }],
  });
  await press('收藏');
  expect(requests()).toEqual([
    expect.objectContaining({
      body: '[{"source_type":"e-application","source_id":"a"}]',
      headers: expect.objectContaining({ Authorization: 'MAC id="u1"' }),
    }),
  ]);
  await press('收藏');
  expect(events().at(-1)).toEqual(['collection_delete_event', '{"fav_id":5}']);

  share.mockImplementationOnce(() => {
    throw new Error('This phone cannot share');
  });
  await press('分享');
  tap('分享');
  await press('分享');
  expect(share).toHaveBeenCalledTimes(2);
  expect(share).toHaveBeenLastCalledWith({
    title: 'App a & more',
    message: 'App a & more https://a/%E5%BA%94%E7%94%A8.apk',
  });
  await press('去评论 >');
  expect(host.QzInstances.tov_kitestack?.goPage).toHaveBeenCalledWith({
    page: expect.stringMatching(/biz_id=b1&object_id=a&.*&object_name=App%20a%20%26%20more$/),
  });
});
