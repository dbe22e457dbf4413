import type { Id } from '#/common/utils/isSameId';
import type { ChannelPageHandle, SwitchRequest, TabPage } from './pages/ChannelPageProps';
import type { Channel } from './records';

/**
 * Lets the page in one tab ask for another channel's tab, with a wish for what to show there. A page that stands
 * gets the wish at once, any other finds it when it is built. The pages keep these operations for good, so the
 * channels are looked up with each call.
 */
export function createTabSwitch(channelsNow: () => readonly Channel[], showTab: (index: number) => void) {
  const wishes = new Map<string, SwitchRequest>();
  const pages = new Map<string, ChannelPageHandle>();

  const onSwitchChannel: TabPage['onSwitchChannel'] = (fromChannelId, channelId, tagId, sortType) => {
    const key = String(channelId);
    const index = channelsNow().findIndex(({ id }) => String(id) === key);
    if (index < 0) return false;
    // The service may write 0 for none.
    const hasWish = Boolean(tagId || sortType);
    if (hasWish) wishes.set(key, { fromChannelId, tagId, sortType, scrollToTag: true });
    showTab(index);
    if (hasWish) pages.get(key)?.refreshChannel(tagId, sortType, true);
    return true;
  };

  const getSecondPageEvent: TabPage['getSecondPageEvent'] = (channelId, remove) => {
    const wish = wishes.get(String(channelId));
    if (remove) wishes.delete(String(channelId));
    return wish;
  };

  /** Tells which page stands for a channel, and null when it has gone. */
  const keepPage = (id: Id, page: ChannelPageHandle | null) => {
    if (page) pages.set(String(id), page);
    else pages.delete(String(id));
  };

  return { onSwitchChannel, getSecondPageEvent, keepPage };
}
