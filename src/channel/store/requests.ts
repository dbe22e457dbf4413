import type { ResourceQuery } from '../constants/ResourceQueryVo';
import type { ResourcePage } from '../records';
import { LoadState, type LoadStateValue } from './LoadState';
import type { PageAction } from './PageAction';
import { isSameSearch } from './shapeQuery';

/** Which requests of a channel page count. Answers to older ones come too late. */
export interface RequestsState {
  /** The newest load of all sections. */
  sections: number;
  /** The newest load of sections that has not brought all. */
  incomplete: number;
  /** What has brought the messages. */
  messages: number;
  /** When the user changed: what was asked for before was for another one. */
  user: number;
  /** The newest search for resources. The page shows what it has found only once it has succeeded. */
  search: {
    /** The request for its first page. */
    request: number;
    /** What the page has asked for. */
    query?: ResourceQuery;
    state: LoadStateValue;
  };
  /** The resources that the store has taken last from a load of the sections. */
  taken?: ResourcePage;
}

export function requests(
  state: RequestsState = {
    sections: 0,
    incomplete: -1,
    messages: 0,
    user: 0,
    search: { request: 0, state: LoadState.UNDEFINED },
  },
  action: PageAction,
): RequestsState {
  const { search } = state;
  switch (action.type) {
    case 'CHANGE_USER': {
      const { request } = action;
      return { ...state, sections: request, user: request, search: { ...search, request } };
    }
    case 'FETCH_SECTIONS': {
      const { request, query } = action;
      // While its own search is repeated, and when that fails, a list goes on.
      const isNew = request >= search.request && !isSameSearch(search.query, query);
      return {
        ...state,
        sections: request,
        search: isNew ? { request, query, state: LoadState.LOADING } : search,
      };
    }
    case 'RECEIVE_SECTIONS': {
      const { request, sectionsLoadState } = action;
      const isAwaited = request >= search.request && search.state === LoadState.LOADING;
      return {
        ...state,
        sections: request,
        search: isAwaited ? { ...search, state: sectionsLoadState } : search,
      };
    }
    case 'RECEIVE_SECTIONS_ONESHOT': {
      const { request, query, resources } = action;
      return {
        ...state,
        sections: request,
        search: resources ? { request, query, state: LoadState.LOAD_SUCCESS } : search,
        taken: resources ?? state.taken,
      };
    }
    case 'MISS_SECTION':
      return { ...state, incomplete: action.request };
    case 'RECEIVE_CHANNEL_MESSAGE':
      return { ...state, messages: action.request };
    case 'FETCH_RESOURCES': {
      const { request, query, isFirstPage } = action;
      return isFirstPage ? { ...state, search: { request, query, state: LoadState.LOADING } } : state;
    }
    case 'RECEIVE_RESOURCES':
      return action.isFirstPage
        ? { ...state, search: { ...search, state: action.resourcesLoadState } }
        : state;
    default:
      return state;
  }
}

/**
 * Gives what the page is still to take of an action. A newer load of the sections replaces an older one whole, a
 * newer search only the older resources. Those that the page has taken before would bring back what it had before
 * paging or filtering, so it never takes them again.
 */
export function stillWanted(
  { sections, messages, search, taken }: RequestsState,
  action: PageAction,
): PageAction | undefined {
  switch (action.type) {
    case 'FETCH_SECTIONS':
    case 'RECEIVE_SECTIONS':
    case 'MISS_SECTION':
      return action.request < sections ? undefined : action;
    case 'RECEIVE_CHANNEL_MESSAGE':
      return action.request < Math.max(sections, messages) ? undefined : action;
    case 'RECEIVE_SECTIONS_ONESHOT': {
      if (action.request < sections) return undefined;
      const isOld = action.request < search.request || action.resources === taken;
      return isOld ? { ...action, resources: undefined } : action;
    }
    default:
      return action;
  }
}
