import { isIOS } from '#/host/platform';
import type { Id } from '#/common/utils/isSameId';
import type { CatalogFilter } from '#/tag/records';
import { LangComponent } from '../texts';

/*
 * The resource query: all that decides which resources a channel page lists. The page holds it and replaces it
 * with every change; the services get it as JSON, where a key without a value does not appear.
 */

export interface ResourceQuery {
  /** The section that the query belongs to. It stays on the phone. */
  section_id?: Id;
  tag_title?: string;
  tag_name?: string;
  group_names?: unknown;
  content_types?: readonly Id[];
  /** `SORT_TYPE_…` */
  sort_type?: number;
  /** `TIME_STATUS_…` */
  time_status?: number;
  /** Null after the user has taken the choice back. */
  tag_ids?: readonly Id[] | null;
  /** The group of tags that the X page's rows begin with. */
  tag_ids_x?: readonly Id[];
  /** The user has chosen: no section's default takes the place of that. */
  tag_ids_is_set?: boolean;
  /** Asks for a default choice out of the tag tree. */
  tag_ids_no_user_first_x?: boolean;
  /** A choice stands already, so no default is wanted. */
  tag_ids_no_user_first?: boolean;
  catalog?: CatalogFilter;
  custom_tags?: CatalogFilter;
  page_size?: number;
  page_no?: number;
  /** How many resources fit the query, as the page knows it. It stays on the phone. */
  page_total?: number;
  /** `PAY_TYPE_…` */
  is_free_int?: number;
  /** The same choice as the services want it; absent for all. */
  is_free?: boolean;
  query_extra?: { app_type: string };
}

// The keys by name, for other packages.
export const SECTION_ID = 'section_id';
export const TAG_TITLE = 'tag_title';
export const TAG_NAME = 'tag_name';
export const GROUP_NAMES = 'group_names';
export const CONTENT_TYPES = 'content_types';
export const SORT_TYPE = 'sort_type';
export const TIME_STATUS = 'time_status';
export const TAG_IDS = 'tag_ids';
export const TAG_IDS_X = 'tag_ids_x';
export const TAG_IDS_IS_SET = 'tag_ids_is_set';
export const TAG_IDS_NO_USER_FIRST_X = 'tag_ids_no_user_first_x';
export const TAG_IDS_NO_USER_FIRST = 'tag_ids_no_user_first';
export const CATALOG = 'catalog';
export const PAGE_SIZE = 'page_size';
export const PAGE_NO = 'page_no';
export const PAGE_TOTAL = 'page_total';
export const PAY_TYPE = 'is_free_int';
export const PAY_TYPE_BOOL = 'is_free';

export const TIME_STATUS_ALL = 0;
export const TIME_STATUS_WAIT = 1;
export const TIME_STATUS_ING = 2;
export const TIME_STATUS_FINISH = 3;

export const SORT_TYPE_NEWEST = 1;
export const SORT_TYPE_HOTEST = 2;
export const SORT_TYPE_RECOMMEND = 3;

export const PAY_TYPE_ALL = 0;
export const PAY_TYPE_PAY = 1;
export const PAY_TYPE_FREE = 2;

// What the drop-downs show as chosen while the query holds nothing.
export const TIME_STATUS_DEFAULT = TIME_STATUS_ALL;
export const SORT_TYPE_DEFAULT = SORT_TYPE_RECOMMEND;
export const PAY_TYPE_DEFAULT = PAY_TYPE_ALL;

// Which drop-down of the filter bar is open, and which level of the X page's tags. The page keeps it, not the query.
export const SHOW_NO_SORT = 0;
export const SHOW_TIME_SORT = 1;
export const SHOW_COMPREHENSIVE_SORT = 2;
export const SHOW_PAY_SORT = 3;
export const SHOW_NO_TAG = -10;
export const SHOW_TAG_FIRST = 0;
export const SHOW_TAG_SECOND = 1;
export const SHOW_TAG_THIRD = 2;

// The words for the values above, each at its value's place.
export const SORT_TITLE_VALUES = ['', LangComponent.newest, LangComponent.hottest, LangComponent.recommend];
export const TIME_STATUS_VALUES = [
  LangComponent.all,
  LangComponent.waiting,
  LangComponent.doing,
  LangComponent.end,
];
export const PAY_STATUS_VALUES = [LangComponent.payAll, LangComponent.pay, LangComponent.payFree];

/** How this phone calls itself to the services. */
export function appType(): string {
  return isIOS() ? 'system_ios' : 'system_android';
}

export function DEFAULT_VO(): ResourceQuery {
  return { query_extra: { app_type: appType() }, page_no: 0, page_size: 10 };
}
