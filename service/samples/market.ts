/* Apps as the app market knows them, each for both systems, with what people think of them. */

const ANDROID = { letter: 'a', platform_code: 'PL001000000' };
const IOS = { letter: 'i', platform_code: 'PL002000000' };

const picture = (name: string) => `\${ref-path}/${name}@2x.png`;
/**
 * Keys that look like integers are enumerated first and in ascending order, whatever the order
 * here. A walk over the object, or its JSON in OPEN_APP, therefore gives 1, 2, logo, last.
 */
const SCREENSHOTS = {
  logo: picture('app_notes'),
  2: picture('screen_list'),
  1: picture('screen_start'),
  last: picture('screen_chart'),
};

const LONG =
  '把零散的想法、会议纪要和待办事项收在一处，随时找得到。\n支持语音输入、拍照转文字和多人协作；所有内容自动同步到手机、平板和电脑。' +
  '断网时照常使用，联网后自动合并。\n更新说明：\n1. 列表可以按标签分组；\n2. 修复了少数机型上图片方向不对的问题；\n3. 启动更快。';

interface SampleApp {
  title: string;
  cover?: string;
  /**
   * Either an object with named pictures or a plain array of them; the samples have both.
   */
  preview?: object;
  description?: string;
  /**
   * Bytes as a number or as a string of digits. record() passes it on unchanged, so a reader must
   * accept both.
   */
  size?: number | string;
  /**
   * Without it a record has no expand_param, and its download address is built from the id
   * instead.
   */
  packageName?: string;
  score: number;
  comments: number;
  downloads: number;
  views: number;
}

/**
 * The position of an app decides its id and version, so insert new ones at the end. The last four
 * are generated: their scores fall from 4 to 2.5 in steps of a half, their sizes grow from
 * 2,000,000 to 8,000,000, and the fourth takes the first cover again.
 */
const APPS: readonly SampleApp[] = [
  {
    title: '随手记',
    cover: 'app_notes',
    preview: SCREENSHOTS,
    description: LONG,
    size: 48_234_496,
    packageName: 'com.qz.sample.notes',
    score: 3.5,
    comments: 25,
    downloads: 12,
    views: 860,
  },
  {
    title: '视频会议',
    cover: 'app_meeting',
    preview: [picture('screen_start'), picture('screen_chart')],
    description: '一键入会，自动生成纪要。',
    size: '97517568',
    packageName: 'com.qz.sample.meeting',
    score: 5,
    comments: 10,
    downloads: 2048,
    views: 1530,
  },
  {
    title: '词典',
    cover: 'app_dictionary',
    preview: { logo: picture('app_dictionary'), a: picture('screen_list') },
    description: '离线可用，含专业词库。',
    size: 12_582_912,
    packageName: 'com.qz.sample.dictionary',
    score: 4.2,
    comments: 0,
    downloads: 640,
    views: 75,
  },
  {
    title: 'Q&A：工作中遇到的问题，在这里向全公司的同事提问并得到回答',
    preview: SCREENSHOTS,
    description: '没有图标，标题很长。',
    size: 1536,
    packageName: 'com.qz.sample.answers',
    score: 2.04,
    comments: 3,
    downloads: 1_204_800,
    views: 96_400,
  },
  { title: '没有安装包名', cover: 'app_notes', score: 1, comments: 1, downloads: 5, views: 5 },
  ...['日历', '考勤', '报销', '通讯录'].map((title, index) => ({
    title,
    cover: ['app_dictionary', 'app_notes', 'app_meeting'][index % 3],
    preview: SCREENSHOTS,
    description: `${title}，随身带。`,
    size: 2_000_000 * (index + 1),
    packageName: `com.qz.sample.more${index + 1}`,
    score: 4 - index / 2,
    comments: index,
    downloads: 30 * index,
    views: 20 * index,
  })),
];

/**
 * The first three apps become a-601 to a-603 on Android, the ids that the same apps have in
 * resources.ts. Keep the two in step.
 */
const FIRST_ID = 601;

function record(app: SampleApp, index: number, { letter, platform_code }: typeof ANDROID) {
  const id = `${letter}-${FIRST_ID + index}`;
  const { title, cover, preview, description, size, packageName } = app;
  // The package name travels as JSON text inside the record, so it has to be parsed once more. The
  // same string goes into info and extras.
  const further = packageName && JSON.stringify({ package_properties: { package_name: packageName } });
  return {
    id,
    resource_type: { name: '应用' },
    resource: {
      identifier: id,
      title,
      cover: cover && picture(cover),
      preview,
      description,
      size,
      life_cycle: { version: `${index + 1}.0.2`, last_update: '2019-05-06T23:20:30.000+0800' },
      extend: { platform_code },
    },
    counts: {
      download_count: app.downloads,
      appraise_score: app.score,
      appraise_count: app.comments,
      view_count: app.views,
    },
    info: { expand_param: further },
    extras: { expand_param: further },
    rank: { total_score: app.score, total_score_count: app.comments },
    download_url: `https://apps.example.com/${packageName ?? id}${letter === IOS.letter ? '' : '.apk'}`,
  };
}

/**
 * First all nine Android records, then the nine for iOS. The index restarts with each system, so
 * a-601 and i-601 are the same app.
 */
export const MARKET = [ANDROID, IOS].flatMap((system) =>
  APPS.map((app, index) => record(app, index, system)),
);

/**
 * commentsOn takes the name and the rating both modulo five, so a person gives the same rating
 * each time: the first 5, the last 1. With four opinions, the pairs of name and opinion repeat
 * after twenty comments.
 */
const PEOPLE = ['陈立', '周文', '欧阳建国', 'Anna', '一位不愿意透露姓名的热心用户'];
const OPINIONS = [
  '很好用，天天离不开。',
  '启动有点慢，别的都好。',
  '希望支持更多格式，另外深色模式下有些字看不清楚，能不能改进一下？除此之外，同步很快，也没有丢过东西。',
  '好！',
];

export interface SampleComment {
  user_name: string;
  update_time: string;
  /**
   * A list of parts told apart by biz_mode_kind: comment() puts the rating into val of kind 1 and
   * the text into content of kind 4.
   */
  data: readonly { biz_mode_kind: number; val?: number; content?: string }[];
}

/**
 * The time is in milliseconds since the epoch. NaN would make toISOString throw a RangeError.
 */
export const comment = (user_name: string, val: number, content: string, time: number): SampleComment => ({
  user_name,
  update_time: new Date(time).toISOString(),
  data: [
    { biz_mode_kind: 1, val },
    { biz_mode_kind: 4, content },
  ],
});

const DAY = 86_400_000;

/** What people have said so far, the newest first. */
export const commentsOn = (count: number): readonly SampleComment[] =>
  Array.from({ length: count }, (_, index) =>
    comment(
      PEOPLE[index % PEOPLE.length] ?? '',
      5 - (index % 5),
      `${count - index}. ${OPINIONS[index % OPINIONS.length]}`,
      Date.now() - (index + 1) * DAY,
    ),
  );

/** An app of the open platform: one record for all systems. */
export const OPEN_APP = {
  icon_url: picture('app_meeting'),
  name: '开放平台应用',
  screenshot_urls: JSON.stringify(SCREENSHOTS),
  description: LONG,
  app_terminals: [
    { os: 'android', install_url: 'https://apps.example.com/com.qz.sample.open.apk' },
    { os: 'ios', install_url: 'https://apps.example.com/open' },
  ],
};
