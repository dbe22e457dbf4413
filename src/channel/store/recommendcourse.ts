import type { RecommendPage } from '../records';
import { LoadState, type LoadStateValue } from './LoadState';
import type { PageAction } from './PageAction';

/** What a rule has chosen last, for whichever section. Each section holds its own as well. */
export interface RecommendCourseState {
  recommendCourses?: RecommendPage | null;
  recommendCourseLoadState: LoadStateValue;
}

export function recommendcourse(
  state: RecommendCourseState = { recommendCourseLoadState: LoadState.UNDEFINED },
  action: PageAction,
): RecommendCourseState {
  switch (action.type) {
    case 'FETCH_RECOMMEND_COURSES':
      return { ...state, recommendCourseLoadState: action.recommendCourseLoadState };
    case 'RECEIVE_RECOMMEND_COURSES': {
      const { recommendCourses = state.recommendCourses, recommendCourseLoadState } = action;
      return { recommendCourses, recommendCourseLoadState };
    }
    case 'RECEIVE_SECTIONS_ONESHOT':
      return action.recommendCourses
        ? { recommendCourses: action.recommendCourses, recommendCourseLoadState: LoadState.LOAD_SUCCESS }
        : state;
    default:
      return state;
  }
}
