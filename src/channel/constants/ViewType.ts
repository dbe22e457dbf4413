/** The kinds of rows of a channel page's list. */
export const ViewType = {
  BANNER: 'banner',
  WINDOW: 'window',
  GRID_RECOMMEND_COURSE: 'grid_recommend_course',
  GRID_NEW_RECOMMEND: 'grid_new_recommend',
  ICON_NAVI: 'ic_navi',
  FILTER: 'filter',
  RESOURCE: 'resource',
  /** Blank: fills the screen under a short list. */
  RESOURCEEMPTY_ITEM: 'resource_empty_item',
  /** Stands for a list without resources. */
  RESOURCEEMPTY: 'resource_empty',
  PREVIEW_CARD: 'preview_card',
  PREVIEW_LIST: 'preview_list',
  CHANNEL_MESSAGE: 'channel_message',
  CHANNEL_RESMALL: 'channel_resmall',
  /** The only row of a page that has nothing to show. */
  EMPTY: 'empty',
} as const;
