import { useCallback, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { ThunkDispatch } from 'redux-thunk';
import { Toolbar } from '#/common/views/widget/Toolbar';
import { ChannelPage } from './pages/ChannelPage';
import type { SinglePage, Surroundings } from './pages/ChannelPageProps';
import type { Channel } from './records';
import type { ChannelsAction, ChannelsState } from './store/channels';
import { channels as loadChannels } from './store/channelsActions';
import { LoadState } from './store/LoadState';
import { CommonStateComponent } from './views/CommonStateComponent';
import { toolBarLook } from './views/toolBarLook';

export interface SingleChannelProps extends Surroundings, SinglePage {
  channelItem: Partial<Channel>;
}

/** One channel alone. It asks for the list of channels only to learn this channel's title. */
export function SingleChannel(props: SingleChannelProps) {
  const { host, appKey, communityId, roleTag, channelItem, tagId, showToolbar, showToolbarBack } = props;
  const channels = useSelector((state: ChannelsState) => state.channels);
  const channelsLoadState = useSelector((state: ChannelsState) => state.channelsLoadState);
  const dispatch = useDispatch<ThunkDispatch<ChannelsState, undefined, ChannelsAction>>();

  const fetchChannel = useCallback(() => {
    void dispatch(loadChannels(host, appKey, communityId, false, roleTag));
  }, [dispatch, host, appKey, communityId, roleTag]);
  useEffect(fetchChannel, [fetchChannel]);

  switch (channelsLoadState) {
    case LoadState.LOAD_SUCCESS: {
      // The title that comes with a tag is the tag's.
      const listed = !props.title || tagId ? channels?.find(({ id }) => id === channelItem.id) : undefined;
      return <ChannelPage {...props} title={listed?.title ?? props.title} singlePage />;
    }
    case LoadState.LOADING:
    case LoadState.LOAD_FAIL:
      return (
        <View style={styles.page}>
          {showToolbar ? <Toolbar {...toolBarLook(showToolbarBack)} title={props.title} /> : null}
          <CommonStateComponent state={channelsLoadState} retryRequest={fetchChannel} />
        </View>
      );
    default:
      return null;
  }
}

const styles = StyleSheet.create({ page: { flex: 1 } });
