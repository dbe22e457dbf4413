/* The numbers and words by which the channel service classifies what it sends. */

// What a channel is made of.
export const SOURCE_TYPE_ELE = 1;
export const SOURCE_TYPE_THIRD_PARTY = 2;

// Where an outside channel opens: inside its tab, or as a page of its own.
export const REDIRECT_MODE_INNER = 1;
export const REDIRECT_MODE_NEW = 2;

// What a section shows. The new kinds are drawn like the old ones and report their taps apart.
export const SECTION_TYPE_BANNER = 1;
export const SECTION_TYPE_WINDOW = 2;
export const SECTION_TYPE_NAVI_ICON = 3;
export const SECTION_TYPE_CHANNEL_RESOURCE = 4;
export const SECTION_TYPE_ALL_RESOURCE = 5;
export const SECTION_TYPE_RECOMMEND_COURSE = 6;
export const SECTION_TYPE_MESSAGE = 7;
export const SECTION_TYPE_PREVIEW = 8;
export const SECTION_TYPE_CONTENT_LIBRARY = 9;
export const SECTION_TYPE_BANNER_NEW = 11;
export const SECTION_TYPE_WINDOW_NEW = 12;
export const SECTION_TYPE_NAVI_ICON_NEW = 13;
export const SECTION_TYPE_QZR = 15;

// Where a banner or icon leads: a channel or library, a resource, a link. For a window, RULE means that a
// recommendation rule chooses its cards.
export const DATA_TYPE_TAG = 1;
export const DATA_TYPE_RES = 2;
export const DATA_TYPE_RULE = 3;

// What an icon navigation draws of each entry. TEXT is the icon alone, ALL the name alone.
export const DISPLAY_TYPE_TEXT = 1;
export const DISPLAY_TYPE_IMAGE = 2;
export const DISPLAY_TYPE_ALL = 3;

// One row that scrolls sideways, or a grid; for previews: cards, or a list by days.
export const SHOW_TYPE_SCROLL = 1;
export const SHOW_TYPE_GRID = 2;

export const TIME_STATUS_WAITING = 1;
export const TIME_STATUS_OPENING = 2;
export const TIME_STATUS_FINISH = 3;

// A show window's cards in one row, or (every other number) in a grid.
export const WINDOW_DISPLAY_TYPE_HORIZONTAL = 1;
export const WINDOW_DISPLAY_VERTICAL = 2;

// Told by a channel page to the channel index when its list was dragged.
export const EVENT_SCROLL_UP = 'scrollUp';
export const EVENT_SCROLL_DOWN = 'scrollDown';

// Which list a channel page goes on loading at its end.
export const LoadingMoreTypeResourse = 1;
export const LoadingMoreTypeRecommend = 2;

export const MESSAGE_TYPE_HOMEWORK = 1;
export const MESSAGE_TYPE_STUDY_REPORT = 2;
export const MESSAGE_TYPE_RECENT_LEARNING = 3;
export const MESSAGE_TYPE_NOTICE = 4;
export const MESSAGE_TYPE_TASKS = 5;

// Where a tap on a resource came from, for the usage events.
export const FROM_GALLERY = 'from_gallery';
export const FROM_GALLERY_NEW = 'from_gallery_new';
export const FROM_BANNER = 'from_banner';
