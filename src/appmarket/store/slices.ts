import type { UnknownAction } from 'redux';
import { create } from '#/common/store/actions';
import { Phase } from '#/common/store/promiseMiddleware';
import { simple, type Loaded } from '#/common/store/reducers';
import { withPage, type Pages } from '#/common/utils/withPage';
import {
  fetchApp,
  fetchComments,
  fetchDownloadInfo,
  fetchOpenApp,
  fetchUserActionInfo,
  type AppPictures,
  type MarketApp,
} from '../api';
import type {
  AppraiseContent,
  AppraisePage,
  DownloadInfo,
  OpenPlatformApp,
  UserActionInfo,
} from '../records';

/* What screens keep of the services' answers about an app, each with the action that asks for it. */

/** Goes with each question, and with its answer. */
export interface Question {
  appId: string;
}

export type AppAction = UnknownAction & { meta?: Question };

const GET_APP_DETAIL = 'GET_APP_DETAIL';

export type DetailState = Loaded & Partial<MarketApp>;

export const detail = (state: DetailState = {}, action: AppAction) => simple(state, action, GET_APP_DETAIL);

export const getAppDetail = (appId: string, marketId: Promise<string>) =>
  create(GET_APP_DETAIL, fetchApp(appId, marketId), { appId });

const DOWNLOAD = 'DOWNLOAD';

export type DownloadState = Loaded & DownloadInfo;

export const download = (state: DownloadState = {}, action: AppAction) => simple(state, action, DOWNLOAD);

export const downlaod = (appId: string, marketId?: Promise<string>) =>
  create(DOWNLOAD, fetchDownloadInfo(appId, marketId), { appId });

const USER_ACTION_INFO = 'USER_ACTION_INFO';

export type UserActionState = Loaded & UserActionInfo;

export const userActionInfo = (state: UserActionState = {}, action: AppAction) =>
  simple(state, action, USER_ACTION_INFO);

export const getUserActionInfo = (tenantId: string, appId: string) =>
  create(USER_ACTION_INFO, fetchUserActionInfo(tenantId, appId), { appId });

const GET_OPEN_PLAT_DETAIL = 'GET_OPEN_PLAT_DETAIL';

export type OpenPlatformState = Loaded & OpenPlatformApp & Partial<AppPictures>;

export const openPlatformDetail = (state: OpenPlatformState = {}, action: AppAction) =>
  simple(state, action, GET_OPEN_PLAT_DETAIL);

export const getOpenAppDetail = (appId: string) =>
  create(GET_OPEN_PLAT_DETAIL, fetchOpenApp(appId), { appId });

const GET_COMMENTS = 'GET_COMMENTS';

interface CommentQuestion extends Question {
  page: number;
}

export interface CommentState extends Loaded, Partial<Pages<AppraiseContent>> {
  /** The last question. Only its answer is still wanted. */
  question?: CommentQuestion;
}

export function comment(
  state: CommentState = {},
  action: UnknownAction & { meta?: CommentQuestion },
): CommentState {
  const { meta: question } = action;
  if (action.type === GET_COMMENTS + Phase.PENDING)
    return { ...simple(state, action, GET_COMMENTS), question };
  if (question !== state.question) return state;
  return simple(state, action, GET_COMMENTS, ({ items = [], total_count: total = 0 }: AppraisePage) =>
    // Comments have no ids, so their whole content tells them apart.
    withPage(question?.page === 1 ? undefined : state, { items, keyOf: JSON.stringify, total }),
  );
}

/** The first page takes the place of what is held, any other goes on from there. */
export const getComments = (bizId: string | undefined, appId: string, page = 1, pageSize = 10) =>
  create(GET_COMMENTS, fetchComments(bizId, appId, page, pageSize), { appId, page });
