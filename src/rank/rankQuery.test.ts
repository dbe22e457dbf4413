import { fakeHost } from '#/host/testing/fakeHost';
import { buildRankQuery, filterItemsOf, firstFilter } from './rankQuery';
import { readConfig } from './readConfig';

const choices = (...names: string[]) => names.map((name) => ({ id: `${name}Tabs`, name }));
const DISPLAYS = {
  all_rank_config: choices('point', 'hour'),
  single_rank_config: choices('score', 'medal'),
  date_dimension_config: choices('week', 'all'),
};

function configOf(params: Record<string, string>) {
  fakeHost({ PageUri: { _jol_page_param: params } });
  return readConfig();
}

test.each<[Record<string, string>, string[]]>([
  [{}, ['积分周榜', '积分总榜', '学时周榜', '学时总榜']],
  [{ isCourseRank: 'true' }, ['成绩周榜', '成绩总榜', 'medal周榜', 'medal总榜']],
  [{ isPassThrough: 'true' }, ['星星周榜', '星星总榜']],
  [{ isExamRank: 'true' }, []],
])('the ranking with %j offers %j', (params, titles) => {
  const items = filterItemsOf(configOf(params), DISPLAYS);
  expect(items.map(({ title }) => title)).toEqual(titles);
});

test.each<[Record<string, string>, string, object]>([
  [{ isAllRank: 'true', isCourseRank: 'false' }, 'hours', {}],
  [{ isCourseRank: 'true' }, 'hours', { class_id: '{project_id}-opencourse_2-a b' }],
  [{ isCourseRank: 'true', type: 'live' }, 'hours', { class_id: '{project_id}-live-a b' }],
  [{ isCourseRank: 'true', type: 'live' }, 'learnStarsTabs', { class_id: 'a b' }],
  [{ isTrainRank: 'true' }, 'hours', { class_id: '{project_id}-tilm-train-a b' }],
  [{ isTrainRank: 'true' }, 'learnStarsTabs', { class_id: 'a b' }],
  [{ isExamRank: 'true' }, 'score', { exam_type: 'normal-exam', exam_id: '{project_id}-a b' }],
  [{ isExamRank: 'true', isPK: 'true' }, 'score', { exam_type: 'pk-exam', exam_id: '{project_id}-a b' }],
  [{ isPassThrough: 'true' }, 'gameStarsNodesTabs', { game_id: 'a b' }],
])('the ranking with %j asks for %j with %j', (params, rank_id, thing) => {
  const query = { rank_id, tag: 'week', level: 2, start: 11 };
  expect(buildRankQuery(configOf({ ...params, id: 'a%20b' }), query)).toEqual({ ...query, ...thing });
});

test('a ranking begins with its first leaderboard, and that of an exam with its only one', () => {
  const items = [{ rank_id: 'hours', tag: 'week', title: '学时周榜' }];
  expect(firstFilter(configOf({}), items)).toEqual({ rank_id: 'hours', tag: 'week' });
  expect(firstFilter(configOf({}), [])).toBeUndefined();
  const exam = { rank_id: 'learnExamScoreNodesTabs', tag: 'all_in' };
  expect(firstFilter(configOf({ isExamRank: 'true' }), [])).toEqual(exam);
});
