import omit from 'lodash/omit';
import type { ActionTypes } from '../constants/ActionTypes';
import {
  afterLoading,
  NEW_LIST,
  PAGE_SIZE,
  whileLoading,
  type FetchMode,
  type ListState,
} from '../list/ListState';
import type { ListConfig } from '../list/newsPage';
import type { NewsItem, NewsTopic } from '../records';
import { entryOf } from './entryOf';

/** What the newest page of a list brings for all of it. */
interface Head {
  config?: ListConfig;
  /** News that show by their pictures, above the rows. */
  carousel?: readonly NewsItem[];
  /** What all the news are about. */
  topic?: NewsTopic;
}

export interface NewsPage extends Head {
  items: readonly NewsItem[];
  /** How many the service has given, with those that cannot be read. */
  records: number;
}

export interface NewsList extends Head, ListState<NewsItem> {}

/** The lists of news that have been opened, by their keys. */
export type NewsListState = Readonly<Record<string, NewsList | undefined>>;

type Types = typeof ActionTypes;
type Mode = keyof typeof FetchMode;

/** `sectionId` is the key of a list. */
export type NewsListAction =
  | { type: Types['REQUEST_NEWS_LIST']; sectionId: string; mode: Mode }
  /** A page that could not be had is none. */
  | { type: Types['RECEIVE_NEWS_LIST']; sectionId: string; mode: Mode; page?: NewsPage }
  | { type: Types['NEWS_HITS_ADD']; sectionId: string; newsId: string }
  | { type: Types['TOGGLE_CLASSIFICATION_SECTION_STATE']; sectionId: string }
  | { type: Types['NEWS_LIST_UNMOUNT']; sectionId?: string };

export function newsList(state: NewsListState = {}, action: NewsListAction): NewsListState {
  const { sectionId = '' } = action;
  const list = entryOf(state, sectionId);
  if (action.type === 'REQUEST_NEWS_LIST')
    return { ...state, [sectionId]: whileLoading(list ?? NEW_LIST, action.mode) };
  // The screen of the list has closed before this came.
  if (!list) return state;
  switch (action.type) {
    case 'RECEIVE_NEWS_LIST':
      return { ...state, [sectionId]: received(list, action.mode, action.page) };
    case 'NEWS_HITS_ADD':
      return { ...state, [sectionId]: countRead(list, action.newsId) };
    case 'TOGGLE_CLASSIFICATION_SECTION_STATE':
      // Who picks a category wants its newest news.
      return { ...state, [sectionId]: beginAnew(list) };
    case 'SECTION_LIST_UNMOUNT':
      return omit(state, sectionId);
    default:
      return state;
  }
}

function received(list: NewsList, mode: Mode, page: Partial<NewsPage> = {}): NewsList {
  const { items, records, ...head } = page;
  const next = items && { items, records, keyOf: ({ id }: NewsItem) => id, size: PAGE_SIZE };
  return { ...afterLoading(list, mode, next), ...(mode !== 'LOADINGMORE' && head) };
}

/** A next page that is on its way is not waited for. */
function beginAnew(list: NewsList): NewsList {
  const isNextLoading = list.footerState === 'LOADING';
  return {
    ...list,
    contentState: 'FIRSTLOADING',
    ...(isNextLoading && { isLoading: false, footerState: 'DISABLE' }),
  };
}

function countRead(list: NewsList, newsId: string): NewsList {
  const items = list.items.map((news) =>
    news.id === newsId ? { ...news, hits: (news.hits ?? 0) + 1 } : news,
  );
  return { ...list, items };
}
