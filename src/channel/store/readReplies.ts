import { asNumber, asText, isRecord, listOf, recordOf } from '#/host/json';
import { readResource } from '#/learningcard/readResource';
import type { CardTempItem } from '#/learningcard/records';
import type { ChannelMessage, Id, ResourceMallTop, ResourcePage, Section, WindowItem } from '../records';
import { isId } from './readTagNode';

/* Shapes what the channel's services answer, and the copies of it that the phone keeps. */

const asId = (value: unknown): Id | undefined => (isId(value) ? value : undefined);

/** 1 and 0 stand for true and false. */
const asFlag = (value: unknown): boolean | undefined =>
  value === undefined || value === null ? undefined : value === true || asNumber(value) === 1;

const asGiven = (value: unknown): unknown => value;

const asDataItem = recordOf({
  title: asText,
  mobile_picture_url: asText,
  data_type: asNumber,
  channel_id: asId,
  tag_id: asId,
  tag_name: asText,
  order_type: asNumber,
  library_id: asId,
  catalog_id: asId,
  resource_id: asId,
  resource_type: asText,
  mobile_url: asText,
  catMobileUrl: asText,
});

function asWindowItem(value: unknown): WindowItem | undefined {
  return isRecord(value) ? { ...readResource(value), catMobileUrl: asText(value.catMobileUrl) } : undefined;
}

const asMallType = recordOf({ code: asText, name: asText, res_type: asText }, 'code');

const asSectionData = recordOf({
  title: asText,
  data_type: asNumber,
  rules: listOf(recordOf({ rule_id: asId, status: asNumber }, 'rule_id')),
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
  content_types: listOf(asId),
  tag_id: asId,
  tag_name: asText,
  order_type: asNumber,
  catalogs_ids: listOf(asId),
  catalog_id: asId,
  library_id: asId,
  channel_id: asId,
  market_bind_id: asId,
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

export const readSections: (value: unknown) => readonly Section[] | undefined = listOf(
  recordOf(
    {
      id: asId,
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

/** Cards come from the card engine, which gives them their form. */
const asCard = (value: unknown): CardTempItem | undefined => (isRecord(value) ? value : undefined);

const asResourcePage = recordOf({ items: listOf(asCard), total: asNumber });

export function readResourcePage(value: unknown): ResourcePage | undefined {
  const page = asResourcePage(value);
  return page && { items: [], ...page };
}

const asRulePage = recordOf({ items: listOf(asWindowItem), total: asNumber });

/** Reads what a rule has chosen, be it recommended or announced. */
export function readRulePage(value: unknown) {
  const page = asRulePage(value);
  return page && { items: [], ...page };
}
