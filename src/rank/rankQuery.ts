import type { Config } from './readConfig';
import type { RankDisplays } from './records';
import { LangComponent } from './texts';

/* Which leaderboards a kind of ranking offers, and what the service is asked for each. */

/** What is ranked, and for which period. */
export interface RankFilter {
  rank_id: string;
  tag: string;
}

export interface RankFilterItem extends RankFilter {
  title: string;
}

export const RANK_EXAM_SCORE = 'learnExamScoreNodesTabs';
const GAME_STARS = { id: 'gameStarsNodesTabs', name: 'star' };

const { rankPoint, rankHour, rankScore, rankStar, rankWeek, rankMonth, rankAll } = LangComponent;
const LABELS = new Map([
  ['point', rankPoint],
  ['hour', rankHour],
  ['score', rankScore],
  ['star', rankStar],
  ['week', rankWeek],
  ['month', rankMonth],
  ['all', rankAll],
]);
const labelOf = (name: string) => LABELS.get(name) ?? name;

export const isStarRank = (rankId: string) => rankId.includes('Stars');

/** The leaderboards to choose from, all periods of each together. An exam has a single one. */
export function filterItemsOf(config: Config, displays: RankDisplays): readonly RankFilterItem[] {
  const { date_dimension_config: periods = [] } = displays;
  return typesOf(config, displays).flatMap((type) =>
    periods.map((period) => ({
      rank_id: type.id,
      tag: period.id,
      title: labelOf(type.name) + labelOf(period.name),
    })),
  );
}

function typesOf(config: Config, { all_rank_config = [], single_rank_config = [] }: RankDisplays) {
  if (config.isAllRank) return all_rank_config;
  if (config.isCourseRank || config.isTrainRank) return single_rank_config;
  return config.isPassThrough ? [GAME_STARS] : [];
}

/** What the list begins with; nothing where there is no leaderboard to choose. */
export function firstFilter(config: Config, items: readonly RankFilterItem[]): RankFilter | undefined {
  if (config.isExamRank) return { rank_id: RANK_EXAM_SCORE, tag: 'all_in' };
  const [first] = items;
  return first && { rank_id: first.rank_id, tag: first.tag };
}

/** What the service is asked for a page of a leaderboard. Places and pages begin at 1. */
export interface RankQuery extends RankFilter {
  level: number;
  start: number;
}

export function buildRankQuery(config: Config, query: RankQuery): RankQuery {
  return { ...query, ...thingOf(config, query.rank_id) };
}

/** The service itself fills in the project. */
const PROJECT = '{project_id}';

/** The id under which the service ranks a thing. Only rankings by stars use the bare one. */
function thingOf(config: Config, rankId: string) {
  const { id, type } = config;
  const classId = (kind: string) => ({ class_id: isStarRank(rankId) ? id : `${PROJECT}-${kind}-${id}` });
  if (config.isCourseRank) return classId(type || 'opencourse_2');
  if (config.isTrainRank) return classId('tilm-train');
  if (config.isExamRank) {
    return { exam_type: config.isPK ? 'pk-exam' : 'normal-exam', exam_id: `${PROJECT}-${id}` };
  }
  return config.isPassThrough ? { game_id: id } : {};
}
