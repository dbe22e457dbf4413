import type { NewsCategory } from '../records';
import { named } from './named';

/** The events that the screens of the news component send each other. */
export const EventType = named(
  'NAVIGATOR_ROUTE_ON_FOCUS',
  'NAVIGATOR_ROUTE_ON_UNFOCUS',
  'HONOR_POST',
  'LOGIN_STATE_CHANGE',
  'CLASSIFICATION_CATEGORY_CHANGE',
  'CLASSIFICATION_PANEL_TOGGLE',
  'CLASSIFICATION_BUTTON_TOGGLE',
  'AUDIT_LIST_DELETE',
  'NEWSLIST_CELL_HIT_ADD',
  'NEWS_LAST_EDIT_TEXT_INPUT_CHANGE',
  'INTERACTION_BAR_READY',
  'ARTICLE_DETAIL_READY',
  'NEWS_DETAIL_CHANGE_PAGE',
  'CATEGORY_SUBSCRIBE_VIEW_GO_BACK',
  'CATEGORY_SUBSCRIBE_VIEW_CLICK',
  'MAIN_PAGE_SEGMENT_INDEX_CHANGE',
);

/** What goes with each event. */
export interface EventArguments extends Record<keyof typeof EventType, readonly unknown[]> {
  /** Of the screen that has come to the top. */
  NAVIGATOR_ROUTE_ON_FOCUS: [key: string];
  NAVIGATOR_ROUTE_ON_UNFOCUS: [];
  HONOR_POST: [honorScopeID: string, bizContextId?: string];
  /** A host that has only renewed the session tells of a log-in, too: then it is nobody else. */
  LOGIN_STATE_CHANGE: [isLoggedIn: boolean, isOther: boolean];
  CLASSIFICATION_CATEGORY_CHANGE: [
    parentKey: string,
    tabIndex: number,
    categoryKey: string,
    mainTabIndex: number,
  ];
  CLASSIFICATION_PANEL_TOGGLE: [
    tabChanged: boolean,
    parentKey: string,
    items: readonly NewsCategory[],
    dataType: string,
    tabIndex: number,
    tabKey: string | undefined,
    sectionName: string,
  ];
  CLASSIFICATION_BUTTON_TOGGLE: [isOpen: boolean, parentKey: string];
  AUDIT_LIST_DELETE: [];
  NEWSLIST_CELL_HIT_ADD: [newsId: string, hits: number];
  /** The one comment input whose text now waits for a log-in. */
  NEWS_LAST_EDIT_TEXT_INPUT_CHANGE: [input: object];
  INTERACTION_BAR_READY: [newsId: string];
  ARTICLE_DETAIL_READY: [newsId: string];
  NEWS_DETAIL_CHANGE_PAGE: [newsId: string];
  CATEGORY_SUBSCRIBE_VIEW_GO_BACK: [];
  CATEGORY_SUBSCRIBE_VIEW_CLICK: [tabIndex: number];
  MAIN_PAGE_SEGMENT_INDEX_CHANGE: [index: number];
}
