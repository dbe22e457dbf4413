import { PEOPLE } from './people';

/* Who learns how much, as the rank service knows it. */

/** Circles of people, with how many are ranked. The service does not always tell how many they are. */
export const CIRCLES = [
  { level: 1, ranking_name: '全公司', size: PEOPLE.length, tellsTotal: true },
  { level: 2, ranking_name: '本部门', size: 20, tellsTotal: false },
  { level: 3, ranking_name: '新员工', size: 0, tellsTotal: true },
];

export const MANY_CIRCLES = ['全公司', '本部门', '班组', '福州分公司', '同岗位', '新员工', '讲师团'].map(
  (ranking_name, index) => ({ level: 1 + (index % 3), ranking_name }),
);

const POINT = { id: 'learnPointNodesTabs', name: 'point' };
const HOUR = { id: 'learnHourNodesTabs', name: 'hour' };
const SCORE = { id: 'learnScoreNodesTabs', name: 'score' };
const STAR = { id: 'learnStarsNodesTabs', name: 'star' };

export const DISPLAYS = {
  all_rank_config: [POINT, HOUR, STAR],
  single_rank_config: [HOUR, SCORE, STAR],
  date_dimension_config: ['week', 'month', 'all'].map((name) => ({ id: name, name })),
};

const PLACE_NAMES = ['状元', '榜眼', '探花'];
const WORDS = [
  '每天进步一点点',
  '学无止境',
  '今年读完五十本书，也欢迎大家推荐好书给我，一起学习一起进步',
  undefined,
];

/** A leaderboard. Each has an order of its own. */
export function leaderboard(rankId: string, tag: string, size: number) {
  const first = (rankId.length + tag.length) % PEOPLE.length;
  const isExam = rankId.includes('Exam');
  return [...PEOPLE.slice(first), ...PEOPLE.slice(0, first)].slice(0, size).map(({ uid }, index) => ({
    uid,
    // The user service may not know everybody.
    nick_name: '匿名同事',
    rank: index + 1,
    rank_desc: PLACE_NAMES[index],
    level: isExam ? 100 - index : (size - index) * 12,
    description: WORDS[index % WORDS.length],
    extra_data: isExam ? { cost_time: 3725 + index * 59 } : undefined,
  }));
}
