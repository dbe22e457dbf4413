/** How far a load has come. The numbers are the channel's own, and those of its page states. */
export const LoadState = {
  /** Nothing asked yet, or a fetch that shows no sign of loading. */
  UNDEFINED: -1,
  LOAD_SUCCESS: 0,
  LOADING: 1,
  COMMON_STATE_EMPTY: 2,
  LOAD_FAIL: 3,
} as const;

export type LoadStateValue = (typeof LoadState)[keyof typeof LoadState];
