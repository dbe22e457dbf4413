/** The kinds of rows of a channel page's list. */
export const ViewType = {
  BANNER: 'banner',
  WINDOW: 'window',
  GRID_RECOMMEND_COURSE: 'grid_recommend_course',
  GRID_NEW_RECOMMEND: 'grid_new_recommend',
  ICON_NAVI: 'ic_navi',
  FILTER: 'filter',
  RESOURCE: 'resource',
  /** Stands for a list without resources. */
  RESOURCEEMPTY: 'resource_empty',
  PREVIEW_CARD: 'preview_card',
  PREVIEW_LIST: 'preview_list',
  CHANNEL_MESSAGE: 'channel_message',
  CHANNEL_RESMALL: 'channel_resmall',
  /** Tells how it goes with a page that has nothing to show, or with its resources. */
  EMPTY: 'empty',
} as const;
