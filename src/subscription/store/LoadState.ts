/** How far a load has come. The numbers are those of the subscriptions alone. */
export const LoadState = { UNDEFINED: -1, LOAD_SUCCESS: 0, LOADING: 1, LOAD_FAIL: 3 } as const;

export type LoadStateValue = (typeof LoadState)[keyof typeof LoadState];
