import type { Id } from '#/common/utils/isSameId';
import type { CardTempItem, ResourceItem } from '#/learningcard/records';

/*
 * What the channel service tells of channels, their sections and the tags to filter by. Where a field is
 * optional, the service may leave it out.
 */

/** One tab of the channel index. */
export interface Channel {
  id: Id;
  title?: string;
  /** `SOURCE_TYPE_…` */
  source_type?: number;
  /** The page or web address of an outside channel. */
  mobile_url?: string;
  /** `REDIRECT_MODE_…`, for outside channels. */
  url_redirect_mode?: number;
  /** 1 where the channel is switched on. */
  status?: number;
  /** Offered on phones. */
  mobile_enabled?: boolean;
}

/** One block of a channel page. The order of the list is the order on the page. */
export interface Section {
  /** A library opened by itself is a section without one. */
  id?: Id;
  /** `SECTION_TYPE_…` */
  type: number;
  /** Banners and icons. */
  section_data_list?: readonly SectionDataItem[];
  /** The cards of a show window. */
  window_data_list?: readonly WindowItem[];
  setting?: SectionSetting;

  // What the data layer has loaded for the section.
  recommendData?: RecommendPage;
  previewData?: PreviewPage;
  resmallData?: readonly ResourceMallTop[];
}

/** The page that the card engine prepared for an item; where there is none, the item is routed by its type. */
export interface Prepared {
  catMobileUrl?: string;
}

export type WindowItem = ResourceItem & Prepared;

/** A banner or an icon, and where it leads. */
export interface SectionDataItem extends Prepared {
  title?: string;
  mobile_picture_url?: string;
  /** `DATA_TYPE_…` */
  data_type?: number;
  channel_id?: Id;
  tag_id?: Id;
  tag_name?: string;
  /** The order in which the opened channel or library lists its resources. */
  order_type?: number;
  library_id?: Id;
  catalog_id?: Id;
  resource_id?: Id;
  resource_type?: string;
  mobile_url?: string;
}

export interface SectionSetting {
  data?: SectionData;
  display?: SectionDisplay;
  /** The most cards that a rule fills the section with. The data layer adds it. */
  total_display_num?: number;
}

/** What a section shows. */
export interface SectionData {
  title?: string;
  data_type?: number;
  rules?: readonly SectionRule[];
  /** The kinds of messages of a message section. */
  items?: readonly MessageSetting[];
  /** Handed on to the resource query as it comes. */
  group_names?: unknown;
  content_types?: readonly Id[];
  tag_id?: Id;
  tag_name?: string;
  order_type?: number;
  catalogs_ids?: readonly Id[];
  catalog_id?: Id;
  library_id?: Id;
  channel_id?: Id;
  /** The resource market of a mall section. */
  market_bind_id?: Id;
  resource_types?: readonly ResourceMallType[];
}

/** The last rule with status 1 is the active one. */
export interface SectionRule {
  rule_id: Id;
  status?: number;
}

export interface MessageSetting {
  /** `MESSAGE_TYPE_…` */
  message_type: number;
  message_icon?: string;
  message_title_front?: string;
  /** The name by which taps are reported. */
  message_title_back?: string;
  /** The page that a tap opens. */
  message_cmp?: string;
}

/** With all that the market tells of the type. */
export interface ResourceMallType extends Readonly<Record<string, unknown>> {
  code: Id;
  name?: string;
  res_type?: string;
}

/** How a section looks, and what its filter bar offers. */
export interface SectionDisplay {
  title?: string;
  is_title_show?: boolean;
  column_num?: number;
  row_num?: number;
  display_type?: number;
  show_type?: number;
  /** "center": the narrow banner. */
  banner_width?: string;
  is_tag_show?: boolean;
  tag_show_type?: number;
  is_catalog_show?: boolean;
  catalog_show_type?: number;
  is_sort_enabled?: boolean;
  order_type?: number;
  is_filter_enabled?: boolean;
  filter_type?: number;
  is_show_price_filter?: boolean;
  is_schedule_show?: boolean;
  is_map_show?: boolean;
  mobile?: SectionMobileDisplay;
}

/** The phone layout of blocks of cards. */
export interface SectionMobileDisplay {
  /** `WINDOW_DISPLAY_…` */
  display_type?: number;
  display_num?: number;
  row_num?: number;
  column_num?: number;
  show_num?: number;
  /** 2: three cards at a time, with a button for the next three. */
  card_type?: number;
}

export interface ChannelMessage {
  /** `MESSAGE_TYPE_…` */
  message_type: number;
  message_count?: number;
  /** HTML. */
  message_content?: string;
}

/** The best resources of one type on a resource market. */
export interface ResourceMallTop {
  total?: number;
  resource_type?: ResourceMallType;
  items?: readonly {
    resource?: { title?: string; cover?: string; identifier?: string };
    commodity?: { amount?: number; display_amount?: string };
    counts?: { praise_count?: number; download_count?: number };
  }[];
}

/** One page of a list, and how many items there are in all. */
export interface Page<Item> {
  items: readonly Item[];
  total?: number;
}

/** All pages of a list that are loaded so far, as one. */
export interface LoadedPages<Item> extends Page<Item> {
  /** The page loaded last. */
  pageNo: number;
}

/** Resources as their cards draw them. */
export type ResourcePage = Page<CardTempItem>;

/** The cards that a rule has chosen for a section, as far as they are loaded, and what it takes to load more. */
export interface RecommendPage extends LoadedPages<WindowItem> {
  recommendRuleId: Id;
  pagesize: number;
  sectionId?: Id;
  title?: string;
  setting?: SectionSetting;
  /** Shows one page at a time, not all of them. */
  isNewRecommend: boolean;
}

/** What a rule announces. */
export type PreviewPage = Page<PreviewItem>;

/** Something that is coming, with marks for a list by days. */
export interface PreviewItem extends ResourceItem {
  /** The first item of a day. */
  isShowTime?: boolean;
  /** The last item of a day. */
  isLast?: boolean;
}
