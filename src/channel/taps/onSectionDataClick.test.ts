import { wait } from '#/common/testing/wait';
import { DebugLog } from '#/common/utils/DebugLog';
import { fakeHost } from '#/host/testing/fakeHost';
import type { SectionDataItem } from '../records';
import { onSectionDataClick, type TappedPage } from './onSectionDataClick';

const log = jest.spyOn(DebugLog, 'log').mockImplementation();

const goPage = jest.fn();
const toast = jest.fn();
const trigger = jest.fn();
const getMACContent = jest.fn();
const doElLimitFun = jest.fn();

const MAC = 'MAC id="u/1",nonce="$&"';
const MAC_IN_BASE64 = 'TUFDIGlkPSJ1LzEiLG5vbmNlPSIkJiI=';
const PAGE = 'react://com.qz.tov.component.ele-channel/resources';

const page: TappedPage = {
  channelItem: { id: 'own', title: '频道' },
  secretKey: '',
  communityId: '',
  isXUi: false,
  isNewUi: false,
  isTocUi: false,
  doElLimitFun,
};

// One clock for all tests: the tap guard goes by it.
beforeAll(() => jest.useFakeTimers());
beforeEach(() => {
  jest.clearAllMocks();
  goPage.mockReset();
  getMACContent.mockImplementation(sign);
  fakeHost({
    Analytics: { trigger },
    ConfigManager: { getServiceConfig: () => ({}), getAppConfig: () => ({ appid: 'app' }) },
    QzInstances: { tov_kitestack: { goPage }, tov_sys: { toast }, tov_uc: { getMACContent } },
  });
});

/** Some hosts escape the quotes twice. */
function sign(_request: unknown, ok: (answer: string) => void) {
  ok(JSON.stringify({ returnMessage: MAC.replaceAll('"', '\\"') }));
}

/** Taps as a person does, who takes a while for the next one. */
async function tap(item: SectionDataItem, change: Partial<TappedPage> = {}, type = 1, plateName?: string) {
  await wait(1000);
  onSectionDataClick({ ...page, ...change }, item, type, plateName);
  await wait();
  return goPage.mock.lastCall?.[0].page as string | undefined;
}

const tapLink = (mobile_url: string, change?: Partial<TappedPage>) =>
  tap({ data_type: 3, mobile_url }, change);

test.each<[SectionDataItem, Partial<TappedPage>, string]>([
  [{ channel_id: 7, title: 'A&B' }, {}, '?channel_id=7&title=A%26B'],
  [
    { channel_id: 'c/1', tag_id: 3, order_type: 2, tag_name: '标签', title: '频道' },
    { secretKey: 's&', communityId: 'b', isTocUi: true },
    '?channel_id=c%2F1&sort_type=2&tag_id=3&title=%E6%A0%87%E7%AD%BE&secret_key=s%26&community_id=b&isTocUi=true',
  ],
  [
    { library_id: 7, title: '书' },
    { secretKey: 's', isXUi: true, isNewUi: true },
    '?library_id=7&title=%E5%85%A8%E9%83%A8&isXUi=true',
  ],
  [{ library_id: 7, catalog_id: 'c', title: 'x' }, {}, '?library_id=7&catalog_id=c&title=x'],
])('%j on %j opens the page %s', async (item, change, query) => {
  expect(await tap({ data_type: 1, ...item }, change)).toBe(PAGE + query);
});

test('a page in the V look opens others with a search, which is read twice', async () => {
  const address = await tap({ data_type: 1, channel_id: 7 }, { isNewUi: true });
  const [, menu = ''] = /&isNewUi=true&menuAction=(.*)$/.exec(address ?? '') ?? [];
  expect(decodeURIComponent(decodeURIComponent(menu))).toBe(
    '|search_icon|cmp://com.qz.tov.component.elsearch.ele-search/el_search',
  );
});

test('a channel that has a tab shows there', async () => {
  const onSwitchChannel = jest.fn((_from, id) => String(id) === '7');
  const link = 'react://com.qz.tov.component.ele-channel/channel?isSwitchTab=true&tag_id=t&channel_id=';
  await tap({ data_type: 1, channel_id: 7, tag_id: 3, order_type: 2 }, { onSwitchChannel });
  expect(onSwitchChannel).toHaveBeenLastCalledWith('own', 7, 3, 2);
  expect(trigger).toHaveBeenCalledTimes(1);
  await tapLink(`${link}7`, { onSwitchChannel });
  expect(onSwitchChannel).toHaveBeenLastCalledWith('own', '7', 't', undefined);
  expect(goPage).not.toHaveBeenCalled();
  // Such a link does not count, unless it opens a page.
  expect(trigger).toHaveBeenCalledTimes(1);

  expect(await tapLink(`${link}8`, { onSwitchChannel })).toBe(`${link}8`);
  expect(await tapLink(`${link}7`)).toBe(`${link}7`);
  expect(trigger).toHaveBeenCalledTimes(3);
});

test('a resource opens through the busy gate where its page is known', async () => {
  const item = { data_type: 2, resource_id: 7, resource_type: 'pk' };
  await tap({ ...item, catMobileUrl: 'cmp://pk/7' });
  expect(doElLimitFun).toHaveBeenCalledWith('cmp://pk/7');
  expect(await tap(item)).toMatch(/pk_id=7$/);
});

test.each([
  ['cmp://a/学?b=%25', 'cmp://a/%E5%AD%A6?b=%2525'],
  ['cmp://a/学?encode=yes', 'cmp://a/学?encode=yes'],
  ['https://a/?q=学', 'https://a/?q=%E5%AD%A6'],
])('the link %s opens as %s', async (link, opened) => {
  expect(await tapLink(link)).toBe(opened);
  expect(getMACContent).not.toHaveBeenCalled();
});

const AUTH = encodeURI(MAC);
test.each([
  [
    'https://a/学?__mac={mac}&x=1',
    'https://a/%E5%AD%A6?x=1',
    `https://a/%E5%AD%A6?__mac=${MAC_IN_BASE64}&x=1`,
  ],
  ['https://a/?a=1&__mac=${mac}', 'https://a/?a=1', `https://a/?a=1&__mac=${MAC_IN_BASE64}`],
  ['https://a/?id={tov-app-id}&__mac={mac}', 'https://a/?id=app', `https://a/?id=app&__mac=${MAC_IN_BASE64}`],
  ['https://a/?id=${tov-app-id}', 'https://a/?id=app', 'https://a/?id=app'],
  ['https://a/?auth={auth}', 'https://a/', `https://a/?auth=${AUTH}`],
  [
    'https://a/学?_SSO_Authorization={auth}&x=1',
    'https://a/学?x=1',
    `https://a/%E5%AD%A6?_SSO_Authorization=${AUTH}&x=1`,
  ],
  [
    'https://a/?token={auth}&auth={auth}',
    'https://a/?token={auth}',
    `https://a/?token=${AUTH}&auth=%7Bauth%7D`,
  ],
])('the link %s is signed for %s', async (link, signed, opened) => {
  expect(await tapLink(link)).toBe(opened);
  expect(getMACContent.mock.calls.map(([request]) => request)).toEqual([{ url: signed, method: 'GET' }]);
  expect(JSON.stringify([log.mock.calls, trigger.mock.calls])).not.toMatch(/nonce|TUFD/);
});

test.each([
  'https://evil?__mac={mac}@company/users/me',
  'https://company?__mac={mac}@evil/users/me',
  'https://company.co?__mac={mac}m/users/me',
  'https://company.co?auth={auth}m/users/me',
  'https://company.co&__mac={mac}m/users/me?__mac={mac}',
  'https://company\\x@evil/../users/me?auth={auth}',
  'https://company@evil/users/me?auth={auth}',
  'https://evil/{auth}/../users/me?auth={auth}',
])('the link %s takes no signature to another place than it is for', async (link) => {
  const opened = await tapLink(link);
  const placeOf = (address = '') => {
    const { host, pathname } = new URL(address);
    return host + pathname;
  };
  const signed = getMACContent.mock.calls.map(([{ url }]) => placeOf(url));
  const isSigned = /nonce|TUFD/.test(opened ?? '');
  expect(signed).toEqual(isSigned ? [placeOf(opened)] : []);
});

test('a link that nobody signs or knows', async () => {
  getMACContent.mockImplementation((_request, ok) => ok('{}'));
  expect(await tapLink('https://a/?__mac={mac}')).toBe('https://a/');
  goPage.mockClear();
  await tapLink('https://a/?auth={auth}');
  getMACContent.mockImplementation((_request, _ok, fail) => fail('{"message":"未登录"}'));
  await tapLink('https://a/?__mac={mac}');
  expect(goPage).not.toHaveBeenCalled();
  expect(toast).not.toHaveBeenCalled();

  getMACContent.mockImplementation(sign);
  for (const answer of ['{"result":true}', 'odd', '{"result":false}']) {
    expect(toast).not.toHaveBeenCalled();
    goPage.mockImplementation((_request, ok) => ok(answer));
    await tapLink('https://a/?auth={auth}');
  }
  expect(toast).toHaveBeenCalledWith({ message: '功能即将上线，敬请期待' });
});

test('taps count for the kind of their section, once each', async () => {
  const link = { data_type: 3, title: '看', mobile_url: 'cmp://null' };
  await tap(link, {}, 13, '入口');
  onSectionDataClick(page, link, 13);
  expect(toast).toHaveBeenCalledTimes(1);
  await tap({ ...link, mobile_url: '' });
  await tap({ data_type: 1, library_id: 7 }, { channelItem: {} }, 3);
  await tap({ data_type: 1, channel_id: 7 }, {}, 9);
  expect(trigger.mock.calls).toEqual([
    [
      'CHANNEL_APP001004001_NEW',
      {
        op_time: expect.any(Number),
        resourcesId: '',
        type: 13,
        name: '看',
        fromPlateName: '入口',
        fromchannelName: '频道',
      },
    ],
    ['CHANNEL_APP001004001', { op_time: expect.any(Number), resourcesId: 7, type: 3 }],
  ]);
});
