/* The components that the phone's home screen offers, with pages to try and their configuration. */

export interface SampleComponent {
  id: string;
  name: string;
  /** A picture in `page/res`. */
  picture: string;
  pages: readonly { label: string; address: string }[];
  /** The component's switches, as the host keeps them. */
  config?: Readonly<Record<string, unknown>>;
  /** Keys of the services that it is given addresses for, some with the path at which the service stands. */
  services: readonly string[];
}

const page = (id: string, name: string, query = '') => `cmp://${id}/${name}${query && `?${query}`}`;

const CHANNEL = 'com.qz.tov.component.ele-channel';
const SUBSCRIPTION = 'com.qz.tov.component.ele-subscription';
const RANK = 'com.qz.tov.component.ele-rank';
const NEWS = 'com.qz.tov.component.rnnews';
const APP_MARKET = 'com.qz.tov.component.app-market-biz';
const GROUP_STICK = 'com.qz.tov.component.groupstick-plugin';
const SHOP = 'com.qz.social.socialshop';
export const GALLERY = 'gallery';

export const COMPONENTS: readonly SampleComponent[] = [
  {
    id: CHANNEL,
    name: '学习频道',
    picture: 'channel',
    pages: [
      { label: '频道首页', address: page(CHANNEL, 'channelIndex', 'title=学习') },
      { label: '无标题栏', address: page(CHANNEL, 'channelIndex') },
      { label: 'V 界面', address: page(CHANNEL, 'channelIndex', 'title=学习&uiType=vodUi') },
      { label: 'X 界面', address: page(CHANNEL, 'channelIndex', 'title=学习&uiType=xUi') },
      { label: '三个频道', address: page(CHANNEL, 'channelIndex', 'title=学习&role_tag=few') },
      { label: '一个频道', address: page(CHANNEL, 'channelIndex', 'title=学习&role_tag=one') },
      { label: '没有频道', address: page(CHANNEL, 'channelIndex', 'title=学习&role_tag=none') },
      { label: '200 个频道', address: page(CHANNEL, 'channelIndex', 'title=学习&role_tag=many') },
      { label: '自带频道', address: page(CHANNEL, 'channelIndex', 'title=学习&channelIds=a,b&titles=甲,乙') },
      { label: '单个频道', address: page(CHANNEL, 'channel', 'channel_id=course') },
      {
        label: '频道资源',
        address: page(CHANNEL, 'resources', 'channel_id=course&tag_id=safety&title=安全'),
      },
      { label: '内容库', address: page(CHANNEL, 'resources', 'library_id=books&title=图书&isXUi=true') },
      { label: '全部资源', address: page(CHANNEL, 'channel', 'channel_id=pool&title=全部资源') },
      { label: '内容预告', address: page(CHANNEL, 'preview', 'ruleId=coming') },
      { label: '学习社区', address: page(CHANNEL, 'channel', 'channel_id=course&comefrom=community') },
      {
        label: '菜单',
        address: page(CHANNEL, 'channelIndex', 'title=学习&menu=退出|community|always,帮助|help'),
      },
    ],
    config: { uiType: '', is_ink: 'false', refreshPeriod: 3000 },
    services: [
      'echannel_new_host/elearning-channel-gateway',
      'econtent_host/elearning-library-gateway',
      'erecommend_host',
      'content_host',
      'preview_host',
      'resmall_host',
      'limit_host',
      'channel_host',
    ],
  },
  {
    id: SUBSCRIPTION,
    name: '我的订阅',
    picture: 'subscription',
    pages: [{ label: '我的订阅', address: page(SUBSCRIPTION, 'index') }],
    services: ['my_study_host', 'channel_host'],
  },
  {
    id: RANK,
    name: '排行榜',
    picture: 'rank',
    pages: [{ label: '排行榜', address: page(RANK, 'index') }],
    services: ['erank_host'],
  },
  {
    id: NEWS,
    name: '新闻',
    picture: 'news',
    pages: [{ label: '新闻首页', address: page(NEWS, 'newsHomePage') }],
    services: ['news_url', 'interaction_url', 'cs_url', 'mypage_url'],
  },
  {
    id: APP_MARKET,
    name: '应用市场',
    picture: 'appmarket',
    pages: [{ label: '应用排行', address: page(APP_MARKET, 'rank') }],
    services: [
      'app_market_host',
      'host',
      'open_platform_host',
      'appraise_gateway_host',
      'collection',
      'recommend',
      'pic_ref_path',
    ],
  },
  {
    id: GROUP_STICK,
    name: '群置顶',
    picture: 'groupstick',
    pages: [{ label: '置顶消息', address: page(GROUP_STICK, 'index', 'convid=1') }],
    services: [],
  },
  {
    id: SHOP,
    name: '商城',
    picture: 'shop',
    pages: [{ label: '商城首页', address: page(SHOP, 'index') }],
    services: [],
  },
  {
    id: GALLERY,
    name: '控件库',
    picture: 'gallery',
    pages: [{ label: '控件库', address: page(GALLERY, 'index') }],
    services: ['demo'],
  },
];

export function componentById(id: string): SampleComponent | undefined {
  return COMPONENTS.find((component) => component.id === id);
}
