import type { CardTempItem } from '#/learningcard/records';
import type { LoadedPages } from '../records';
import { LoadState, type LoadStateValue } from './LoadState';
import type { PageAction } from './PageAction';
import { takePage } from './takePage';

/** The resources of all pages loaded so far. */
export interface ResourcesState {
  resources?: LoadedPages<CardTempItem>;
  resourcesLoadState: LoadStateValue;
}

export function resources(
  state: ResourcesState = { resourcesLoadState: LoadState.UNDEFINED },
  action: PageAction,
): ResourcesState {
  switch (action.type) {
    case 'CHANGE_USER':
      return { ...state, resourcesLoadState: LoadState.UNDEFINED };
    case 'FORGET_RESOURCES':
      return { resourcesLoadState: LoadState.UNDEFINED };
    case 'FETCH_RESOURCES':
      return { ...state, resourcesLoadState: action.resourcesLoadState };
    case 'RECEIVE_RESOURCES': {
      const { resources, resourcesLoadState, isFirstPage } = action;
      if (!resources) return { ...state, resourcesLoadState };
      return {
        resources: takePage(isFirstPage ? undefined : state.resources, resources),
        resourcesLoadState,
      };
    }
    case 'RECEIVE_SECTIONS_ONESHOT':
      return action.resources
        ? {
            resources: takePage(undefined, action.resources),
            resourcesLoadState: LoadState.LOAD_SUCCESS,
          }
        : state;
    default:
      return state;
  }
}
