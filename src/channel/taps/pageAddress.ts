import pickBy from 'lodash/pickBy';
import type { Id } from '#/common/utils/isSameId';
import { encodeText } from '#/common/utils/encode';
import { addQuery } from '#/common/utils/requestPath';
import { isIOS } from '#/host/platform';
import { COMPONENT_ID } from '../constants/COMPONENT_ID';
import type { ChannelPageProps } from '../pages/ChannelPageProps';
import { lookOf, type Look } from '../readPageParams';

/** What a page hands on to the pages that it opens. */
export type OpeningPage = Pick<ChannelPageProps, 'secretKey' | 'communityId' | keyof Look>;

type Params = Readonly<Record<string, Id | undefined>>;

/** The address at which a channel or library opens as a page of its own. What is empty does not appear in it. */
export function pageAddress({ secretKey, communityId, ...look }: OpeningPage, wanted: Params): string {
  const keys = secretKey && communityId ? { secret_key: secretKey, community_id: communityId } : {};
  const params: Params = { ...wanted, ...keys, ...paramsOf(look) };
  return addQuery(`react://${COMPONENT_ID}/resources`, pickBy(params));
}

function paramsOf(page: Look): Params {
  switch (lookOf(page)) {
    case 'x':
      return { isXUi: 'true' };
    case 'v':
      return { isNewUi: 'true', menuAction: searchAction() };
    case 'classic':
      return page.isTocUi ? { isTocUi: 'true' } : {};
  }
}

/** A menu of one entry. It is read twice: by the root of the channel, and by the tool bar. */
function searchAction(): string {
  const page = isIOS() ? 'el_search' : 'edu_search_simple';
  return encodeText(`|search_icon|cmp://com.qz.tov.component.elsearch.ele-search/${page}`);
}
