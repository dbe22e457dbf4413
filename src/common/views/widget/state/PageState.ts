import isEmpty from 'lodash/isEmpty';
import { State } from '#/common/store/State';

/** What a page shows; a value means something to `StateContainer` only. */
export const PageState = {
  LOADING: 1,
  CONTENT: 2,
  EMPTY: 3,
  FAIL: 4,

  /** Numbers and booleans count as empty data. */
  fromLoadState(loadState: number | undefined, data: unknown): number {
    if (loadState === State.FAIL) return PageState.FAIL;
    if (loadState !== State.SUCCESS) return PageState.LOADING;
    return isEmpty(data) ? PageState.EMPTY : PageState.CONTENT;
  },
} as const;
