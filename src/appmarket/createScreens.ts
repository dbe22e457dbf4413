import { createScreen, ScreenBuilder } from '#/common/route/createScreen';
import { getBizId } from './api';
import { AddComment } from './comments/AddComment';
import { Comments } from './comments/Comments';
import { AppDetail } from './detail/AppDetail';
import { OpenAppDetail } from './detail/OpenAppDetail';
import { Rank } from './ranking/Rank';
import { ScreenName } from './ScreenName';
import {
  createAppDetailStore,
  createCommentStore,
  createGetRankStore,
  createOpenPlatDetailStore,
} from './store/configureStore';

/** The screens of the app market, with their stores, for one bundle. */
export const createScreens = () => ({
  appDetail: ScreenBuilder(AppDetail, ScreenName.APP_DETAIL)
    .init(getBizId)
    .store(createAppDetailStore())
    .create(),
  rank: ScreenBuilder(Rank, ScreenName.RANK).init(getBizId).store(createGetRankStore()).create(),
  openPlatformDetail: ScreenBuilder(OpenAppDetail, ScreenName.OPEN_PLAT_DETAIL)
    .init(getBizId)
    .store(createOpenPlatDetailStore())
    .create(),
  comments: ScreenBuilder(Comments, ScreenName.COMMENT).store(createCommentStore()).create(),
  addComment: createScreen(AddComment, ScreenName.ADD_COMMENT),
});
