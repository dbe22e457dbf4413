import { isSameId, type Id } from '#/common/utils/isSameId';
import { withPage } from '#/common/utils/withPage';
import type { SubscriptionPage, TagSubscribeGroup } from '../api';
import { LoadState, type LoadStateValue } from './LoadState';

/** The combination that the user wants to cancel: its id, its channel, and its tags in one text. */
export interface ChosenSubscription {
  tagSubscribeId?: Id;
  channelTitle: string;
  tagSubscribeTitle: string;
}

export interface SubscriptionState extends ChosenSubscription {
  loadState: LoadStateValue;
  /** What the pages loaded so far hold. It stays while more loads, and when that fails. */
  data: readonly TagSubscribeGroup[];
  /** How many groups the service has told of so far, and how many there are in all. */
  taken: number;
  count: number;
  /** The page to ask for next. */
  pageNo: number;
  /** The newest request for a page. Answers to older ones come too late. */
  request: number;
  /** By how many seconds the server's clock is ahead of the phone's. */
  deltaTimeStamp: number;
}

export type SubscriptionAction =
  | { type: 'FETCH_SUBSCRIPTION'; request: number }
  | {
      type: 'RECEIVE_SUBSCRIPTION';
      request: number;
      loadState: LoadStateValue;
      isFirstPage: boolean;
      /** Absent where the load has failed, and where the answer was empty. */
      page?: SubscriptionPage;
    }
  | { type: 'RECEIVE_CURRENT_TIME'; deltaTimeStamp: number }
  | { type: 'RECEIVE_DELETE_SUBSCRIPTION'; tagSubscribeId: Id }
  | ({ type: 'POP_DELETE_SUBSCRIPTION' } & ChosenSubscription);

const NOTHING_ASKED: SubscriptionState = {
  loadState: LoadState.UNDEFINED,
  data: [],
  taken: 0,
  count: 0,
  pageNo: 0,
  request: 0,
  deltaTimeStamp: 0,
  channelTitle: '',
  tagSubscribeTitle: '',
};

export function subscription(state = NOTHING_ASKED, action: SubscriptionAction): SubscriptionState {
  switch (action.type) {
    case 'FETCH_SUBSCRIPTION':
      return { ...state, loadState: LoadState.LOADING, request: action.request };
    case 'RECEIVE_SUBSCRIPTION': {
      const { request, loadState, page, isFirstPage } = action;
      if (request < state.request) return state;
      if (!page) return { ...state, loadState };
      const { items, taken, isLast } = withPage(
        isFirstPage ? undefined : { items: state.data, taken: state.taken },
        { items: page.items, keyOf: ({ subscribe_id }) => subscribe_id, total: page.count },
      );
      const count = isLast ? items.length : page.count;
      return { ...state, loadState, count, data: items, taken, pageNo: isFirstPage ? 1 : state.pageNo + 1 };
    }
    case 'RECEIVE_DELETE_SUBSCRIPTION': {
      const data = state.data.filter(({ subscribe_id }) => !isSameId(subscribe_id, action.tagSubscribeId));
      // All pages of the service have moved up, so the next one to ask for is the first.
      return { ...state, data, count: state.count - (state.data.length - data.length), pageNo: 0 };
    }
    case 'RECEIVE_CURRENT_TIME':
    case 'POP_DELETE_SUBSCRIPTION': {
      const { type: _, ...values } = action;
      return { ...state, ...values };
    }
    default:
      return state;
  }
}
