import type { Dispatch } from 'redux';
import { DebugLog } from '#/common/utils/DebugLog';
import type { Id } from '#/common/utils/isSameId';
import { Toast } from '#/common/views/widget/Toast';
import { requestResources, type ResourceKind, type ServiceAccess } from '../api';
import type { ResourceQuery } from '../constants/ResourceQueryVo';
import { LangComponent } from '../texts';
import { ActionTypes } from './ActionTypes';
import { keepCopy } from './cache';
import type { ChannelPageState } from './channelPage';
import { LoadState } from './LoadState';
import { narrowToWeek } from './narrowToWeek';
import { nextRequest, type PageAction } from './PageAction';
import { resourceKeys } from './resourceList';
import { tagIdsToCatalog } from './shapeQuery';

export interface ResourcesRequest extends ServiceAccess {
  kind: ResourceKind;
  channelId?: Id;
  /** The content library that the resources are from. */
  contentId?: Id;
  /** The page has put the section's own settings into it. */
  query: ResourceQuery;
  /** Goes on behind the resources that are there. */
  next?: boolean;
  /** Tells the user when nothing fits. */
  toastWhenEmpty?: boolean;
  /** A first page is kept under this; without it there is no copy. */
  cacheSuffix?: string;
  /** Does not show that it loads. */
  quietFetch?: boolean;
  /** A library shows what is recommended this week. */
  weekFlag?: boolean;
}

/**
 * Loads the first page, after the filter has changed, or the page after those that are there. While a first page is on
 * its way nothing can follow, so nothing is asked.
 */
export function resources(request: ResourcesRequest) {
  const { kind, channelId, contentId = '', cacheSuffix } = request;
  const isLibrary = kind === 'library';
  const pageId = channelId || contentId;

  return async (dispatch: Dispatch<PageAction>, getState: () => ChannelPageState): Promise<void> => {
    const { search } = getState().requests;
    const held = getState().resources.resources;
    // Nothing fits behind the resources of another search.
    const isFirstPage = !request.next || !held || search.state === LoadState.LOAD_FAIL;
    if (!isFirstPage && search.state === LoadState.LOADING) return;

    const asked = nextRequest();
    const resourcesLoadState = request.quietFetch ? LoadState.UNDEFINED : LoadState.LOADING;
    dispatch({
      type: ActionTypes.FETCH_RESOURCES,
      request: asked,
      resourcesLoadState,
      query: request.query,
      isFirstPage,
    });
    /** A newer search is wanted, or there is already another list than the one that this page continues. */
    const isLate = () => {
      const { requests, resources } = getState();
      return requests.search.request > asked || (!isFirstPage && resources.resources !== held);
    };
    try {
      let query = tagIdsToCatalog({ ...request.query, page_no: isFirstPage ? 0 : held.pageNo + 1 });
      if (isLibrary && request.weekFlag) query = await narrowToWeek(query, false);
      const resources = await requestResources(kind, isLibrary ? contentId : pageId, query, request);
      if (isLate()) return;
      // A reload brings the list without it: whoever had read on in it would be led back.
      if (!isFirstPage && getState().sections.sectionsLoadState === LoadState.LOADING) {
        throw new Error('The list comes anew');
      }
      if (request.toastWhenEmpty && resources.total === 0) {
        Toast.show(LangComponent.tag_filter_no_resource_tip, Toast.SHORT);
      }
      dispatch({
        type: ActionTypes.RECEIVE_RESOURCES,
        resourcesLoadState: LoadState.LOAD_SUCCESS,
        resources,
        isFirstPage,
      });
      if (isFirstPage && cacheSuffix) {
        void keepCopy(resourceKeys(kind, pageId, cacheSuffix).resources, resources);
      }
    } catch (error) {
      DebugLog.log('error-->resources', String(error));
      if (isLate()) return;
      dispatch({
        type: ActionTypes.RECEIVE_RESOURCES,
        resourcesLoadState: LoadState.LOAD_FAIL,
        resources: null,
        isFirstPage,
      });
    }
  };
}
