import type { Dispatch } from 'redux';
import { DebugLog } from '#/common/utils/DebugLog';
import { requestPreviews, type RulePage } from '../api';
import { ActionTypes } from './ActionTypes';
import { LoadState } from './LoadState';
import { nextRequest } from './PageAction';
import type { PreviewsAction, PreviewsState } from './previews';

/** Loads a page of what a rule announces. */
export function previewList(page: RulePage) {
  return async (dispatch: Dispatch<PreviewsAction>): Promise<void> => {
    const asked = { request: nextRequest(), isFirstPage: page.pageNo === 0 };
    dispatch({
      type: ActionTypes.FETCH_CHANNEL_LIST_PREVIEW,
      request: asked.request,
      channelPreviewListState: LoadState.LOADING,
    });
    try {
      dispatch({
        type: ActionTypes.RECEIVE_CHANNEL_LIST_PREVIEW,
        ...asked,
        channelPreviewListState: LoadState.LOAD_SUCCESS,
        channelPreviewList: await requestPreviews(page),
      });
    } catch (error) {
      DebugLog.log('error-->recommend', String(error));
      dispatch({
        type: ActionTypes.RECEIVE_CHANNEL_LIST_PREVIEW,
        ...asked,
        channelPreviewListState: LoadState.LOAD_FAIL,
        channelPreviewList: null,
      });
    }
  };
}

/** Tells what stands under the list until the next page is there. */
export function receivePreviewListLoadMore(loadMoreState: PreviewsState['showFoot']): PreviewsAction {
  return { type: ActionTypes.FETCH_CHANNEL_LIST_PREVIEW_LOAD_MORE, loadMoreState };
}
