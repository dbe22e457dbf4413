import { markDays } from '../markDays';
import type { LoadedPages, PreviewItem, PreviewPage } from '../records';
import type { ActionTypes } from './ActionTypes';
import { LoadState, type LoadStateValue } from './LoadState';
import { takePage } from './takePage';

/** What stands under the list: nothing, that there is no more, or that more is on its way. */
export const Foot = { NONE: 0, END: 1, LOADING: 2 } as const;
type FootValue = (typeof Foot)[keyof typeof Foot];

/** What a rule announces, as far as it is loaded, with its days marked. */
export interface PreviewsState {
  channelPreviewList?: LoadedPages<PreviewItem>;
  channelPreviewListState: LoadStateValue;
  showFoot: FootValue;
  /** The newest request. Answers to older ones come too late. */
  request: number;
}

type Types = typeof ActionTypes;

export type PreviewsAction =
  | { type: Types['FETCH_CHANNEL_LIST_PREVIEW']; request: number; channelPreviewListState: LoadStateValue }
  | {
      type: Types['RECEIVE_CHANNEL_LIST_PREVIEW'];
      request: number;
      channelPreviewListState: LoadStateValue;
      channelPreviewList: PreviewPage | null;
      isFirstPage: boolean;
    }
  | { type: Types['FETCH_CHANNEL_LIST_PREVIEW_LOAD_MORE']; loadMoreState: FootValue };

export function previews(
  state: PreviewsState = {
    channelPreviewListState: LoadState.UNDEFINED,
    showFoot: Foot.NONE,
    request: 0,
  },
  action: PreviewsAction,
): PreviewsState {
  switch (action.type) {
    case 'FETCH_CHANNEL_LIST_PREVIEW': {
      const { request, channelPreviewListState } = action;
      return { ...state, request, channelPreviewListState, showFoot: Foot.NONE };
    }
    case 'FETCH_CHANNEL_LIST_PREVIEW_LOAD_MORE':
      return { ...state, showFoot: action.loadMoreState };
    case 'RECEIVE_CHANNEL_LIST_PREVIEW': {
      const { request, channelPreviewListState, channelPreviewList: page, isFirstPage } = action;
      if (request < state.request) return state;
      if (!page) return { ...state, channelPreviewListState, showFoot: Foot.NONE };
      const pages = takePage(isFirstPage ? undefined : state.channelPreviewList, page);
      return {
        channelPreviewList: { ...pages, items: markDays(pages.items) },
        channelPreviewListState,
        showFoot: pages.isLast ? Foot.END : Foot.NONE,
        request,
      };
    }
    default:
      return state;
  }
}
