import { answerOf, recordOf } from '#/host/json';
import { isGuestMode } from '#/host/user';
import { ask } from '../api';
import { ActionTypes } from '../constants/ActionTypes';
import { toCommonError } from '../list/CommonError';
import { forUser, type NewsThunk } from './configureStore';
import { readMainPageTabs, type MainPageAction } from './mainPage';

const readAnswer = answerOf(recordOf({ items: readMainPageTabs }, 'items'), { items: [] });

/**
 * Asks which news homes the user's organisation has. A guest belongs to none. Where nobody tells, the page shows the
 * user's own.
 */
export function fetchScopeParam(bizContextId?: string): NewsThunk<Promise<void>> {
  return forUser(async (tell) => {
    tell({ type: ActionTypes.MAINPAGE_FETCHING });
    try {
      if (await isGuestMode().catch(() => false)) {
        tell(noNeedFetchMyPage());
        return;
      }
      const path = 'views/filter/custom-news-page-tab';
      const answer = await ask('mypage_url', { path, query: { biz_type: 'NEWS' }, bizContextId });
      tell({ type: ActionTypes.MAINPAGE_RECEIVE, data: readAnswer(answer).items });
    } catch (failure) {
      tell(noNeedFetchMyPage());
      throw await toCommonError(failure, '获取mypage配置失败');
    }
  });
}

/** The page has one home, and no service needs to be asked. */
export function noNeedFetchMyPage(): MainPageAction {
  return { type: ActionTypes.MAINPAGE_RECEIVE };
}
