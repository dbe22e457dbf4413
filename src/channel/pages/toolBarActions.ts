import { decodeText } from '#/common/utils/decode';
import { encodeValue } from '#/common/utils/encode';
import { addQueryParams } from '#/common/utils/requestPath';
import type { ToolbarAction } from '#/common/views/widget/Toolbar';
import { asText } from '#/host/json';
import { isRTL } from '#/host/platform';
import type { ResourceQuery } from '../constants/ResourceQueryVo';
import { lookOf } from '../readPageParams';
import homePicture from '../res/com_home.png';
import searchPicture from '../res/search.png';
import searchPictureRTL from '../res/search_rtl.png';
import { tagIdsToCatalog } from '../store/shapeQuery';
import { LangComponent } from '../texts';
import type { ChannelPageProps } from './ChannelPageProps';

/* What the tool bar of a page offers, and the pages behind it. */

export interface BarAction extends ToolbarAction {
  /** The address of a page. */
  extra?: string;
}

const SEARCH = 'cmp://com.qz.tov.component.elsearch.ele-search/el_search';
const LIBRARY_SEARCH =
  'cmp://com.qz.tov.component.elsearch.ele-search/search_library?library_id={library_id}&catalog={catalog}';
const COMMUNITY = 'cmp://com.qz.tov.component.ele-create-community/myCommunity';

/** The host's menu comes first, then what belongs to communities, then the search. */
export function toolBarActions(page: ChannelPageProps): readonly BarAction[] {
  const { menuAction, componentConfig, channelMode, showSearch, searchType } = page;
  if (menuAction) return readMenu(decodeText(menuAction));
  if (lookOf(page) === 'classic' && componentConfig?.is_show_search === 'true') {
    return [search(asText(componentConfig.search_cmp) || LIBRARY_SEARCH)];
  }
  if (channelMode === 'community') {
    const { communityTitle: title } = LangComponent;
    return [
      search(addQueryParams(SEARCH, 'searchType', 'community')),
      { title, icon: homePicture, show: 'always', extra: COMMUNITY },
    ];
  }
  return showSearch ? [search(searchType ? addQueryParams(SEARCH, 'searchType', searchType) : SEARCH)] : [];
}

const search = (extra: string): BarAction => ({
  title: LangComponent.search,
  icon: isRTL() ? searchPictureRTL : searchPicture,
  show: 'always',
  extra,
});

/** Entries as "title|icon|address;…". One alone stands on the bar, several in its list. */
function readMenu(text: string): readonly BarAction[] {
  const entries = text.split(';');
  return entries.map((entry) => {
    const [title, icon, extra = ''] = entry.split('|');
    const show = entries.length > 1 ? 'hidden' : 'always';
    return icon === 'search_icon'
      ? { ...search(extra), show, ...(title && { title }) }
      : { title, icon, show, extra };
  });
}

/** Fills in the library that a classic page lists and the tags that it was narrowed to, for a search in just that. */
export function fillAddress(address: string, libraryId: string, query: ResourceQuery): string {
  const { catalog } = tagIdsToCatalog(query);
  const isNarrowed = catalog?.items.some(({ ids }) => ids.length > 0);
  return address
    .replace('{library_id}', () => libraryId)
    .replace('{custom_tags}', '')
    .replace('{catalog}', () => (isNarrowed ? encodeValue(JSON.stringify(catalog)) : ''));
}
