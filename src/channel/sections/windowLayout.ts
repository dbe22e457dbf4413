import { WINDOW_DISPLAY_TYPE_HORIZONTAL } from '../constants/Constants';
import { tabColorStyle } from '../constants/tabColorStyle';
import type { Page } from '../pages/Page';
import type { SectionDisplay } from '../records';

/** What all show windows of a page have in common, laid out as their section wants it. */
export function windowLayout({ variant, isNewUi }: Page, { mobile = {} }: SectionDisplay = {}) {
  const { display_type = WINDOW_DISPLAY_TYPE_HORIZONTAL, row_num, column_num, display_num } = mobile;
  return {
    ...variant.covers,
    isNewUi,
    tabColor: tabColorStyle,
    displayType: display_type === WINDOW_DISPLAY_TYPE_HORIZONTAL ? 'horizontal' : 'vertical',
    rowNum: row_num,
    columnNum: column_num,
    displayNum: display_num,
  } as const;
}
