import { useEffect, useImperativeHandle, type Ref } from 'react';
import { useTimers } from '#/common/utils/useTimers';
import { isIOS } from '#/host/platform';
import { tagNamed } from '../store/tagLevels';
import { goChannelPage, onlySwitchChannel } from '../taps/pageJumps';
import type { ChannelPageHandle } from './ChannelPageProps';
import type { Page } from './Page';
import { beginWith } from './pageQuery';
import type { PageData } from './usePageData';

/** So long (ms) iOS takes to move to this tab. */
const ARRIVAL = 666;

/** Has a page in a tab show what the user asked for in another tab. */
export function useSwitchRequests(
  ref: Ref<ChannelPageHandle> | undefined,
  page: Page,
  { tags, section, fetchSections }: PageData,
  scrollToChannelTag: () => void,
) {
  const { channelItem, getSecondPageEvent, isXUi } = page;
  const later = useTimers();

  /** Takes the request as soon as the tags are known. True when it has opened a page of its own. */
  const checkSecondPage = (): boolean => {
    const { id, title } = channelItem;
    const wish = tags && id !== undefined ? getSecondPageEvent?.(id, true) : undefined;
    if (!tags || !wish) return false;
    const tag = wish.tagId === undefined ? undefined : tagNamed(tags, wish.tagId);
    // An X page can show every tag. The filters of the others would not tell of a whole group.
    if (isXUi || (tag && !tag.children?.length)) {
      later(scrollToChannelTag, 16);
      return false;
    }
    later(() => onlySwitchChannel(page, { channel_id: wish.fromChannelId }), isIOS() ? ARRIVAL : 0);
    goChannelPage(page, { channel_id: id, order_type: wish.sortType, tag_id: tag?.id, title });
    return true;
  };
  useEffect(() => {
    // This tab began with what was asked for. Another page shows that now, so the tab goes back to all its resources.
    if (checkSecondPage()) fetchSections({ tag_ids: undefined, sort_type: undefined });
  });

  useImperativeHandle(ref, () => ({
    refreshChannel(tagId, sort_type, scrollToTag) {
      if (checkSecondPage()) return;
      const wanted = tagId ? (isXUi ? beginWith([tagId]) : { tag_ids: [tagId], catalog: undefined }) : null;
      // The filters of an X page show no order: the one of an earlier link ends here.
      const order = sort_type || (isXUi ? section?.setting?.display?.order_type : undefined);
      fetchSections({ ...wanted, ...(order && { sort_type: order }) });
      if (scrollToTag) scrollToChannelTag();
    },
  }));
}
