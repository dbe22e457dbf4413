import { pictureId } from './files';
import type { SampleNews } from './news';

/* What the classes of a school are proud of. Users add to it. */

export interface SampleClass {
  /** The category of its honours; none before the first one. */
  categoryId?: string;
  /** Newest first. */
  honors: readonly SampleNews[];
}

const TITLES = [
  '校运会接力赛第一名',
  '全班通过安全知识考试，平均分九十六，三位同学得了满分，班主任把奖状贴在了教室门口',
  '图书角借阅量连续三个月全校第一',
  '合唱比赛二等奖',
];

const DAY = 86_400_000;

export function honorAt(scope_id: string, index: number, change: Partial<SampleNews>): SampleNews {
  return {
    id: `${scope_id}-${index}`,
    title: TITLES[index % TITLES.length] ?? '',
    thumbnail: index % 4 === 2 ? '' : pictureId(index),
    publish_time: Date.now() - (100 - index) * DAY,
    hits: index,
    layout: 2,
    topic_flag: -1,
    topics: [],
    categories: [`h${scope_id}`],
    scope_id,
    tags: [],
    ...change,
  };
}

const honorsOf = (scope: string, count: number) =>
  Array.from({ length: count }, (_, index) => honorAt(scope, count - index, {}));

export const CLASSES = new Map<string, SampleClass>([
  ['2000', { categoryId: 'h2000', honors: honorsOf('2000', 32) }],
  ['2001', { categoryId: 'h2001', honors: [] }],
]);
