import { asNumber, asText, asTextOrNumber, isRecord, listOf, recordOf } from '#/host/json';
import { readResource } from '#/learningcard/readResource';
import type { CardTempItem } from '#/learningcard/records';
import type {
  Channel,
  ChannelMessage,
  Page,
  ResourceMallTop,
  ResourceMallType,
  Section,
  WindowItem,
} from '../records';

/* Shapes what the channel's services answer, and the copies of it that the phone keeps. */

/** 1 and 0 stand for true and false. */
const asFlag = (value: unknown): boolean | undefined =>
  value === undefined || value === null ? undefined : value === true || asNumber(value) === 1;

const asGiven = (value: unknown): unknown => value;

const asDataItem = recordOf({
  title: asText,
  mobile_picture_url: asText,
  data_type: asNumber,
  channel_id: asTextOrNumber,
  tag_id: asTextOrNumber,
  tag_name: asText,
  order_type: asNumber,
  library_id: asTextOrNumber,
  catalog_id: asTextOrNumber,
  resource_id: asTextOrNumber,
  resource_type: asText,
  mobile_url: asText,
  catMobileUrl: asText,
});

function asWindowItem(value: unknown): WindowItem | undefined {
  return isRecord(value) ? { ...readResource(value), catMobileUrl: asText(value.catMobileUrl) } : undefined;
}

/** The record stays whole: the market's own pages get it back as it came. */
function asMallType(value: unknown): ResourceMallType | undefined {
  if (!isRecord(value)) return undefined;
  const code = asTextOrNumber(value.code);
  if (code === undefined) return undefined;
  return { ...value, code, name: asText(value.name), res_type: asText(value.res_type) };
}

const asSectionData = recordOf({
  title: asText,
  data_type: asNumber,
  rules: listOf(recordOf({ rule_id: asTextOrNumber, status: asNumber }, 'rule_id')),
  items: listOf(
    recordOf(
      {
        message_type: asNumber,
        message_icon: asText,
        message_title_front: asText,
        message_title_back: asText,
        message_cmp: asText,
      },
      'message_type',
    ),
  ),
  group_names: asGiven,
  content_types: listOf(asTextOrNumber),
  tag_id: asTextOrNumber,
  tag_name: asText,
  order_type: asNumber,
  catalogs_ids: listOf(asTextOrNumber),
  catalog_id: asTextOrNumber,
  library_id: asTextOrNumber,
  channel_id: asTextOrNumber,
  market_bind_id: asTextOrNumber,
  resource_types: listOf(asMallType),
});

const asSectionDisplay = recordOf({
  title: asText,
  is_title_show: asFlag,
  column_num: asNumber,
  row_num: asNumber,
  display_type: asNumber,
  show_type: asNumber,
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
  mobile: recordOf({
    display_type: asNumber,
    display_num: asNumber,
    row_num: asNumber,
    column_num: asNumber,
    show_num: asNumber,
    card_type: asNumber,
  }),
});

export const readChannels: (value: unknown) => readonly Channel[] | undefined = listOf(
  recordOf(
    {
      id: asTextOrNumber,
      title: asText,
      source_type: asNumber,
      mobile_url: asText,
      url_redirect_mode: asNumber,
      status: asNumber,
      mobile_enabled: Boolean,
    },
    'id',
  ),
);

export const readSections: (value: unknown) => readonly Section[] | undefined = listOf(
  recordOf(
    {
      id: asTextOrNumber,
      type: asNumber,
      section_data_list: listOf(asDataItem),
      window_data_list: listOf(asWindowItem),
      setting: recordOf({ data: asSectionData, display: asSectionDisplay }),
    },
    'type',
  ),
);

export const readMessages: (value: unknown) => readonly ChannelMessage[] | undefined = listOf(
  recordOf({ message_type: asNumber, message_count: asNumber, message_content: asText }, 'message_type'),
);

export const readMallTops: (value: unknown) => readonly ResourceMallTop[] | undefined = listOf(
  recordOf({
    total: asNumber,
    resource_type: asMallType,
    items: listOf(
      recordOf({
        resource: recordOf({ title: asText, cover: asText, identifier: asText }),
        commodity: recordOf({ amount: asNumber, display_amount: asText }),
        counts: recordOf({ praise_count: asNumber, download_count: asNumber }),
      }),
    ),
  }),
);

/** Pages of a list. A page must have its items, be there none of them. */
function pageOf<Item>(
  read: (value: unknown) => Item | undefined,
): (value: unknown) => Page<Item> | undefined {
  const items = (value: unknown) => (value === null ? [] : listOf(read)(value));
  return recordOf({ items, total: asNumber }, 'items');
}

/** Resources as their service tells them: the card engine is the one to read them. */
export const readRawPage = pageOf(asGiven);

/** Resources as cards, which the card engine has given their form. */
export const readResourcePage = pageOf((card): CardTempItem | undefined =>
  isRecord(card) ? card : undefined,
);

/** What a rule has chosen, be it recommended or announced. */
export const readRulePage = pageOf(asWindowItem);
