import { getReadableFileSizeString } from '#/common/utils/fileSize';
import type { ResourceExtra, ResourceItem } from './records';
import type { Family } from './resourceTypes';
import { Lang } from './texts';

/* What the cards count, in words. */

export type CounterIcon = 'icon_user' | 'icon_res' | 'icon_hour';

export interface Count {
  text: string;
  icon: CounterIcon;
}

/** A number, or a text that reads as one. */
export function isCount(value: number | string | null | undefined): value is number | string {
  return value !== null && value !== undefined && String(value).trim() !== '' && !Number.isNaN(Number(value));
}

/** The size of an app comes in bytes, or ready as it is to be read. */
export function sizeText(size: number | string = ''): string {
  return isCount(size) ? getReadableFileSizeString(size) : size;
}

export function peopleText(count: number | string | undefined): string {
  return isCount(count) ? `${count}${Lang.people}` : '';
}

/** Who takes part in a course; for a lecturer, the courses given. */
export function firstCount(family: Family, { user_count, extra }: ResourceItem): Count | undefined {
  switch (family) {
    case 'lecturer':
      return withUnit(extra?.unit_count, Lang.course, 'icon_res');
    case 'other':
    case 'recommendation':
      return undefined;
    default:
      return { text: peopleText(user_count) || `0${Lang.people}`, icon: 'icon_user' };
  }
}

/** How much there is to learn, in the measure of each kind of course. */
export function secondCount(family: Family, item: ResourceItem): Count | undefined {
  // The classic cards get records as pages have them, with null where a service tells nothing.
  const extra = item.extra ?? {};
  switch (family) {
    case 'certificate':
      return undefined;
    case 'specialty':
      return withUnit(extra.total_course_score, Lang.score, 'icon_hour');
    case 'plan':
      return withUnit(extra.pass_score, Lang.score, 'icon_hour');
    case 'training':
      return { text: trainingText(extra), icon: 'icon_res' };
    default:
      return withUnit(extra.period ? plainNumber(extra.period) : undefined, Lang.hour, 'icon_hour');
  }
}

function withUnit(value: number | string | undefined, unit: string, icon: CounterIcon): Count | undefined {
  return (value ?? '') === '' ? undefined : { text: `${value}${unit}`, icon };
}

function plainNumber(value: number | string): number | string {
  return isCount(value) ? Number(value) : value;
}

function trainingText({ require_course_count: required, option_course_count: optional }: ResourceExtra) {
  if (!isCount(required) || !isCount(optional)) return '';
  return `${Math.trunc(Number(required)) + Math.trunc(Number(optional))}${Lang.course}`;
}
