import { readTime } from '#/common/utils/readTime';
import type { TabColor } from '#/common/views/base/TabColor';
import type { ResourceItem } from '#/learningcard/records';
import bg1 from '#/learningcard/res/bg1.png';
import bg2 from '#/learningcard/res/bg2.png';
import bg5 from '#/learningcard/res/bg5.png';
import { ResourceType } from '#/learningcard/resourceTypes';
import type { Look } from './looks';

/* What a show window makes of its items. */

export interface ItemProps {
  item: ResourceItem;
  look: Look;
  tabColor?: TabColor;
}

/** A lecturer who is shown with an introduction. */
export const LECTURER_NEW = 'lecturer_new';

export function isLecturer(type: string | undefined): boolean {
  return type === ResourceType.LECTURER || type === LECTURER_NEW;
}

/** A page's own pictures for items without a cover: for exams, for lecturers, and for all others. */
export interface DefaultCovers {
  imageBg1?: number;
  imageBg2?: number;
  imageBg3?: number;
}

const EXAMS: readonly (string | undefined)[] = [
  ResourceType.COMPETITION,
  ResourceType.STANDARD_EXAM,
  ResourceType.CUSTOM_EXAM,
  ResourceType.DESIGN_METHODLOGY_EXAM,
  ResourceType.DESIGN_METHODLOGY_EXERCISE,
];

export function defaultCover(type: string | undefined, covers: DefaultCovers = {}): number {
  const { imageBg1 = bg1, imageBg2 = bg2, imageBg3 = bg5 } = covers;
  if (EXAMS.includes(type)) return imageBg2;
  return isLecturer(type) ? imageBg3 : imageBg1;
}

/** When something announced begins, and who teaches it. */
export function previewTexts({ start_time, enroll_start_time, extra }: ResourceItem) {
  return {
    time: readTime(start_time || enroll_start_time)?.format('MM-DD HH:mm') ?? '',
    teacher: extra?.teachers?.findLast((name) => name) ?? '',
  };
}
