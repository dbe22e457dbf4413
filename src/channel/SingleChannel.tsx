import { useEffect } from 'react';
import { followUser } from '#/host/user';
import { ChannelPage } from './pages/ChannelPage';
import type { SinglePage, Surroundings } from './pages/ChannelPageProps';
import { PageTitle } from './pages/PageToolBar';
import type { Channel } from './records';
import { useChannelsDispatch, useChannelsSelector } from './store/configureStore';
import { channels as loadChannels, channelsAnew, channelsCache } from './store/channelsActions';

export interface SingleChannelProps extends Surroundings, SinglePage {
  channelItem: Partial<Channel>;
}

/** One channel alone. Where its title is not known, the list of channels tells it, and the page does not wait for that. */
export function SingleChannel(props: SingleChannelProps) {
  const { host, appKey, communityId, roleTag, channelItem, title, tagId } = props;
  const channels = useChannelsSelector((state) => state.channels);
  const dispatch = useChannelsDispatch();

  // The title that comes with a tag is the tag's.
  const isSought = !title || Boolean(tagId);
  useEffect(() => {
    if (!isSought) return undefined;
    const request = { host, appKey, bizType: communityId, roleTag, onlyEnabled: false };
    void dispatch(channelsCache(request));
    void dispatch(loadChannels(request));
    return followUser(() => void dispatch(channelsAnew(request)));
  }, [dispatch, isSought, host, appKey, communityId, roleTag]);

  const listed = isSought ? channels?.find(({ id }) => id === channelItem.id) : undefined;
  return (
    <PageTitle value={listed?.title || title}>
      <ChannelPage {...props} singlePage />
    </PageTitle>
  );
}
