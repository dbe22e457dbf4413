import { NativeModules, Platform } from 'react-native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { WebViewProps } from 'react-native-webview';
import { ScreenBuilder } from '#/common/route/createScreen';
import { fakeServices } from '#/common/testing/fakeServices';
import { fakeHost } from '#/host/testing/fakeHost';
import { App } from './App';
import { createConfigStore } from './store/configureStore';

const mockWebView = jest.fn((_props: WebViewProps) => null);
jest.mock('react-native-webview', () => ({ WebView: (props: WebViewProps) => mockWebView(props) }));

const MAC = 'MAC id="u+1>"';
const MAC_IN_BASE64 = 'TUFDIGlkPSJ1KzE+Ig==';

const choices = (...names: string[]) => names.map((name) => ({ id: `${name}Tabs`, name }));
const SERVICES = {
  '/app_config': [200, { rank_viable: 1 }],
  '/configs/displays': [
    200,
    { all_rank_config: choices('hour'), date_dimension_config: choices('week', 'all') },
  ],
  '/configs': [200, [{ ranking_name: '全公司', level: 1 }]],
  '/perrank': [
    200,
    {
      user_info: { uid: 'b', my_score: 12, score_rate: 80 },
      data: [
        { uid: 'a', nick_name: '匿名', rank: '2', rank_desc: '榜眼', user_icon: 'https://i/a?s' },
        { uid: 'b', rank: 4, level: 12, extra_data: { cost_time: 3725 } },
      ],
    },
  ],
  '/users': [200, [{ uid: 'b', display_name: '周文' }]],
} as const;

const goPage = jest.fn();
const toast = jest.fn();
const getStatus = jest.fn();
/** Whether the host signs a request to that address. */
const signs = jest.fn<boolean, [address: string]>();

const HOSTS = { erank_host: 'https://ranks', user_host: 'https://people' };

async function open(
  params: Record<string, string> = {},
  services: Parameters<typeof fakeServices>[0] = {},
  hosts: Partial<typeof HOSTS> = HOSTS,
) {
  const requests = fakeServices({ ...SERVICES, ...services });
  const host = fakeHost({
    PageUri: { _jol_page_param: params },
    ConfigManager: { getServiceConfig: () => ({}), getAppConfig: () => ({ appid: 'app&' }) },
    QzInstances: {
      tov_kitestack: { goPage, getServiceConfig: (_question, ok) => ok(JSON.stringify(hosts)) },
      tov_uc: {
        getMACContent: ({ url }, ok, fail) =>
          signs(url)
            ? ok(JSON.stringify({ returnMessage: MAC }))
            : fail?.(JSON.stringify({ message: '未登录' })),
        getCurrentUser: (ok) => ok('{"user_id":"b"}'),
      },
      tov_sys: { toast },
      tov_network: { getStatus },
    },
  });
  NativeModules.AppKeyModule = { getKey: async () => ({ appKey: 'k3y', bizType: 'learn' }) };
  const Screen = ScreenBuilder(App, 'rank').store(createConfigStore()).create();
  render(<Screen navigation={{ state: { key: 'rank' }, setParams() {}, push() {}, goBack() {} }} />);
  await settle();
  return { host, requests };
}

const settle = () => act(() => new Promise((resolve) => setTimeout(resolve, 50)));
const shownPage = () => mockWebView.mock.lastCall?.[0];
const shownAddress = () => (shownPage()?.source as { uri: string }).uri;

beforeEach(() => {
  jest.clearAllMocks();
  signs.mockReturnValue(true);
});

test('a leaderboard shows its people by their names, and the user above them', async () => {
  const { requests } = await open({ tovBizType: 'partner' });
  for (const text of ['全公司', '学时周榜', '我的排名:', '获得学时12,超过80%的人', '匿名', '榜眼', '周文']) {
    expect(screen.getByText(text, { includeHiddenElements: true })).toBeOnTheScreen();
  }
  expect(screen.getByLabelText('排行第4 周文 12')).toBeOnTheScreen();
  const pictures = screen.getAllByLabelText('头像图片').map(({ props }) => props.source.uri);
  expect(pictures).toContainEqual(expect.stringMatching(/^https:\/\/i\/a\?s&timestamp=\d{13}$/));

  const [page, users] = requests().slice(-2);
  expect(page?.address).toBe(
    'https://ranks/v1/ranks/perrank?rank_id=hourTabs&tag=weekTabs&level=1&start=1&show_user_info=false&size=10',
  );
  expect(users?.address).toBe('https://people/v1/users?environment=product&uids=b%2Ca');
  expect(users?.headers).toMatchObject({ 'tov-biz-type': 'partner', Authorization: MAC });

  // On a card the place is said with the name, and only there.
  fireEvent.press(screen.getByLabelText('切换为卡片'));
  expect(screen.getByLabelText('排行第4 周文')).toBeOnTheScreen();
  expect(screen.queryByText('4')).toBeNull();
});

test('where no service knows people, they go by what the ranking itself calls them', async () => {
  await open({}, {}, { erank_host: HOSTS.erank_host });
  expect(screen.getByText('匿名')).toBeOnTheScreen();
});

test('an exam shows its scores with the time that they took, and has no leaderboard to choose', async () => {
  await open({ isExamRank: 'true', id: '7' });
  expect(screen.getByText('1时2分5秒')).toBeOnTheScreen();
  expect(screen.getByText(/^学习成绩12/)).toBeOnTheScreen();
  expect(screen.queryByLabelText(/筛选$/)).toBeNull();
});

test('whatever fails on the way can be tried again', async () => {
  const retry = async (services: Parameters<typeof fakeServices>[0]) => {
    fakeServices({ ...SERVICES, ...services });
    fireEvent.press(screen.getByText('重试'));
    await settle();
  };
  const { host } = await open({}, { '/app_config': [500, { message: '服务出错' }] });
  const back = screen.getByLabelText('返回');
  expect(toast).toHaveBeenCalledWith({ message: '服务出错' });
  await retry({ '/app_config': [200, {}] });
  await retry({ '/configs/displays': [500, null] });
  expect(screen.getByText('学霸排行榜')).toBeOnTheScreen();
  await retry({ '/users': [500, null] });
  expect(screen.getByText('全公司')).toBeOnTheScreen();
  await retry({ '/perrank': [200, null] });
  expect(screen.getByText('排行榜数据更新ing')).toBeOnTheScreen();
  expect(toast).toHaveBeenCalledTimes(1);
  // A finger may have been on the button while all this came.
  fireEvent.press(back);
  expect(host.QzInstances.tov_kitestack?.finishCurrentPage).toHaveBeenCalledTimes(1);
});

test('a guest reads why nothing shows, and after the log-in the rankings come by themselves, until the log-out', async () => {
  signs.mockReturnValue(false);
  const { host } = await open();
  expect(toast).toHaveBeenCalledWith({ message: '未登录' });
  expect(screen.getByText('未登录')).toBeOnTheScreen();
  signs.mockReturnValue(true);
  act(() => host.EventCenter.trigger('uc_on_login_success', ''));
  await settle();
  expect(screen.getByText('全公司')).toBeOnTheScreen();
  signs.mockReturnValue(false);
  act(() => host.EventCenter.trigger('uc_on_logout_success', ''));
  await settle();
  expect(screen.getByText('未登录')).toBeOnTheScreen();
  expect(toast).toHaveBeenCalledTimes(1);
});

test.each([
  ['at once', (tell: () => void) => tell()],
  ['once the page has failed', (tell: () => void) => void setTimeout(tell, 70)],
])(
  'a service that goes on refusing is not asked without end, though the host calls each renewal a log-in %s',
  async (_when, call) => {
    // However slow the machine is, all this happens at once.
    const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now());
    const refreshToken = jest.fn(async () => {
      call(() => globalThis.qzHost.EventCenter.trigger('uc_on_login_success', ''));
      return true;
    });
    NativeModules.UcModule = { getRefreshToken: async () => 'token', refreshToken };
    await open({}, { '/app_config': [401, { code: 'UC/AUTH_TOKEN_EXPIRED', message: '过期' }] });
    for (let turn = 0; turn < 3; turn++) await settle();
    fireEvent.press(screen.getByText('重试'));
    for (let turn = 0; turn < 5; turn++) await settle();
    // Once as the page opens, once by itself, and once by the press.
    expect(refreshToken.mock.calls.length).toBeLessThanOrEqual(3);
    expect(screen.getByText('重试')).toBeOnTheScreen();
    // What nobody has asked for puts no message over another page.
    expect(toast).toHaveBeenCalledTimes(2);
    clock.mockRestore();
  },
);

test.each([
  ['no circles of people', { '/configs': [200, []] }, '排行榜数据更新ing'],
  ['nothing to choose', { '/configs/displays': [200, {}] }, '排行榜数据更新ing'],
  ['a pause', { '/app_config': [200, { rank_viable: '0' }] }, '更新维护中，请稍候再试...'],
] as const)('%s is told, and nobody is ranked', async (_, services, text) => {
  const { requests } = await open({}, services);
  expect(screen.getByText(text)).toBeOnTheScreen();
  expect(requests().filter(({ address }) => address.includes('perrank'))).toEqual([]);
});

describe('a ranking that the service shows as a web page', () => {
  const openWeb = (kind: string, services?: Parameters<typeof fakeServices>[0]) =>
    open({ [kind]: 'true', id: 'a%26b' }, services);
  const query = 'tov-app-id=app%26&tov-biz-type=learn';
  const PK = `https://ranks/rank/h5/pkscore/display?${query}&pk_exam_id=a%26b`;

  test('is signed for the user, and not asked for during a pause', async () => {
    await openWeb('isWebRank');
    expect(screen.getByText('排行榜')).toBeOnTheScreen();
    expect(shownAddress()).toBe(
      `https://ranks/rank/h5/gamelevel/display?${query}&gamelevel_id=a%26b&__mac=${MAC_IN_BASE64}`,
    );
    mockWebView.mockClear();
    for (const kind of ['isWebRank', 'isWebPKRank']) {
      await openWeb(kind, { '/app_config': [200, { rank_viable: '0' }] });
      expect(screen.getByText('更新维护中，请稍候再试...')).toBeOnTheScreen();
    }
    expect(mockWebView).not.toHaveBeenCalled();
  });

  test.each(['isWebRank', 'isWebPKRank'])(
    '%s: says why the host does not sign it, and asks anew',
    async (kind) => {
      signs.mockImplementation((address) => !address.includes('/h5/'));
      await openWeb(kind);
      expect(screen.getByText('未登录')).toBeOnTheScreen();
      expect(mockWebView).not.toHaveBeenCalled();
      signs.mockReturnValue(true);
      fireEvent.press(screen.getByText('重试'));
      await settle();
      expect(shownAddress()).toContain(`&__mac=${MAC_IN_BASE64}`);
    },
  );

  test.each([
    ['ios', PK],
    ['android', `${PK}&__mac=${MAC_IN_BASE64}`],
  ] as const)('leads to a match with the rival that it names, on %s', async (os, addressAfterwards) => {
    jest.replaceProperty(Platform, 'OS', os);
    await openWeb('isWebPKRank');
    const say = async (data: string, { status = 'WiFi', url = 'https://ranks' } = {}) => {
      getStatus.mockResolvedValue(status);
      shownPage()?.onMessage?.({ nativeEvent: { data, url } } as never);
      await settle();
    };
    await say('eduLibClick');
    await say('u7&pk_id=1');
    for (const url of ['https://ranks.example/', 'https://evil?https://ranks/', 'about:blank']) {
      await say('u7', { url });
    }
    expect(toast).not.toHaveBeenCalled();
    expect(goPage).not.toHaveBeenCalled();
    await say('u7', { status: 'Unknown' });
    expect(toast).toHaveBeenCalledWith({ message: '网络出现故障' });
    expect(goPage).not.toHaveBeenCalled();
    expect(shownAddress()).toBe(`${PK}&__mac=${MAC_IN_BASE64}`);

    await say(`u7-${os}`, { url: PK });
    expect(goPage).toHaveBeenCalledWith({
      page: `cmp://com.qz.tov.component.elearning-exam-player/pk_match?rival_id=u7-${os}&pk_id=a&b`,
    });
    expect(shownAddress()).toBe(addressAfterwards);
  });
});
