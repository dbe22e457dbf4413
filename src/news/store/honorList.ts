import mapValues from 'lodash/mapValues';
import type { ActionTypes } from '../constants/ActionTypes';
import {
  afterLoading,
  NEW_LIST,
  whileLoading,
  withoutItem,
  type FetchMode,
  type ListState,
} from '../list/ListState';
import type { NewsItem } from '../records';
import { entryOf } from './entryOf';

/** A shorter page of honours is the last. */
export const HONOR_PAGE_SIZE = 15;

/** A question for honours of a class. */
export interface HonorRequest {
  honorScopeID: string;
  mode: keyof typeof FetchMode;
}

export interface HonorList extends ListState<NewsItem> {
  /** The last question. Only its answer is still wanted. */
  request?: HonorRequest;
  /** Without a category the class has never had an honour. */
  hasCategory?: boolean;
}

/** What classes are proud of. */
export interface HonorListState {
  /** By the id of the class. */
  readonly articles: Readonly<Record<string, HonorList>>;
  /** The rows offer to delete them. */
  readonly showDeleteBtn: boolean;
}

type Types = typeof ActionTypes;

interface HonorPage {
  items: readonly NewsItem[];
  /** How many the service has given, with those that cannot be read. */
  records: number;
  hasCategory: boolean;
}

export type HonorListAction =
  | { type: Types['HONOR_FETCH_ACTION']; request: HonorRequest }
  /** A page that could not be had is none. */
  | { type: Types['HONOR_RECEIVE_ACTION']; request: HonorRequest; page?: HonorPage }
  | { type: Types['HONOR_DEELETE_SUCCEED_ACTION']; honorId: string }
  | { type: Types['HONOR_SHOW_DELETE_BTN'] | Types['HONOR_SHOW_SHARE_BTN'] };

export function honorList(
  state: HonorListState = { articles: {}, showDeleteBtn: false },
  action: HonorListAction,
): HonorListState {
  switch (action.type) {
    case 'HONOR_FETCH_ACTION':
    case 'HONOR_RECEIVE_ACTION': {
      const { request } = action;
      const before: HonorList = entryOf(state.articles, request.honorScopeID) ?? NEW_LIST;
      const list =
        action.type === 'HONOR_FETCH_ACTION'
          ? { ...whileLoading(before, request.mode), request }
          : received(before, request, action.page);
      return { ...state, articles: { ...state.articles, [request.honorScopeID]: list } };
    }
    case 'HONOR_DEELETE_SUCCEED_ACTION':
      return {
        ...state,
        articles: mapValues(state.articles, (list) => withoutItem(list, action.honorId)),
      };
    case 'HONOR_SHOW_DELETE_BTN':
      return { ...state, showDeleteBtn: true };
    case 'HONOR_SHOW_SHARE_BTN':
      return { ...state, showDeleteBtn: false };
    default:
      return state;
  }
}

function received(list: HonorList, request: HonorRequest, page?: HonorPage): HonorList {
  if (request !== list.request) return list;
  const next = page && { ...page, keyOf: ({ id }: NewsItem) => id, size: HONOR_PAGE_SIZE };
  return {
    ...afterLoading(list, request.mode, next),
    hasCategory: page?.hasCategory ?? list.hasCategory,
  };
}
