import { pictureId } from './files';

/* The news homes by the scope whose news they show: one for each form that a home can take. */

export interface SampleCategory {
  id: string;
  name: string;
  parent_category_id: string;
  cover_img: string;
  url: string;
  /** The menu of the tab leaves it out. */
  isNeedToRemoveWhenExpand?: boolean;
}

export interface SampleHome {
  /** Its tab, where an organisation has several. */
  title: string;
  config: { style: 'TEXT' | 'IMAGE'; columns?: number; user_subscribe_flag: boolean };
  /** All levels. */
  categories: readonly SampleCategory[];
  classifications?: readonly {
    id: string;
    title: string;
    url: string;
    categories: readonly SampleCategory[];
  }[];
  /** What a page shows that asks for a classification by name. */
  sources?: Readonly<Record<string, readonly SampleCategory[]>>;
  /** How many news there are. */
  size: number;
  /** What it asks for fails, but for its categories. */
  isBroken?: boolean;
}

const PAGE = '/simulator/samples/notice.html';

/** Categories of one level. Their ids go on with their position, from 1; below a category they begin with its own. */
const named = (id: string, names: readonly string[], parent_category_id = '0'): SampleCategory[] =>
  names.map((name, index) => ({
    id: `${id}${index + 1}`,
    name,
    parent_category_id,
    cover_img: index % 5 === 4 ? '' : pictureId(index),
    url: name === '公告栏' ? PAGE : '',
  }));

const TEXT = { style: 'TEXT', user_subscribe_flag: false } as const;
const FEW = ['要闻', '通知', '公告栏'];
const SEVEN = ['要闻', '制度', '人物', '安全生产', '党建', '科技前沿', '文体活动'];
const PLACES = ['福州', '厦门', '泉州', '漳州', '龙岩', '三明', '南平', '宁德', '莆田', '平潭'];
const MANY = PLACES.flatMap((place) =>
  ['新闻', '通知', '人物', '活动', '招聘', '培训'].map((kind) => place + kind),
);

const home = (title: string, rest: Partial<SampleHome>): SampleHome => ({
  title,
  config: TEXT,
  categories: [],
  size: 60,
  ...rest,
});

export const HOMES: Readonly<Record<string, SampleHome>> = {
  '7001': home('集团', {
    categories: named('a', FEW),
    sources: { 专刊: named('a', FEW.slice(0, 2)) },
    size: 2000,
  }),
  '7010': home('七个栏目', { config: { ...TEXT, columns: 4 }, categories: named('b', SEVEN) }),
  '7011': home('多级栏目', {
    categories: [
      ...named('c', ['总部', '分公司', '公告栏']),
      ...named('c1-', ['人力资源', '财务', '行政'], 'c1'),
      ...named('c1-2-', ['预算', '报销'], 'c1-2'),
      ...named('c1-x', ['存档'], 'c1').map((category) => ({ ...category, isNeedToRemoveWhenExpand: true })),
      ...named('c2-', PLACES, 'c2'),
    ],
  }),
  '7012': home('封面', { config: { ...TEXT, style: 'IMAGE' }, categories: named('d', SEVEN.slice(0, 5)) }),
  '7013': home('分类', {
    classifications: [
      { id: 'e1', title: '培训', url: '', categories: named('e1-', ['新员工', '管理', '技能', '安全']) },
      { id: 'e2', title: '竞赛', url: '', categories: named('e2-', ['演讲', '技能']) },
      { id: 'e3', title: '公告栏', url: PAGE, categories: [] },
      { id: 'e4', title: '筹备中', url: '', categories: [] },
    ],
  }),
  '7014': home('订阅', {
    config: { ...TEXT, user_subscribe_flag: true },
    categories: named('f', MANY),
    size: 600,
  }),
  '7015': home('封面订阅', {
    config: { style: 'IMAGE', columns: 4, user_subscribe_flag: true },
    categories: named('g', SEVEN),
  }),
  '7016': home('没有栏目', { size: 0 }),
  '7017': home('没有新闻', { categories: named('h', FEW), size: 0 }),
  '7018': home('新闻出错', { categories: named('i', FEW), isBroken: true }),
  // The only home of its organisation.
  '7002': home('远山小学', {
    config: { ...TEXT, style: 'IMAGE' },
    categories: named('k', SEVEN.slice(0, 4)),
  }),
  // What a guest sees.
  '0': home('大家', { categories: named('m', SEVEN.slice(0, 4)) }),
};

/** The tabs of the organisation that has more than one home. */
export const HOMES_OF_GROUP = Object.keys(HOMES).filter(
  (scope) => scope.startsWith('701') || scope === '7001',
);
