import { addQuery } from '#/common/utils/requestPath';
import { format } from '#/common/utils/textTable';
import type { RankEntry, RankPerson } from './records';
import { LangComponent } from './texts';

/** What people are ranked by, as far as it changes how a ranking looks: the score of an exam, stars, or else. */
export type RankValue = 'exam' | 'star' | 'other';

/** The person's picture, fetched anew for each visit of the rankings. */
export function avatarOf({ user_icon }: RankPerson, timestamp: string) {
  return user_icon ? { uri: addQuery(user_icon, { timestamp }) } : null;
}

const TOP_PLACES = [1, 2, 3] as const;
export type TopPlace = (typeof TOP_PLACES)[number];

/** Which of the first three places it is, if any. */
export function topPlace(rank: number | undefined): TopPlace | undefined {
  return TOP_PLACES.find((place) => place === rank);
}

/** The place and the name, as a screen reader says them. */
export function spokenName({ rank, rank_desc, nick_name }: RankEntry): string {
  const place = topPlace(rank) ? rank_desc : rank && format(LangComponent.rankNum, rank);
  return [place, nick_name].filter(Boolean).join(' ');
}

/** Such as "1时2分5秒"; parts that would be 0 are left out. */
export function examTime(seconds = 0): string {
  const parts: readonly [number, string][] = [
    [seconds / 3600, LangComponent.hour],
    [(seconds % 3600) / 60, LangComponent.minute],
    [seconds % 60, LangComponent.second],
  ];
  return parts.map(([amount, unit]) => (amount >= 1 ? Math.floor(amount) + unit : '')).join('');
}
