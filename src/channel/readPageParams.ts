import mapValues from 'lodash/mapValues';
import { decodeText } from '#/common/utils/decode';
import { asNumber, asTextOrNumber, listOf } from '#/host/json';
import { pageParams, pageUri } from '#/host/pageUri';
import type { Id } from '#/common/utils/isSameId';
import { SOURCE_TYPE_ELE } from './constants/Constants';
import type { Channel } from './records';
import { LangComponent } from './texts';

/** Pages that show one channel; all others show the channels as tabs. */
const SINGLE_PAGES = ['resources', 'single', 'channel'];

/** What the page request asks of the channel. Its values are escaped text. */
export function readPageParams() {
  // The role tag only goes on to the service, in another address.
  const { role_tag: roleTag = '', ...params } = pageParams();
  const page = mapValues(params, (value = '') => decodeText(value));
  const { _jol_page_name: name = '' } = pageUri();
  const { title = '', comefrom: channelMode = '', library_id: libraryId, catalog_id: catalogId } = page;
  const isSingle = channelMode === 'singlechannel';
  const isCommunity = channelMode === 'community';

  const look = { isXUi: isOn(page.isXUi), isNewUi: isOn(page.isNewUi), isTocUi: isOn(page.isTocUi) };

  return {
    showsIndex: !isSingle && !SINGLE_PAGES.includes(name),
    title,
    menu: page.menu ?? '',
    showToolbarBack: isOn(page.showBarBack, 'true'),
    look: withUiType(look, page.uiType),
    channelsParam: readChannels(page.channelIds, page.titles),
    /** What holds for every page of the channel. */
    surroundings: {
      communityId: page.biz_type || page.community_id || '',
      secretKey: page.secret_key ?? '',
      topDistance: page.topDistance ?? '',
      roleTag,
      pageId: page.page_id ?? '',
    },
    libraryId,
    catalogId,
    channelItem: { id: page.channel_id, title: title || (isCommunity ? LangComponent.communityTitle : '') },
    /** What holds for a channel or library that is opened alone. */
    singlePage: {
      title,
      showToolbar: !isSingle && isOn(page.toolbar, 'true'),
      showToolbarBack: isOn(page.showBarBack, 'true'),
      showSearch: isOn(page.search),
      searchType: page.searchType,
      menuAction: page.menuAction ?? '',
      channelMode,
      resourceMode: Boolean(libraryId) || (name === 'resources' && !isSingle && !isCommunity),
      tagId: catalogId || page.tag_id,
      tagIds: readIds(page.tags_id),
      sortType: asNumber(page.sort_type),
      timeStatus: asNumber(page.time_status),
    },
  };
}

/** The looks that a page asks for. Which of them it has, `lookOf` decides. */
export interface Look {
  isXUi: boolean;
  isNewUi: boolean;
  /** A variant of the classic look. */
  isTocUi: boolean;
}

/** X wins over V, and V over the classic look. */
export function lookOf({ isXUi, isNewUi }: Look): 'x' | 'v' | 'classic' {
  if (isXUi) return 'x';
  return isNewUi ? 'v' : 'classic';
}

/** A name for a look can switch it on, never another one off. */
export function withUiType({ isXUi, isNewUi, isTocUi }: Look, uiType: unknown): Look {
  return {
    isXUi: isXUi || uiType === 'xUi',
    isNewUi: isNewUi || uiType === 'vodUi',
    isTocUi: isTocUi || uiType === 'tocUi',
  };
}

const isOn = (value: string | undefined, absent = 'false') => (value ?? absent) === 'true';

/** The channels that the page names itself. */
function readChannels(ids: string | undefined, titles = ''): readonly Channel[] | undefined {
  if (!ids) return undefined;
  const names = titles.split(',');
  return ids
    .split(',')
    .map((id, index) => ({ id, title: names[index], status: 1, source_type: SOURCE_TYPE_ELE }));
}

function readIds(text = ''): readonly Id[] | undefined {
  try {
    return listOf(asTextOrNumber)(JSON.parse(text));
  } catch {
    return undefined;
  }
}
