import chunk from 'lodash/chunk';
import type { CardTempItem } from '#/learningcard/records';
import {
  DATA_TYPE_RULE,
  SECTION_TYPE_BANNER,
  SECTION_TYPE_BANNER_NEW,
  SECTION_TYPE_MESSAGE,
  SECTION_TYPE_NAVI_ICON,
  SECTION_TYPE_NAVI_ICON_NEW,
  SECTION_TYPE_PREVIEW,
  SECTION_TYPE_QZR,
  SECTION_TYPE_RECOMMEND_COURSE,
  SECTION_TYPE_WINDOW,
  SECTION_TYPE_WINDOW_NEW,
  SHOW_TYPE_SCROLL,
} from '../constants/Constants';
import { ViewType } from '../constants/ViewType';
import type { ChannelMessage, Section } from '../records';
import { LoadState, type LoadStateValue } from '../store/LoadState';
import { resourceKind } from '../store/resourceList';
import { awaitsRule, isNewCard } from '../store/sectionRule';

/* What a channel's page lists, row by row. */

type Types = typeof ViewType;

/** How a section names two columns; any other number is one. */
const TWO_COLUMNS = 6;
/** What titled columns count as one row. */
const CARDS_IN_ROW = 8;

/** The rows of sections that are one row each. */
export type BlockType = Exclude<Types[keyof Types], Types['FILTER' | 'RESOURCE' | 'RESOURCEEMPTY' | 'EMPTY']>;

export type Row = { key: string } & (
  | { type: BlockType; section: Section }
  | { type: Types['FILTER' | 'RESOURCEEMPTY'] }
  /** Resources side by side. */
  | { type: Types['RESOURCE']; cards: readonly CardTempItem[] }
  /** Stands for what is not there yet, or cannot be had. */
  | { type: Types['EMPTY']; state: LoadStateValue }
);

export interface ListedResources {
  state: LoadStateValue;
  cards: readonly CardTempItem[];
  /** How many stand side by side. */
  columns: number;
  /** The section has room for no more, though there may be some. */
  isFull: boolean;
}

/** Which resources a section shows, and how. On X pages they may stand in columns, and titled ones may be few. */
export function listedResources(
  section: Section,
  state: LoadStateValue,
  cards: readonly CardTempItem[],
  hasColumns: boolean,
): ListedResources {
  const { column_num, row_num = 0, is_title_show } = section.setting?.display ?? {};
  const columns = hasColumns && column_num === TWO_COLUMNS ? 2 : 1;
  const room = columns === 2 && is_title_show && row_num > 0 ? CARDS_IN_ROW * row_num : Infinity;
  const isFull = cards.length > room;
  return {
    state,
    cards: isFull ? cards.slice(0, room) : cards,
    columns,
    isFull,
  };
}

export interface Contents {
  messages?: readonly ChannelMessage[];
  /** None where the page loads none. */
  list?: ListedResources;
  /** Shows resources alone. */
  resourceMode?: boolean;
}

/** The rows of all sections that have something to show. A list of resources begins with its filters. */
export function rowsOf(sections: readonly Section[], { messages, list, resourceMode }: Contents) {
  // Of sections with one id the last counts.
  const byId = new Map(sections.map((section) => [section.id ?? section, section]));
  return [...byId.values()].flatMap((section): readonly Row[] => {
    const key = String(section.id ?? section.type);
    if (resourceKind(section)) {
      return list ? [{ key, type: ViewType.FILTER }, ...listRows(key, list)] : [];
    }
    const type = resourceMode ? undefined : blockType(section, messages);
    return type ? [{ key, type, section }] : [];
  });
}

/**
 * The sections down to the first whose content is still on its way: it would push away what stands below it. The
 * copies of the last visit have neither messages nor what rules choose.
 */
export function sectionsInPlace(
  sections: readonly Section[],
  awaited: { messages: boolean; rules: boolean },
): readonly Section[] {
  const at = sections.findIndex((section) =>
    section.type === SECTION_TYPE_MESSAGE ? awaited.messages : awaited.rules && awaitsRule(section),
  );
  return at < 0 ? sections : sections.slice(0, at);
}

function listRows(key: string, { state, cards, columns }: ListedResources): readonly Row[] {
  if (state !== LoadState.LOAD_SUCCESS) return [{ key: `${key}-state`, type: ViewType.EMPTY, state }];
  if (cards.length === 0) return [{ key: `${key}-empty`, type: ViewType.RESOURCEEMPTY }];
  return chunk(cards, columns).map((cards, index) => ({
    key: `${key}-${index}`,
    type: ViewType.RESOURCE,
    cards,
  }));
}

/** How a section is drawn; nothing for one without content. */
function blockType(section: Section, messages: Contents['messages']): BlockType | undefined {
  const { type, setting, section_data_list, window_data_list, recommendData, previewData } = section;
  const unlessEmpty = (type: BlockType, items?: readonly unknown[]) => (items?.length ? type : undefined);
  switch (type) {
    case SECTION_TYPE_BANNER:
    case SECTION_TYPE_BANNER_NEW:
      return unlessEmpty(ViewType.BANNER, section_data_list);
    case SECTION_TYPE_NAVI_ICON:
    case SECTION_TYPE_NAVI_ICON_NEW:
      return unlessEmpty(ViewType.ICON_NAVI, section_data_list);
    case SECTION_TYPE_MESSAGE:
      return unlessEmpty(ViewType.CHANNEL_MESSAGE, messages);
    case SECTION_TYPE_WINDOW:
    case SECTION_TYPE_WINDOW_NEW:
    case SECTION_TYPE_RECOMMEND_COURSE:
      if (setting?.data?.data_type !== DATA_TYPE_RULE) return unlessEmpty(ViewType.WINDOW, window_data_list);
      return unlessEmpty(
        isNewCard(section) ? ViewType.GRID_NEW_RECOMMEND : ViewType.GRID_RECOMMEND_COURSE,
        recommendData?.items,
      );
    case SECTION_TYPE_PREVIEW:
      return unlessEmpty(
        setting?.display?.show_type === SHOW_TYPE_SCROLL ? ViewType.PREVIEW_CARD : ViewType.PREVIEW_LIST,
        previewData?.items,
      );
    case SECTION_TYPE_QZR:
      return unlessEmpty(ViewType.CHANNEL_RESMALL, section.resmallData);
    default:
      return undefined;
  }
}
