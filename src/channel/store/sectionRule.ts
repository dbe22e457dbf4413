import type { Id } from '#/common/utils/isSameId';
import {
  DATA_TYPE_RULE,
  SECTION_TYPE_PREVIEW,
  SHOW_TYPE_SCROLL,
  WINDOW_DISPLAY_TYPE_HORIZONTAL,
} from '../constants/Constants';
import type { Section, SectionDisplay, SectionMobileDisplay } from '../records';

/* The rule that chooses the items of a section, and how many of them the section takes. */

/** Where a section does not say how many. */
const USUAL = 5;
/** The new card shows these at a time, whatever else the section says. */
const BATCH = 3;

/** The last rule that is switched on. */
export function activeRule({ setting }: Section): Id | undefined {
  return setting?.data?.rules?.findLast(({ status }) => status === 1)?.rule_id;
}

/** Whether a rule is to fill the section, and has not yet. */
export function awaitsRule(section: Section): boolean {
  const { type, setting, recommendData, previewData } = section;
  const isByRule = type === SECTION_TYPE_PREVIEW || setting?.data?.data_type === DATA_TYPE_RULE;
  return isByRule && activeRule(section) !== undefined && !recommendData && !previewData;
}

export function isNewCard({ setting }: Section): boolean {
  return setting?.display?.mobile?.card_type === 2;
}

/** How many recommendations come with one page, and how many the section shows at most. */
export function recommendSizes(section: Section) {
  const { show_num = 1, ...mobile } = section.setting?.display?.mobile ?? {};
  const atOnce = blockSize(mobile);
  const total = atOnce * show_num || USUAL;
  const isRow = isHorizontal(mobile);
  return {
    pagesize: isNewCard(section) ? BATCH : (isRow ? total : atOnce) || USUAL,
    total_display_num: total,
  };
}

export function previewSize({ show_type, mobile = {} }: SectionDisplay = {}): number {
  const size = show_type === SHOW_TYPE_SCROLL ? blockSize(mobile) : mobile.display_num;
  return size || USUAL;
}

function blockSize(mobile: SectionMobileDisplay): number {
  const { display_num = 0, row_num = 0, column_num = 0 } = mobile;
  return isHorizontal(mobile) ? display_num : row_num * column_num;
}

function isHorizontal({ display_type = WINDOW_DISPLAY_TYPE_HORIZONTAL }: SectionMobileDisplay): boolean {
  return display_type === WINDOW_DISPLAY_TYPE_HORIZONTAL;
}
