import { asNumber, isRecord, readRecord } from '../../src/host/json';
import { RESOURCES, type SampleResource } from './resources';

/* Many learning resources with tags to find them by, and the search that all services share. */

const tag = (id: string, title: string, children: readonly Tag[] = [], rest = {}): Tag => ({
  id,
  title,
  children: children.map((child) => ({ ...child, parent_id: id })),
  ...rest,
});
interface Tag {
  id: string;
  title: string;
  children: readonly Tag[];
  parent_id?: string;
  /** Stands for the tag in searches, where it has one. */
  code?: string;
  filter_mode?: number;
  /** Of a group: the kind of channel that subscriptions to its tags belong to. */
  custom_type?: string;
}

const SUBJECTS = ['语文', '数学'];
const INDUSTRIES = [
  '制造',
  '能源',
  '建筑',
  '交通',
  '通信',
  '金融',
  '医疗',
  '教育',
  '零售',
  '物流',
  '农业',
  '旅游',
];
const TOOLS = ['表格', '演示', '项目管理'];
const GRADES = ['一年级', '二年级', '三年级', '四年级', '五年级', '初一', '初二', '初三', '初四'];

export const TAGS = tag('root', '全部', [
  tag(
    'field',
    '领域',
    [
      tag('manage', '管理', [tag('team', '带团队'), tag('talk', '沟通')]),
      tag('skill', '专业技能', [tag('code', '写代码'), tag('data', '看数据')]),
      tag('safety', '安全'),
    ],
    { next_level_name: '方向', custom_type: 'course' },
  ),
  tag('audience', '适合谁', [tag('newcomer', '新员工'), tag('leader', '班组长'), tag('everyone', '所有人')], {
    filter_mode: 2,
  }),
  tag(
    'grade',
    '年级',
    GRADES.map((grade, index) =>
      tag(
        `grade-${index}`,
        grade,
        SUBJECTS.map((subject) => tag(`${grade}${subject}`, subject)),
        { code: grade },
      ),
    ),
  ),
  tag(
    'theme',
    '主题',
    [
      tag('hot', '热点'),
      tag(
        'industry',
        '行业',
        INDUSTRIES.map((industry, index) => tag(`industry-${index}`, industry)),
      ),
      tag(
        'tool',
        '工具',
        TOOLS.map((tool, index) => tag(`tool-${index}`, tool, [], { code: tool })),
        { filter_mode: 2 },
      ),
      // What is below it, only the library service tells.
      tag('math', '数学'),
    ],
    { filter_mode: 2 },
  ),
]);

export const CATALOGUES = tag('books', '图书', [
  tag('shelf', '书架', [
    tag('shelf-1', '经典', [tag('shelf-1-1', '管理学')], { code: 'classic' }),
    tag('shelf-2', '新书', [], { code: 'new' }),
    tag('shelf-3', '没有书的书架', [], { code: 'none' }),
  ]),
]);

const FIELDS = [['manage', 'team'], ['manage', 'talk'], ['skill', 'code'], ['skill', 'data'], ['safety']];
const THEMES = [['hot'], ['industry', 'industry-0'], ['tool', '表格'], ['math', 'algebra', 'equations']];
const AUDIENCES = ['newcomer', 'leader', 'everyone'];
const SHELVES = [['classic', 'shelf-1-1'], ['new']];
/** Every resource has a tag of each group, and so belongs to the group as a whole. */
const GROUPS = [...TAGS.children, ...CATALOGUES.children].map(({ id }) => id);

/** The tag of this week's recommendations, as the host names it. */
const WEEK = 'this-week';

interface Listed {
  resource: SampleResource;
  tags: readonly string[];
}

/** The samples again and again, each time with a number of its own. */
export const CATALOGUE: readonly Listed[] = Array.from({ length: 5000 }, (_, index) => {
  const sample = RESOURCES[index % RESOURCES.length] ?? { unit_id: '', type: '', title: '' };
  const { unit_id, title } = sample;
  const tags = [
    ...GROUPS,
    ...(FIELDS[index % FIELDS.length] ?? []),
    ...(THEMES[index % THEMES.length] ?? []),
    AUDIENCES[index % AUDIENCES.length] ?? '',
    ...(SHELVES[index % SHELVES.length] ?? []),
    // Subscriptions know tags by their ids alone.
    `grade-${index % GRADES.length}`,
    GRADES[index % GRADES.length] ?? '',
    `${GRADES[index % GRADES.length]}${SUBJECTS[index % SUBJECTS.length]}`,
    ...(index % 7 === 0 ? [WEEK] : []),
  ];
  return {
    resource: { ...sample, unit_id: `${unit_id}-${index + 1}`, title: `${index + 1}. ${title}` },
    tags,
  };
});

const NEWEST = 1;
const HOTTEST = 2;

/** Answers a resource query; `query` may hold its values as text. */
export function search(listed: readonly Listed[], query: Readonly<Record<string, unknown>>) {
  const wanted = [...tagsIn(query.catalog), ...tagsIn(query.custom_tags)];
  const status = asNumber(query.time_status);
  const isFree = query.is_free === true || query.is_free === 'true';
  const found = listed
    .filter(({ tags }) => wanted.every((choice) => choice.some((id) => tags.includes(id))))
    .map(({ resource }) => resource)
    .filter(({ time_status }) => !status || time_status === status)
    .filter(
      ({ commodity }) =>
        query.is_free === undefined || (isRecord(commodity) && commodity.is_free === true) === isFree,
    );

  const order = asNumber(query.sort_type);
  if (order === NEWEST) found.reverse();
  if (order === HOTTEST)
    found.sort((one, other) => Number(other.user_count ?? 0) - Number(one.user_count ?? 0));

  const size = asNumber(query.page_size) ?? 10;
  const start = (asNumber(query.page_no) ?? 0) * size;
  return { items: found.slice(start, start + size), total: found.length };
}

/** What was chosen of each group of tags; a group without a choice does not narrow the search. */
function tagsIn(filter: unknown): string[][] {
  const items = readRecord(filter)?.items;
  if (!Array.isArray(items)) return [];
  return items
    .map((item) => (isRecord(item) && Array.isArray(item.ids) ? item.ids.map(String) : []))
    .filter((ids) => ids.length > 0);
}
