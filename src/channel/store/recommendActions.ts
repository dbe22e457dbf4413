import type { Dispatch } from 'redux';
import { DebugLog } from '#/common/utils/DebugLog';
import type { RecommendPage, Section } from '../records';
import { ActionTypes } from './ActionTypes';
import type { ChannelPageState } from './channelPage';
import { LoadState } from './LoadState';
import type { PageAction } from './PageAction';
import { requestRecommended, type RulePage } from './ruleRequests';

type RecommendAction = (dispatch: Dispatch<PageAction>, getState: () => ChannelPageState) => Promise<void>;

/** Loads a further page of the recommendations that the store holds, or their first page anew. */
export function recommendCourses(page: RulePage): RecommendAction {
  return load(page, ({ recommendcourse: { recommendCourses: held } }) => {
    if (held?.recommendRuleId !== page.ruleId) return undefined;
    return { ...held, items: held.items.slice(0, page.pageNo * page.pageSize) };
  });
}

/** Loads the batch that takes the place of the one that the section shows. */
export function recommendNewCourses(page: RulePage, { recommendData }: Section): RecommendAction {
  return load(page, () => recommendData && { ...recommendData, items: [] });
}

/** `before` gives what the page comes behind; nothing when it is no longer wanted. */
function load(
  page: RulePage,
  before: (state: ChannelPageState) => RecommendPage | undefined,
): RecommendAction {
  return async (dispatch, getState) => {
    const recommendCourseLoadState = LoadState.LOADING;
    dispatch({ type: ActionTypes.FETCH_RECOMMEND_COURSES, recommendCourseLoadState });
    try {
      const loaded = await requestRecommended(page);
      const held = before(getState());
      if (!loaded || !held) return;
      dispatch({
        type: ActionTypes.RECEIVE_RECOMMEND_COURSES,
        recommendCourseLoadState: LoadState.LOAD_SUCCESS,
        recommendCourses: { ...held, ...loaded, items: held.items.concat(loaded.items), pageNo: page.pageNo },
      });
    } catch (error) {
      DebugLog.log('error-->recommend', String(error));
    }
  };
}
