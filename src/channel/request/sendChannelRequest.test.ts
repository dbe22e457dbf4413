import { NativeModules, Platform } from 'react-native';
import { DebugLog } from '#/common/utils/DebugLog';
import { fakeHost } from '#/host/testing/fakeHost';
import { fakeServices } from '#/common/testing/fakeServices';
import { buildRequestHeaders, sendChannelRequest } from './sendChannelRequest';
import { canonicalStaticPath, stringHash32 } from './staticMirror';

const HOST = 'https://service/elearning-channel-gateway';
const MIRROR = 'https://mirror';
const log = jest.spyOn(DebugLog, 'log').mockImplementation();

beforeEach(() => {
  fakeHost();
  const params = { hostFailOver: MIRROR, appId: 'app', bizType: '', language: 'zh-CN', directoryCount: 10 };
  NativeModules.FailOverModule = {
    getFailOveParam: () => Promise.resolve(params),
    getHttpStingContent: (address: string) => fetch(address).then((file) => file.text()),
  };
});

test.each([
  ['{"time_status":0,"section_id":5,"page_total":3,"page_no":0}', '{"page_no":0}'],
  ['{"time_status":"2","page_no":1}', '{"time_status":"2","page_no":1}'],
  ['[1,4]', '[1,4]'],
])('of the query %s the service gets %s', async (query, body) => {
  const requests = fakeServices({ [HOST]: [200, {}] });
  await sendChannelRequest('POST', HOST, '/v1/app/resources', query);
  expect(requests()).toMatchObject([{ method: 'POST', body }]);
});

test("a library's search asks with the address, each kind of content by itself", async () => {
  const requests = fakeServices({ [HOST]: [200, {}] });
  const catalog = { items: [{ ids: ['a'] }] };
  const query = {
    page_no: 0,
    page_size: 9,
    sort_type: 0,
    is_free: false,
    catalog,
    content_types: ['A', 'B'],
  };
  const path = '/v1/libraries/7/contents/actions/search/adapter';
  await sendChannelRequest('POST', HOST, path, JSON.stringify(query));
  const wanted = [
    'page_no=0&page_size=9&is_free=false',
    `catalog=${encodeURIComponent(JSON.stringify(catalog))}`,
    'content_types=A&content_types=B&app_type=system_ios',
  ];
  expect(requests()).toMatchObject([{ method: 'GET', address: `${HOST}${path}?${wanted.join('&')}` }]);
});

test.each(['android', 'ios'] as const)('a copy stands in for a service that fails, on %s', async (os) => {
  jest.replaceProperty(Platform, 'OS', os);
  const requests = fakeServices({ [HOST]: [500, null], [MIRROR]: [200, JSON.stringify([{ id: 1 }])] });
  const first = (reply: unknown) => (reply as unknown[])[0];
  const headers = buildRequestHeaders('k3y', 'biz');
  const path = '/v1/app/channels?role_tag=T&language=L';
  expect(await sendChannelRequest('GET', HOST, path, undefined, headers, first)).toEqual({ id: 1 });
  expect(requests()).toMatchObject([
    { headers: { 'X-Oruna-Authorization': 'ORUNA id="k3y"', 'tov-biz-type': 'biz' } },
    {
      address: `${MIRROR}/api-static-elearning_channel_gateway/app/zh-CN/3/b77ac2ee4909db6716331fbead5bc769.json`,
    },
  ]);
  expect(JSON.stringify(log.mock.calls)).not.toContain('k3y');
});

test.each([
  ['POST', HOST, '/v1/app/channels', 500],
  ['GET', 'https://service', '/v1/app/channels', 500],
  ['GET', HOST, '/v1/app/channels/7/tags/tree', 500],
  ['GET', HOST, '/v1/app/channels', 404],
])('there is no copy for %s %s%s after %i', async (method, host, path, status) => {
  const requests = fakeServices({ [host]: [status, { message: '出错了' }] });
  await expect(sendChannelRequest(method, host, path)).rejects.toThrow('出错了');
  expect(requests()).toHaveLength(1);
});

test('a failure tells what the service said, whatever became of the copy, else that the request failed', async () => {
  const ask = (host?: string) => sendChannelRequest('GET', host, '/v1/app/channels');
  const requests = fakeServices({ [HOST]: [429, { message: '太忙' }], [MIRROR]: [200, 'no JSON'] });
  await expect(ask(HOST)).rejects.toThrow('太忙');
  expect(requests()).toHaveLength(2);
  fakeServices({ [HOST]: [400, null] });
  await expect(ask(HOST)).rejects.toThrow('请求失败');
  await expect(ask()).rejects.toThrow('请求失败');
  expect(requests()).toHaveLength(1);
});

test("a copy's name follows from the request, whatever the order of its query", () => {
  expect(canonicalStaticPath('/channels?role_tag=T&language=L')).toBe('/channels?language=L&role_tag=T');
  expect(canonicalStaticPath('/search?types=A&catalog=%7B%22a%22%7D&types=B')).toBe(
    '/search?catalog=%7B%22a%22%7D&types=B',
  );
  expect(stringHash32('abc')).toBe(96354);
  expect(stringHash32('polygenelubricants')).toBe(-2147483648);
});
