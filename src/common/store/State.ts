/** How far a fetch has come. A store slice keeps one of these beside its data. */
export const State = { UNDEFINED: -1, LOADING: 1, SUCCESS: 2, FAIL: 3 } as const;
