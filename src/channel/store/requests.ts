import type { OneshotAction, PageAction } from './PageAction';

/** Which requests of a channel page count. Answers to older ones come too late. */
export interface RequestsState {
  /** The newest load of all sections. */
  sections: number;
  /** The newest request for a first page of resources. */
  resources: number;
  /** The parts that the store has taken last from a load of the sections. */
  taken: Partial<OneshotAction>;
}

export function requests(
  state: RequestsState = { sections: 0, resources: 0, taken: {} },
  action: PageAction,
): RequestsState {
  switch (action.type) {
    case 'FETCH_SECTIONS':
    case 'RECEIVE_SECTIONS':
      return { ...state, sections: action.request };
    case 'RECEIVE_SECTIONS_ONESHOT': {
      const { request, resources, recommendCourses, channelMessage } = action;
      return {
        sections: request,
        resources: resources ? request : state.resources,
        taken: {
          resources: resources ?? state.taken.resources,
          recommendCourses: recommendCourses ?? state.taken.recommendCourses,
          channelMessage: channelMessage ?? state.taken.channelMessage,
        },
      };
    }
    case 'FETCH_RESOURCES':
      return action.isFirstPage ? { ...state, resources: action.request } : state;
    default:
      return state;
  }
}

/**
 * Gives what the page is still to take of an action. A newer load of the sections replaces an older one whole, a
 * newer first page of resources only the older resources. Parts that the page has taken before would bring back
 * what it had before paging or filtering, so it never takes them again.
 */
export function stillWanted(
  { sections, resources, taken }: RequestsState,
  action: PageAction,
): PageAction | undefined {
  switch (action.type) {
    case 'FETCH_SECTIONS':
    case 'RECEIVE_SECTIONS':
      return action.request < sections ? undefined : action;
    case 'RECEIVE_SECTIONS_ONESHOT': {
      if (action.request < sections) return undefined;
      const unlessTaken = <Name extends keyof OneshotAction>(name: Name) =>
        action[name] === taken[name] ? undefined : action[name];
      return {
        ...action,
        resources: action.request < resources ? undefined : unlessTaken('resources'),
        recommendCourses: unlessTaken('recommendCourses'),
        channelMessage: unlessTaken('channelMessage'),
      };
    }
    default:
      return action;
  }
}
