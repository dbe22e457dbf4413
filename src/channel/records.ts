import { asNumber, asText, asTextOrNumber, isRecord, listOf, recordOf, type Read } from '#/host/json';
import type { Id } from '#/common/utils/isSameId';
import type { Pages } from '#/common/utils/withPage';
import { readResource, type CardTempItem, type ResourceItem } from '#/learningcard/records';
import type { TagNode } from '#/tag/records';

/*
 * What the channel service tells of channels, their sections and the tags to filter by, and the copies of it that the
 * phone keeps. The service may leave out every field, unless the reader says otherwise.
 */

/** 1 and 0 stand for true and false. */
const asFlag = (value: unknown): boolean | undefined =>
  value === undefined || value === null ? undefined : value === true || asNumber(value) === 1;

/** How many stand side by side. What no window has room for says nothing. */
function asColumns(value: unknown): number | undefined {
  const columns = asNumber(value);
  return columns !== undefined && columns <= 20 ? columns : undefined;
}

/** One tab of the channel index. */
const readChannel = recordOf(
  {
    id: asTextOrNumber,
    title: asText,
    /** `SOURCE_TYPE_…` */
    source_type: asNumber,
    /** The page or web address of an outside channel. */
    mobile_url: asText,
    /** `REDIRECT_MODE_…`, for outside channels. */
    url_redirect_mode: asNumber,
    /** 1 where the channel is switched on. */
    status: asNumber,
    /** Offered on phones. */
    mobile_enabled: Boolean,
  },
  'id',
);

/** A banner or an icon, and where it leads. */
const readDataItem = recordOf({
  title: asText,
  mobile_picture_url: asText,
  /** `DATA_TYPE_…` */
  data_type: asNumber,
  channel_id: asTextOrNumber,
  tag_id: asTextOrNumber,
  tag_name: asText,
  /** The order in which the opened channel or library lists its resources. */
  order_type: asNumber,
  library_id: asTextOrNumber,
  catalog_id: asTextOrNumber,
  resource_id: asTextOrNumber,
  resource_type: asText,
  mobile_url: asText,
  /** The page of its resource, which the phone adds. Without it the resource is routed by its type. */
  catMobileUrl: asText,
});

/** A card of a show window, with the page that the phone adds to it, too. */
function readWindowItem(value: unknown): WindowItem | undefined {
  return isRecord(value) ? { ...readResource(value), catMobileUrl: asText(value.catMobileUrl) } : undefined;
}

/** The last rule with status 1 is the active one. */
const readRule = recordOf({ rule_id: asTextOrNumber, status: asNumber }, 'rule_id');

const readMessageSetting = recordOf(
  {
    /** `MESSAGE_TYPE_…` */
    message_type: asNumber,
    message_icon: asText,
    message_title_front: asText,
    /** The name by which taps are reported. */
    message_title_back: asText,
    /** The page that a tap opens. */
    message_cmp: asText,
  },
  'message_type',
);

export interface ResourceMallType {
  code: Id;
  name?: string;
  res_type?: string;
}

/** The record stays whole: the market's own pages get it back as it came. */
function readMallType(value: unknown): ResourceMallType | undefined {
  if (!isRecord(value)) return undefined;
  const code = asTextOrNumber(value.code);
  if (code === undefined) return undefined;
  return { ...value, code, name: asText(value.name), res_type: asText(value.res_type) };
}

/** What a section shows. */
const readSectionData = recordOf({
  title: asText,
  data_type: asNumber,
  rules: listOf(readRule),
  /** The kinds of messages of a message section. */
  items: listOf(readMessageSetting),
  /** Handed on to the resource query as it comes. */
  group_names: (value): unknown => value,
  content_types: listOf(asTextOrNumber),
  tag_id: asTextOrNumber,
  tag_name: asText,
  order_type: asNumber,
  catalogs_ids: listOf(asTextOrNumber),
  catalog_id: asTextOrNumber,
  library_id: asTextOrNumber,
  channel_id: asTextOrNumber,
  /** The resource market of a mall section. */
  market_bind_id: asTextOrNumber,
  resource_types: listOf(readMallType),
});

/** The phone layout of blocks of cards. */
const readMobileDisplay = recordOf({
  /** `WINDOW_DISPLAY_…` */
  display_type: asNumber,
  display_num: asNumber,
  row_num: asNumber,
  column_num: asColumns,
  show_num: asNumber,
  /** 2: three cards at a time, with a button for the next three. */
  card_type: asNumber,
});

/** How a section looks, and what its filter bar offers. */
const readSectionDisplay = recordOf({
  title: asText,
  is_title_show: asFlag,
  column_num: asColumns,
  row_num: asNumber,
  display_type: asNumber,
  show_type: asNumber,
  /** "center": the narrow banner. */
  banner_width: asText,
  is_tag_show: asFlag,
  tag_show_type: asNumber,
  is_catalog_show: asFlag,
  catalog_show_type: asNumber,
  is_sort_enabled: asFlag,
  order_type: asNumber,
  is_filter_enabled: asFlag,
  filter_type: asNumber,
  is_show_price_filter: asFlag,
  is_schedule_show: asFlag,
  is_map_show: asFlag,
  mobile: readMobileDisplay,
});

/** One block of a channel page. The order of the list is the order on the page. */
const readSection = recordOf(
  {
    /** A library opened by itself is a section without one. */
    id: asTextOrNumber,
    /** `SECTION_TYPE_…` */
    type: asNumber,
    /** Banners and icons. */
    section_data_list: listOf(readDataItem),
    /** The cards of a show window. */
    window_data_list: listOf(readWindowItem),
    setting: recordOf({ data: readSectionData, display: readSectionDisplay }),
  },
  'type',
);

const readMessage = recordOf(
  {
    /** `MESSAGE_TYPE_…` */
    message_type: asNumber,
    message_count: asNumber,
    /** HTML. */
    message_content: asText,
  },
  'message_type',
);

/** The best resources of one type on a resource market. */
const readMallTop = recordOf({
  total: asNumber,
  resource_type: readMallType,
  items: listOf(
    recordOf({
      resource: recordOf({ title: asText, cover: asText, identifier: asText }),
      commodity: recordOf({ amount: asNumber, display_amount: asText }),
      counts: recordOf({ praise_count: asNumber, download_count: asNumber }),
    }),
  ),
});

/** A tag with all below it, as a service tells it. What has no id is none. */
export const readTagNode: (value: unknown) => TagNode | undefined = recordOf(
  {
    id: asTextOrNumber,
    title: asText,
    children: (value: unknown) => readTagNodes(value),
    parent_id: asTextOrNumber,
    filter_mode: asNumber,
    custom_type: asText,
    code: asTextOrNumber,
    next_level_name: asText,
  },
  'id',
);

const readTagNodes = listOf(readTagNode);

/** The root of a tree only holds the groups, and may come without an id. */
export function readTagTree(value: unknown): TagNode | undefined {
  return readTagNode(isRecord(value) && 'children' in value ? { ...value, id: value.id ?? '' } : value);
}

export const readChannels = listOf(readChannel);
export const readSections = listOf(readSection);
export const readMessages = listOf(readMessage);
export const readMallTops = listOf(readMallTop);

export type Channel = Read<typeof readChannel>;
export type SectionDataItem = Read<typeof readDataItem>;
export type WindowItem = ResourceItem & Pick<SectionDataItem, 'catMobileUrl'>;
export type MessageSetting = Read<typeof readMessageSetting>;
export type SectionData = Read<typeof readSectionData>;
export type SectionMobileDisplay = Read<typeof readMobileDisplay>;
export type SectionDisplay = Read<typeof readSectionDisplay>;
export type ChannelMessage = Read<typeof readMessage>;
export type ResourceMallTop = Read<typeof readMallTop>;

export interface SectionSetting extends NonNullable<Read<typeof readSection>['setting']> {
  /** The most cards that a rule fills the section with. The data layer adds it. */
  total_display_num?: number;
}

/** A section, and what the data layer has loaded for it. */
export interface Section extends Read<typeof readSection> {
  setting?: SectionSetting;
  recommendData?: RecommendPage;
  previewData?: PreviewPage;
  resmallData?: readonly ResourceMallTop[];
}

/** One page of a list, and how many items there are in all. */
export interface Page<Item> {
  items: readonly Item[];
  total?: number;
  /** The last of several that have come as one. */
  pageNo?: number;
}

/** Makes a reader of pages. A page must have its items, be there none of them. */
export function pageOf<Item>(
  read: (value: unknown) => Item | undefined,
): (value: unknown) => Page<Item> | undefined {
  const items = (value: unknown) => (value === null ? [] : listOf(read)(value));
  return recordOf({ items, total: asNumber }, 'items');
}

/** All pages of a list that are loaded so far, as one. */
export interface LoadedPages<Item> extends Page<Item>, Pages<Item> {
  /** The page loaded last. */
  pageNo: number;
}

/** Resources as their cards draw them. */
export type ResourcePage = Page<CardTempItem>;

/**
 * A card out of the copy of such a page. The card engine has given it its form, maybe that of an earlier app. The page
 * opens with it, so this is to be quick.
 */
function readCard(value: unknown): CardTempItem | undefined {
  if (!isRecord(value)) return undefined;
  const texts: Record<string, string> = {};
  for (const name in value) {
    const field = value[name];
    if (typeof field === 'string') texts[name] = field;
  }
  const { temp, time_status: status, object } = value;
  return {
    ...texts,
    temp: temp === 'TempB' || temp === 'TempC' || temp === 'TempD' || temp === 'TempE' ? temp : undefined,
    time_status: status === 1 || status === 2 || status === 3 ? status : undefined,
    object: object === undefined ? undefined : readResource(object),
  };
}

export const readResourcePage = pageOf(readCard);

/** What a rule has chosen, be it recommended or announced. */
export const readRulePage = pageOf(readWindowItem);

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
