import { LoadState, type LoadStateValue } from './LoadState';
import type { PageAction } from './PageAction';

/** How it goes with further recommendations. The sections hold them. */
export interface RecommendCourseState {
  recommendCourseLoadState: LoadStateValue;
}

export function recommendcourse(
  state: RecommendCourseState = { recommendCourseLoadState: LoadState.UNDEFINED },
  action: PageAction,
): RecommendCourseState {
  switch (action.type) {
    case 'FETCH_RECOMMEND_COURSES':
    case 'RECEIVE_RECOMMEND_COURSES':
      return { recommendCourseLoadState: action.recommendCourseLoadState };
    default:
      return state;
  }
}
