/** What stands under the day numbers; with any other value festivals do, without lunar ones. */
export const Type = {
  /** Nothing. */
  DEFAULT: 'default',
  /** Festivals, else solar terms, else lunar days. */
  CHINESE: 'chinese',
} as const;
