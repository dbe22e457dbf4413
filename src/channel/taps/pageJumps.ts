import type { Id } from '#/common/utils/isSameId';
import { addQueryParams } from '#/common/utils/requestPath';
import { openPage } from '../openPage';
import type { ChannelPageProps } from '../pages/ChannelPageProps';
import type { SectionDataItem } from '../records';
import { pageAddress, type OpeningPage } from './pageAddress';

/* Ways from a channel's page to other channels and libraries. */

/** Where a way leads. Banners, icons and the settings of sections name it in the same fields. */
export type Destination = Pick<
  SectionDataItem,
  'channel_id' | 'tag_id' | 'library_id' | 'catalog_id' | 'order_type' | 'tag_name' | 'title'
>;

export type JumpingPage = OpeningPage & Pick<ChannelPageProps, 'channelItem' | 'onSwitchChannel'>;

/** Shows the channel's tab, or opens it as a page where it has none. */
export function switchChannel(page: JumpingPage, to: Destination): void {
  if (!onlySwitchChannel(page, to)) goChannelPage(page, to);
}

/** Shows the channel's tab; false where it has none. */
export function onlySwitchChannel(
  page: JumpingPage,
  { channel_id, tag_id, order_type }: Destination,
): boolean {
  const { channelItem, onSwitchChannel } = page;
  return Boolean(channel_id && onSwitchChannel?.(channelItem.id, channel_id, tag_id, order_type));
}

export function goChannelPage(page: OpeningPage, to: Destination): void {
  const { channel_id, order_type: sort_type, tag_id, tag_name, title } = to;
  openPage(pageAddress(page, { channel_id, sort_type, tag_id, title: tag_name || title }));
}

export function goLibraryPage(page: OpeningPage, to: Destination): void {
  const { library_id, order_type: sort_type, catalog_id, tag_name, title } = to;
  openPage(pageAddress(page, { library_id, sort_type, catalog_id, title: tag_name || title }));
}

/** Opens the schedule of a library. */
export const doGoPageTime = libraryPage('timeline');

/** Opens the map of a library. */
export const doGoPageMap = libraryPage('map');

function libraryPage(name: string) {
  return (libraryId: Id | undefined): void => {
    if (libraryId)
      openPage(addQueryParams(`cmp://com.qz.tov.component.el-map/${name}`, 'library_id', libraryId));
  };
}
