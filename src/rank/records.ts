import { asNumber, asText, asTextOrNumber, listOf, recordOf, type Read } from '#/host/json';

/* What the rank service tells. All fields may be missing, unless the reader says otherwise. */

/** One of the circles of people that are ranked: a tab each. */
export const readDimension = recordOf({ ranking_name: asText, level: asNumber }, 'level');

const readChoices = listOf(recordOf({ id: asText, name: asText }, 'id', 'name'));

/** What can be ranked, over all learning or within one thing, and for which periods. */
export const readDisplays = recordOf({
  all_rank_config: readChoices,
  single_rank_config: readChoices,
  date_dimension_config: readChoices,
});

const PERSON = { uid: asText, nick_name: asText, user_icon: asText };

/** The user's own place in the ranking. */
export const readUserInfo = recordOf({
  ...PERSON,
  title: asText,
  rank: asTextOrNumber,
  my_score: asTextOrNumber,
  /** How many of a hundred the user is ahead of. */
  score_rate: asTextOrNumber,
});

export const readEntry = recordOf({
  ...PERSON,
  rank: asNumber,
  /** The name of one of the first three places. */
  rank_desc: asText,
  /** What the person is ranked by: points, hours, stars or a score. */
  level: asTextOrNumber,
  description: asText,
  extra_data: recordOf({ cost_time: asNumber }),
});

export const readRankPage = recordOf({ user_info: readUserInfo, data: listOf(readEntry), total: asNumber });

export const readUser = recordOf({ uid: asText, display_name: asText, icon: asText }, 'uid');

export type RankDimension = Read<typeof readDimension>;
export type RankDisplays = Read<typeof readDisplays>;
export type RankUserInfo = Read<typeof readUserInfo>;
export type RankEntry = Read<typeof readEntry>;
export type RankPage = Read<typeof readRankPage>;
export type RankPerson = Pick<RankEntry, keyof typeof PERSON>;
