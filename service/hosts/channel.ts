import { ServiceError, under } from '../router';
import { channelPage } from './channelPage';
import { forApps } from './forApps';

/* The channel service: which channels there are, and what each shows. */

const channel = (id: string | number, title: string, rest = {}) => ({
  id,
  title,
  source_type: 1,
  mobile_url: '',
  url_redirect_mode: 0,
  status: 1,
  mobile_enabled: true,
  ...rest,
});
const outside = (id: string, title: string, url_redirect_mode: number, mobile_url: string) =>
  channel(id, title, { source_type: 2, url_redirect_mode, mobile_url });

export const CHANNELS = [
  channel('recommend', '推荐'),
  channel('course', '课程中心'),
  channel('mall', '资源商城'),
  channel('library', '内容库'),
  outside('rank', '排行榜', 1, 'cmp://com.qz.tov.component.ele-rank/index'),
  outside('activity', '活动', 1, 'https://example.com/activity'),
  outside('shop', '商城', 2, 'cmp://com.qz.social.socialshop/index'),
  channel('draft', '筹备中的频道', { status: 2 }),
  channel('desktop', '电脑版频道', { mobile_enabled: false }),
];

/** What a user with a role tag sees; everybody else sees all. */
const BY_ROLE: Readonly<Record<string, readonly object[]>> = {
  few: CHANNELS.slice(0, 3),
  one: CHANNELS.slice(0, 1),
  none: [],
  links: [channel(7, '各种链接'), ...CHANNELS.slice(1, 4)],
  outside: CHANNELS.slice(4, 7),
  samples: [
    ...CHANNELS,
    channel('courses', '推荐课程'),
    channel('columns', '两栏课程'),
    channel('empty', '空频道'),
    channel('gone', '已删除的频道'),
  ],
  many: Array.from({ length: 200 }, (_, index) => channel(`many-${index + 1}`, `频道 ${index + 1}`)),
};

export const channelService = under('/elearning-channel-gateway', {
  'GET /v1/app/channels': forApps(({ query }) => BY_ROLE[query.get('role_tag') ?? ''] ?? CHANNELS),
  'GET /v1/app/channels/gone/sections': () => {
    throw new ServiceError(404, 'NO_CHANNEL', '频道不存在');
  },
  ...Object.fromEntries(Object.entries(channelPage).map(([route, handler]) => [route, forApps(handler)])),
});
