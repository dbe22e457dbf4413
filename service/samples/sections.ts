/*
 * Composes the pages of the sample channels from section records. One helper gives each record the
 * same frame, small builders fill in rules, messages and links, and the map at the end puts the
 * finished sections into the order of each page. Sections are built once at loading and shared:
 * the banner object stands in four pages, so a change made to it at run time would show in all of
 * them.
 */
import { MALL_TYPES } from './mall';
import { WINDOW_ITEMS } from './windowItems';

/* What the pages of the sample channels are made of. */

const picture = (name: string) => `/simulator/samples/${name}@2x.png`;
/**
 * The wanted rule stands between one more that is on and one that is off, so a reader cannot just
 * take the first or the last. rule('weekly') gives outdated, weekly and off with status 1, 1 and
 * 0.
 */
const rule = (rule_id: string) => [
  { rule_id: 'outdated', status: 1 },
  { rule_id, status: 1 },
  { rule_id: 'off', status: 0 },
];
/**
 * What is passed as rest lands at the top level beside setting, not inside data; section_data_list
 * and window_data_list belong there. It is spread last, so an id or type in it would win.
 */
const section = (id: string, type: number, data = {}, display = {}, rest = {}) => ({
  id,
  type,
  setting: { data, display },
  ...rest,
});

/**
 * The data_type decides which fields an item carries: 1 has a channel_id or a library_id, 2 a
 * resource_id with its resource_type, 3 an address in mobile_url.
 */
const banner = section(
  'banner',
  1,
  {},
  {},
  {
    section_data_list: [
      {
        title: '安全生产月',
        mobile_picture_url: picture('safety'),
        data_type: 2,
        resource_id: 'c-101',
        resource_type: 'open-course',
      },
      {
        title: '课程中心',
        mobile_picture_url: picture('leader'),
        data_type: 1,
        channel_id: 'course',
        tag_id: 'manage',
      },
      { title: '图书馆', mobile_picture_url: picture('world'), data_type: 1, library_id: 'books' },
      {
        title: '活动',
        mobile_picture_url: picture('talk'),
        data_type: 3,
        mobile_url: 'https://example.com/activity',
      },
      // Without a picture it gets one by its type.
      { title: '年度考试', data_type: 2, resource_id: 'e-402', resource_type: 'standard_exam' },
    ],
  },
);

/**
 * Titles and pictures are paired by position, so both lists must have the same length. Five icons
 * with a column_num of 4 leave one over after a full row.
 */
const icons = section(
  'icons',
  13,
  { title: '快捷入口' },
  { is_title_show: 1, display_type: 2, column_num: 4 },
  {
    section_data_list: ['numbers', 'code', 'write', 'lab', 'world'].map((name, index) => ({
      title: ['看数据', '写代码', '写公文', '做实验', '学外语'][index],
      mobile_picture_url: picture(name),
      data_type: 3,
      mobile_url: 'cmp://null',
    })),
  },
);

/**
 * A missing icon leaves message_icon undefined, but an empty page leaves message_cmp as an empty
 * string, as for kind 5. Both are gaps that a reader must handle.
 */
const messageKind = (message_type: number, title: string, page: string, icon?: string) => ({
  message_type,
  message_icon: icon && picture(icon),
  message_title_front: title,
  message_title_back: title,
  message_cmp: page && `cmp://com.qz.sample.${page}/index`,
});

/**
 * The numbers 1 to 5 are those of message_type in messages.ts; that is how a title here finds its
 * count and text there.
 */
const messages = section('messages', 7, {
  items: [
    messageKind(1, '作业', 'homework'),
    messageKind(2, '学习报告', 'report', 'numbers'),
    messageKind(3, '最近学习', 'study'),
    messageKind(4, '通知', 'notice'),
    messageKind(5, '任务', ''),
  ],
});

/**
 * With data_type 2 the items come along in window_data_list. Windows with data_type 3 name rules
 * instead and hold no items.
 */
const ownWindow = section(
  'window',
  2,
  { title: '编辑推荐', data_type: 2 },
  { mobile: { display_type: 1, display_num: 20 } },
  { window_data_list: WINDOW_ITEMS },
);

const ruleWindow = section(
  'rule-window',
  12,
  // Its "more" leads to the tag of a channel.
  {
    title: '猜你喜欢',
    data_type: 3,
    rules: rule('courses'),
    channel_id: 'course',
    tag_id: 'manage',
    tag_name: '管理',
  },
  { mobile: { display_type: 2, row_num: 2, column_num: 2, show_num: 3 } },
);

const newCard = section(
  'new-card',
  6,
  { title: '本周精选', data_type: 3, rules: rule('weekly') },
  { mobile: { display_type: 2, row_num: 1, column_num: 3, show_num: 3, card_type: 2 } },
);

/**
 * Uses the same type and the same rule as the cards below. What sets them apart is show_type, 2
 * here and 1 there.
 */
const previewList = section(
  'preview-list',
  8,
  { title: '近期开课', rules: rule('coming') },
  { is_title_show: true, show_type: 2, mobile: { display_num: 4 } },
);

const previewCards = section(
  'preview-cards',
  8,
  { title: '直播预告', rules: rule('coming') },
  { show_type: 1, mobile: { display_type: 1, display_num: 3 } },
);

/**
 * Spread into the display of each list that has them. Keys written after the spread would override
 * these.
 */
const FILTERS = {
  is_sort_enabled: true,
  is_filter_enabled: true,
  filter_type: 0,
  is_show_price_filter: true,
};

/**
 * Has the same id as fullList, so the two must not stand on one page; at present no page has both.
 */
const list = section('list', 4, { title: '全部课程' }, { is_tag_show: true, order_type: 3, ...FILTERS });

/** With the schedule and the map of a library. */
const fullList = section(
  'list',
  4,
  { title: '全部课程', library_id: 'books' },
  { is_tag_show: true, order_type: 3, ...FILTERS, is_schedule_show: true, is_map_show: true },
);

/** On the X look two in a row, and no more rows than that. */
const columns = section(
  'columns',
  4,
  { title: '精选课程' },
  { is_tag_show: true, is_title_show: true, column_num: 6, row_num: 2, ...FILTERS },
);

/** Page by page, as long as the rule has more. */
const courses = section(
  'courses',
  6,
  { title: '推荐课程', data_type: 3, rules: rule('courses') },
  { mobile: { display_type: 2, row_num: 5, column_num: 2, show_num: 3 } },
);

/** Its "more" leads to a catalogue of a library. */
const shelf = section(
  'shelf',
  12,
  { title: '新书上架', data_type: 2, library_id: 'books', catalog_id: 'new' },
  { mobile: { display_type: 2, row_num: 1, column_num: 2 } },
  {
    window_data_list: ['write', 'lab'].map((name, index) => ({
      unit_id: `book-${index}`,
      type: 'e_book',
      title: ['公文写作手册', '实验室指南'][index],
      cover_url: picture(name),
    })),
  },
);

const CHANNEL = 'react://com.qz.tov.component.ele-channel';
const NOTICE = 'cmp://com.qz.sample.notice/index';
/**
 * Addresses in single quotes keep {mac} or ${mac} as literal text for the app to fill in. Only
 * those in backticks are completed here, with NOTICE or CHANNEL.
 */
const link = (title: string, mobile_url: string) => ({ title, data_type: 3, mobile_url });

/** All that a banner or an icon can lead to. */
const DESTINATIONS = [
  link('网页', 'https://example.com/activity'),
  link('签名网页', 'https://example.com/lottery?__mac={mac}&from=channel'),
  link('应用编号', 'https://example.com/survey?app=${tov-app-id}&__mac=${mac}'),
  link('授权网页', 'https://example.com/report?token={auth}&auth={auth}'),
  link('组件页面', `${NOTICE}?title=通知`),
  link('已转义', `${NOTICE}?title=%E9%80%9A%E7%9F%A5&encode=yes`),
  link('换标签页', `${CHANNEL}/channel?channel_id=course&tag_id=safety&isSwitchTab=true`),
  link('无标签页', `${CHANNEL}/channel?channel_id=pool&isSwitchTab=true`),
  link('即将上线', 'cmp://null'),
  link('没有链接', ''),
  { title: '频道', data_type: 1, channel_id: 'mall' },
  {
    title: '频道标签',
    data_type: 1,
    channel_id: 'course',
    tag_id: 'manage',
    tag_name: '管理',
    order_type: 1,
  },
  { title: '别的频道', data_type: 1, channel_id: 'pool' },
  { title: '内容库', data_type: 1, library_id: 'books', order_type: 2 },
  { title: '库中分类', data_type: 1, library_id: 'books', catalog_id: 'new', tag_name: '新书' },
  { title: '课程', data_type: 2, resource_id: 101, resource_type: 'open-course' },
  { title: '没有页面', data_type: 2, resource_id: 102, resource_type: 'periodic_exam' },
].map((item, index) => ({
  ...item,
  mobile_picture_url: picture(['numbers', 'code', 'write', 'lab', 'world'][index % 5] ?? ''),
}));

/**
 * Shares its 17 destinations with the icons below, so each kind of link can be tried from both.
 * Their pictures repeat after five.
 */
const linkBanner = section('link-banner', 11, {}, {}, { section_data_list: DESTINATIONS });

const linkIcons = section(
  'link-icons',
  3,
  { title: '各种链接' },
  { is_title_show: true, display_type: 2, column_num: 4 },
  { section_data_list: DESTINATIONS },
);

const pool = section('pool', 5, {}, { is_tag_show: true, ...FILTERS });

/** In titled columns, so it shows what is recommended this week. */
const library = section(
  'library',
  9,
  { title: '本周好书', library_id: 'books', content_types: ['book', 'audio'] },
  { is_catalog_show: true, is_title_show: true, column_num: 6, row_num: 4, order_type: 1 },
);

/**
 * The types are the very array from mall.ts, so their codes match the resource_type of the entries
 * in MALL_TOPS.
 */
const mall = section('mall', 15, { market_bind_id: 9, resource_types: MALL_TYPES });

/**
 * The key 7 is stored as the string '7', so SECTIONS[7] and SECTIONS['7'] find the same page. A
 * channel without sections has an empty array, while an id that is not listed reads as undefined,
 * which the type does not tell.
 */
export const SECTIONS: Readonly<Record<string, readonly object[]>> = {
  recommend: [
    banner,
    icons,
    messages,
    ownWindow,
    shelf,
    ruleWindow,
    newCard,
    previewList,
    previewCards,
    fullList,
  ],
  course: [list],
  // The mall keeps the list beside it from loading.
  mall: [banner, mall, list],
  library: [library],
  pool: [pool],
  /** Nothing but what a rule brings. */
  rule: [banner, ruleWindow],
  courses: [courses],
  columns: [columns],
  notices: [banner, messages],
  /** A channel whose id is a number. */
  7: [linkBanner, linkIcons],
  empty: [],
};
