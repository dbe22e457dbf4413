import type { Dispatch } from 'redux';
import { DebugLog } from '#/common/utils/DebugLog';
import { Toast } from '#/common/views/widget/Toast';
import { requestRecommended, type RulePage } from '../api';
import type { Page, RecommendPage, Section, WindowItem } from '../records';
import { LangComponent } from '../texts';
import { ActionTypes } from './ActionTypes';
import type { ChannelPageState } from './channelPage';
import { LoadState, type LoadStateValue } from './LoadState';
import type { PageAction } from './PageAction';
import { takePage } from './takePage';

type RecommendAction = (dispatch: Dispatch<PageAction>, getState: () => ChannelPageState) => Promise<void>;

/** Loads the page after those that a section shows of a rule's recommendations, or their first page anew. */
export function recommendCourses(page: RulePage): RecommendAction {
  return load(page, (loaded, state, asked) => {
    const held = lastRecommended(state);
    if (held?.recommendRuleId !== page.ruleId) return undefined;
    if (page.pageNo === 0) return { ...held, ...takePage(undefined, loaded) };
    // A further page only continues the list that it was asked for.
    const follows = held === lastRecommended(asked) && page.pageNo === held.pageNo + 1;
    return follows ? { ...held, ...takePage(held, loaded) } : undefined;
  });
}

/** The last block of recommendations that can grow. Others show one batch at a time. */
export function lastRecommended({ sections }: ChannelPageState): RecommendPage | undefined {
  return sections.sections?.findLast(({ recommendData }) => recommendData?.isNewRecommend === false)
    ?.recommendData;
}

/** Loads the batch that takes the place of the one that the section shows. */
export function recommendNewCourses(page: RulePage, { recommendData: shown }: Section): RecommendAction {
  const take: Take = (loaded, { sections: { sections } }) => {
    const isShown = sections?.some(({ recommendData }) => recommendData === shown);
    if (!shown || !isShown || loaded.items.length === 0) return undefined;
    return { ...shown, ...loaded, pageNo: page.pageNo };
  };
  return load(page, take, () => Toast.show(LangComponent.networkError, Toast.SHORT));
}

/**
 * Gives what the store holds with the page, or nothing when the page is not wanted any more. It gets the store as it
 * is, and as it was when the page was asked for.
 */
type Take = (
  loaded: Page<WindowItem>,
  state: ChannelPageState,
  asked: ChannelPageState,
) => RecommendPage | undefined;

function load(page: RulePage, take: Take, onFail?: () => void): RecommendAction {
  return async (dispatch, getState) => {
    const asked = getState();
    const receive = (recommendCourseLoadState: LoadStateValue, recommendCourses?: RecommendPage) =>
      dispatch({ type: ActionTypes.RECEIVE_RECOMMEND_COURSES, recommendCourseLoadState, recommendCourses });
    dispatch({
      type: ActionTypes.FETCH_RECOMMEND_COURSES,
      recommendCourseLoadState: LoadState.LOADING,
    });
    try {
      const loaded = await requestRecommended(page);
      const state = getState();
      const isWanted = state.requests.user === asked.requests.user;
      receive(LoadState.LOAD_SUCCESS, isWanted ? take(loaded, state, asked) : undefined);
    } catch (error) {
      DebugLog.log('error-->recommend', String(error));
      receive(LoadState.LOAD_FAIL);
      onFail?.();
    }
  };
}
