import type { ResourcePage } from '../records';
import { LoadState, type LoadStateValue } from './LoadState';
import type { PageAction } from './PageAction';

/** The resources of all pages loaded so far. */
export interface ResourcesState {
  resources?: ResourcePage;
  resourcesLoadState: LoadStateValue;
  /** They fit an older filter: the first page for the newest one has failed. */
  isOutdated?: boolean;
}

export function resources(
  state: ResourcesState = { resourcesLoadState: LoadState.UNDEFINED },
  action: PageAction,
): ResourcesState {
  switch (action.type) {
    case 'FETCH_RESOURCES':
      return { ...state, resourcesLoadState: action.resourcesLoadState };
    case 'RECEIVE_RESOURCES': {
      const { resources, resourcesLoadState, isFirstPage } = action;
      if (!resources) {
        return { ...state, resourcesLoadState, isOutdated: isFirstPage || state.isOutdated };
      }
      const held = (!isFirstPage && state.resources?.items) || [];
      return { resources: { ...resources, items: held.concat(resources.items) }, resourcesLoadState };
    }
    case 'RECEIVE_SECTIONS_ONESHOT':
      return action.resources
        ? { resources: action.resources, resourcesLoadState: LoadState.LOAD_SUCCESS }
        : state;
    default:
      return state;
  }
}
