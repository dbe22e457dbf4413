import type { ResourcePage } from '../records';
import { LoadState, type LoadStateValue } from './LoadState';
import type { PageAction } from './PageAction';

/** The resources of all pages loaded so far. */
export interface ResourcesState {
  resources?: ResourcePage;
  resourcesLoadState: LoadStateValue;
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
      if (!resources) return { ...state, resourcesLoadState };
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
