import type { EventEmitter } from '#/common/utils/EventEmitter';
import type { Id } from '#/common/utils/isSameId';
import type { Look } from '../readPageParams';
import type { Channel } from '../records';
import type { ComponentConfig } from '../store/config';

/** What holds for all pages of the channel, from the moment it opened. */
export interface Surroundings extends Look {
  /** Base addresses of the channel service and of the content libraries. */
  host?: string | null;
  chost?: string | null;
  appKey: string;
  /** The business type, which goes with every request. */
  communityId: string;
  secretKey: string;
  language?: string | null;
  /** The host's font level. */
  fontSize?: number;
  componentConfig?: ComponentConfig | null;
  topDistance: string;
  roleTag: string;
  pageId: string;
  /** Tells the height of the component's root view, once it is known. */
  uiManagerFuc: (callback: (height: number) => void) => void;
}

/** The screen shows ink: it is slow, and has no colours. */
export const isInk = ({ componentConfig }: Pick<Surroundings, 'componentConfig'>) =>
  componentConfig?.is_ink === 'true';

/** How a channel opened by itself is to appear. */
export interface SinglePage {
  title: string;
  showToolbar: boolean;
  showToolbarBack: boolean;
  showSearch: boolean;
  searchType?: string;
  menuAction: string;
  /** "community" changes the tool bar. */
  channelMode: string;
  resourceMode: boolean;
  /** What to filter by from the start. */
  tagId?: string;
  tagIds?: readonly Id[];
  sortType?: number;
  timeStatus?: number;
}

/** A wish that a channel's page finds when it comes into view. */
export interface SwitchRequest {
  fromChannelId?: Id;
  tagId?: Id;
  sortType?: number;
  scrollToTag: true;
}

/** What the channel index offers to the pages in its tabs. */
export interface TabPage {
  tabLabel?: string;
  eventEmitter: EventEmitter;
  onRefreshChannel: () => void;
  /** Shows another channel's tab; false where it has none. */
  onSwitchChannel: (fromChannelId: Id | undefined, channelId: Id, tagId?: Id, sortType?: number) => boolean;
  getSecondPageEvent: (channelId: Id, remove?: boolean) => SwitchRequest | undefined;
}

export interface ChannelPageProps extends Surroundings, Partial<SinglePage>, Partial<TabPage> {
  /** A library has no id here. */
  channelItem: Partial<Channel>;
  /** The page was opened by itself. */
  singlePage?: boolean;
  /** A content library to show in place of a channel. */
  libraryId?: string;
  catalogId?: string;
}

/** What the channel index asks of a page that it has built. */
export interface ChannelPageHandle {
  refreshChannel: (tagId?: Id, sortType?: number, scrollToTag?: boolean) => void;
}
