import type { ActionTypes } from '../constants/ActionTypes';
import { named } from '../constants/named';
import type { NewsDetailData } from '../detail/newsDetailData';
import type { Scope } from '../records';

export const NewsDetailMode = named('DEFAULT', 'LOADING', 'ERROR');

/** A news that somebody has opened. */
export interface OpenedNews {
  mode: keyof typeof NewsDetailMode;
  /** What its page shows. */
  data?: NewsDetailData;
  scope?: Scope;
}

export interface NewsDetailState {
  readonly byIds: Readonly<Record<string, OpenedNews | undefined>>;
}

type Types = typeof ActionTypes;

export type NewsDetailAction =
  | { type: Types['NEWS_DETAIL_FETCH_ACTION']; newsId: string }
  | {
      type: Types['NEWS_DETAIL_RECEIVE_ACTION'];
      newsId: string;
      /** Nothing where the news could not be had. */
      payload?: Required<Pick<OpenedNews, 'data' | 'scope'>>;
    };

export function newsDetail(
  state: NewsDetailState = { byIds: {} },
  action: NewsDetailAction,
): NewsDetailState {
  switch (action.type) {
    case 'NEWS_DETAIL_FETCH_ACTION':
      return { byIds: { ...state.byIds, [action.newsId]: { mode: 'LOADING' } } };
    case 'NEWS_DETAIL_RECEIVE_ACTION': {
      const news: OpenedNews = action.payload ? { mode: 'DEFAULT', ...action.payload } : { mode: 'ERROR' };
      return { byIds: { ...state.byIds, [action.newsId]: news } };
    }
    default:
      return state;
  }
}
