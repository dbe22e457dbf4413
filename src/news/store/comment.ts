import omit from 'lodash/omit';
import uniqBy from 'lodash/uniqBy';
import type { CommentInfo } from '../comment/CommentInfo';
import type { ActionTypes } from '../constants/ActionTypes';
import {
  afterLoading,
  NEW_LIST,
  whileLoading,
  withItems,
  withoutItem,
  type FetchMode,
  type ListState,
} from '../list/ListState';
import { entryOf } from './entryOf';

const MOST_NEWS = 100;
/** What is kept of the comments of a news while no page shows all of them. */
const MOST_WITHOUT_PAGE = 15;

export type CommentList = ListState<CommentInfo>;

/** The comments of the news that were looked at last. */
export interface CommentState {
  readonly byIds: Readonly<Record<string, CommentList | undefined>>;
  /** The news that have comments here, the one used last first. */
  readonly allIds: readonly string[];
  /** How many open pages show all comments of a news. */
  readonly pageCount: Readonly<Record<string, number | undefined>>;
}

type Types = typeof ActionTypes;
type Mode = keyof typeof FetchMode;

export interface CommentPage {
  items: readonly CommentInfo[];
  /** Of all comments that the news has. */
  totalCount: number;
}

export type CommentAction = { newsId: string } & (
  | { type: Types['COMMENT_ACCESS_ACTION'] | Types['COMMENT_MOUNT_ACTION'] | Types['COMMENT_UNMOUNT_ACTION'] }
  | { type: Types['COMMENT_FETCH_ACTION']; mode: Mode }
  /** A page that could not be had is none. */
  | { type: Types['COMMENT_RECEIVE_ACTION']; mode: Mode; page?: CommentPage }
  | { type: Types['COMMENT_DELETE_SUCCEED_ACTION']; commentId: string }
  | { type: Types['COMMENT_ADD_NEW_ACTION']; comments: readonly CommentInfo[] }
);

export function comment(
  state: CommentState = { byIds: {}, allIds: [], pageCount: {} },
  action: CommentAction,
): CommentState {
  // Those of the other slices come here, too.
  if (!action.type.startsWith('COMMENT_')) return state;
  const { newsId } = action;
  const pages = (entryOf(state.pageCount, newsId) ?? 0) + pagesOpenedBy(action);
  const list = changed(entryOf(state.byIds, newsId) ?? NEW_LIST, action);
  const allIds = [newsId, ...state.allIds.filter((id) => id !== newsId)];
  return {
    byIds: omit({ ...state.byIds, [newsId]: pages > 0 ? list : atRest(list) }, allIds.slice(MOST_NEWS)),
    allIds: allIds.slice(0, MOST_NEWS),
    pageCount: { ...state.pageCount, [newsId]: pages },
  };
}

function pagesOpenedBy({ type }: CommentAction): number {
  if (type === 'COMMENT_MOUNT_ACTION') return 1;
  return type === 'COMMENT_UNMOUNT_ACTION' ? -1 : 0;
}

/** The comments of a news as they are while no page shows all of them. */
export function atRest({ items }: CommentList): CommentList {
  return { ...NEW_LIST, items: items.length > MOST_WITHOUT_PAGE ? items.slice(0, MOST_WITHOUT_PAGE) : items };
}

function changed(list: CommentList, action: CommentAction): CommentList {
  switch (action.type) {
    case 'COMMENT_FETCH_ACTION':
      return whileLoading(list, action.mode);
    case 'COMMENT_RECEIVE_ACTION':
      return received(list, action.mode, action.page);
    case 'COMMENT_DELETE_SUCCEED_ACTION':
      return withoutItem(list, action.commentId);
    case 'COMMENT_ADD_NEW_ACTION': {
      // A page that came meanwhile may have them already.
      const longer = withItems(list, uniqBy([...action.comments, ...list.items], 'id'));
      // The first page had failed. Now it is the next one, below what the user has written.
      return list.ViewState === 'ERROR' ? { ...longer, footerState: 'NORMAL' } : longer;
    }
    default:
      return list;
  }
}

function received(list: CommentList, mode: Mode, page?: CommentPage): CommentList {
  const next = page && { items: page.items, keyOf: ({ id }: CommentInfo) => id, total: page.totalCount };
  return afterLoading(list, mode, next);
}
