/** What a page shows. The numbers are those of `LoadState`, so a load state says it as well. */
export const PageState = { SHOW_CONTENT: 0, SHOW_LOADING: 1, SHOW_EMPTY: 2, SHOW_LOAD_FAIL: 3 } as const;
