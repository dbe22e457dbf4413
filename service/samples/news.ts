import { pictureId } from './files';
import { CLASSES } from './honors';
import { HOMES, type SampleHome } from './newsHomes';

/* News of each home, in all forms that a row can have. */

export interface SampleNews {
  id: string;
  title: string;
  thumbnail: string;
  publish_time: number;
  hits: number;
  layout: number;
  topic_flag: number;
  topics: readonly string[];
  categories: readonly string[];
  /** Stands in the carousel of its categories. */
  carousel?: string;
  scope_id: string;
  tags: readonly string[];
  /** The article, where a user has written it. */
  content?: string;
}

const MINUTE = 60_000;
const START = Date.now();
/** Some come out while somebody looks at them. Ids count from the last of them. */
export const UPCOMING = 30;

const TITLES = [
  '三号车间连续安全生产一千天',
  '图书馆新到一批专业书籍，借阅规则同时调整：每人最多可以借十本，期限延长到六十天',
  '她用十年时间，把一条生产线改了四十七次',
  '夏季高温作业注意事项',
  '“我为安全献一计”活动评选结果',
  '新版请假流程下周一启用',
  '羽毛球赛报名',
  '厂区巴士时刻表调整',
  '数据平台完成升级，报表打开时间从八秒降到一秒以内',
  '师徒结对：老师傅和他的十二个徒弟',
];

const TOPIC = { topic_flag: 1, topics: ['t1'] };
const TWO_TOPICS = { topic_flag: 2, topics: ['t2', 't1'] };
const PLAIN = { topic_flag: -1, topics: [] };

/** The first come out every few minutes, the others further and further apart, back into former years. */
const ageOf = (index: number) => MINUTE * (index < 0 ? index * 2 : 2 + 7 * index ** 1.6);

function newsAt(scope_id: string, leaves: readonly string[], index: number): SampleNews {
  const number = Math.abs(index);
  const category = leaves[number % leaves.length];
  return {
    id: `${scope_id}-${index + UPCOMING}`,
    title: `${TITLES[number % TITLES.length]}`,
    thumbnail: number % 4 === 3 ? '' : pictureId(number),
    publish_time: Math.round(START - ageOf(index)),
    hits: (number * 37) % 230,
    layout: number % 3,
    ...(number % 10 === 5 ? TOPIC : number % 25 === 8 ? TWO_TOPICS : PLAIN),
    categories: category ? [category] : [],
    ...(number % 12 < 2 && number < 60 && { carousel: pictureId(number) }),
    scope_id,
    tags: number % 2 ? ['42'] : ['7'],
  };
}

function newsOfHome(
  scope: string,
  { categories, classifications = [], size }: SampleHome,
): readonly SampleNews[] {
  const all = [...categories, ...classifications.flatMap((classification) => classification.categories)];
  const parents = new Set(all.map(({ parent_category_id }) => parent_category_id));
  const leaves = all.filter(({ id, url }) => !url && !parents.has(id)).map(({ id }) => id);
  const upcoming = size > 0 ? UPCOMING : 0;
  return Array.from({ length: size + upcoming }, (_, index) => newsAt(scope, leaves, index - upcoming));
}

const NEWS = new Map(Object.entries(HOMES).map(([scope, home]) => [scope, newsOfHome(scope, home)]));

/** What has come out so far, newest first. */
export function newsOf(scope: string): readonly SampleNews[] {
  return (NEWS.get(scope) ?? []).filter(({ publish_time }) => publish_time <= Date.now());
}

export function newsWith(id: string): SampleNews | undefined {
  const scope = id.split('-')[0] ?? '';
  return (NEWS.get(scope) ?? CLASSES.get(scope)?.honors)?.find((news) => news.id === id);
}

export const TOPICS: Readonly<Record<string, { name: string; cover_img?: string; summary: string }>> = {
  t1: { name: '安全生产月', cover_img: pictureId(0), summary: '每个人都是自己安全的第一责任人' },
  t2: { name: '', summary: '没有封面、也没有名字的专题' },
};
