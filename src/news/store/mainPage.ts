import { asText, listOf, recordOf } from '#/host/json';
import type { ActionTypes } from '../constants/ActionTypes';

/** One of the news homes that an organisation has, each with a scope of its own. */
export const readMainPageTab = recordOf({
  title: asText,
  scope_id: asText,
  scope_type: asText,
  bizContextId: asText,
});
export const readMainPageTabs = listOf(readMainPageTab);

export type MainPageTab = NonNullable<ReturnType<typeof readMainPageTab>>;

export interface MainPageState {
  /** Until then nobody knows how many tabs there are. */
  isFetchingComplete: boolean;
  /** Fewer than two count as a page without tabs. */
  data: readonly MainPageTab[];
}

type Types = typeof ActionTypes;

export type MainPageAction =
  | { type: Types['MAINPAGE_FETCHING'] }
  /** Without tabs where the user has none, or where they could not be had. */
  | { type: Types['MAINPAGE_RECEIVE']; data?: readonly MainPageTab[] };

export function mainPage(
  state: MainPageState = { isFetchingComplete: false, data: [] },
  action: MainPageAction,
): MainPageState {
  switch (action.type) {
    case 'MAINPAGE_FETCHING':
      return { ...state, isFetchingComplete: false };
    case 'MAINPAGE_RECEIVE':
      return { isFetchingComplete: true, data: action.data ?? [] };
    default:
      return state;
  }
}
