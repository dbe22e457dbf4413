import { ChannelTabs } from './ChannelTabs';
import type { Surroundings } from './pages/ChannelPageProps';
import type { Channel } from './records';
import { LoadState } from './store/LoadState';
import { useChannelList } from './useChannelList';
import { useLoadReport } from './useLoadReport';
import { CommonStateComponent } from './views/CommonStateComponent';
import { PageState } from './views/PageState';

export interface ChannelIndexProps extends Surroundings {
  /** Channels that the page request names, in place of the service's. */
  channelsParam?: readonly Channel[];
}

/** The start of the channel: all channels as tabs, as soon as their list is there. */
export function ChannelIndex({ channelsParam, ...surroundings }: ChannelIndexProps) {
  const { channels, channelsLoadState, ...list } = useChannelList(surroundings, channelsParam);
  const hasEnded = channelsLoadState === LoadState.LOAD_SUCCESS || channelsLoadState === LoadState.LOAD_FAIL;
  // With channels, their pages tell it.
  useLoadReport(hasEnded && !channels?.length);

  if (channels?.length) {
    return <ChannelTabs {...surroundings} channels={channels} onRefreshChannel={list.refreshChannel} />;
  }
  switch (channelsLoadState) {
    case LoadState.UNDEFINED:
      return null;
    case LoadState.LOAD_SUCCESS:
      return <CommonStateComponent state={PageState.SHOW_EMPTY} />;
    default:
      return <CommonStateComponent state={channelsLoadState} retryRequest={list.fetchChannel} />;
  }
}
