import { useCallback, useEffect, useEffectEvent, useMemo, useRef } from 'react';
import isEqual from 'lodash/isEqual';
import { useTimers } from '#/common/utils/useTimers';
import { Toast } from '#/common/views/widget/Toast';
import { asNumber } from '#/host/json';
import { listenToNextUser } from '#/host/user';
import type { Surroundings } from './pages/ChannelPageProps';
import type { Channel } from './records';
import { useChannelsDispatch, useChannelsSelector } from './store/configureStore';
import {
  channels as loadChannels,
  channelsAnew,
  channelsByLocal,
  channelsCache,
  refreshChannels,
} from './store/channelsActions';
import { LangComponent } from './texts';

/**
 * The list of channels for the channel index. It is a new one only when it differs from the one before. Without
 * channels of the page's own it comes from the service, and is refreshed for each user and with the pages.
 */
export function useChannelList(
  { host, appKey, communityId, roleTag, componentConfig }: Surroundings,
  ownChannels?: readonly Channel[],
) {
  const channels = useChannelsSelector((state) => state.channels, isEqual);
  const channelsLoadState = useChannelsSelector((state) => state.channelsLoadState);
  const dispatch = useChannelsDispatch();
  const after = useTimers();
  const isLocked = useRef(false);
  const isRefreshed = useRef(false);

  const request = useMemo(
    () => ({ host, appKey, bizType: communityId, roleTag, onlyEnabled: true }),
    [host, appKey, communityId, roleTag],
  );
  const fetchChannel = useCallback(() => {
    if (ownChannels) return void dispatch(channelsByLocal(ownChannels));
    void dispatch(channelsCache(request));
    void dispatch(loadChannels(request));
  }, [dispatch, ownChannels, request]);

  const period = asNumber(componentConfig?.refreshPeriod) ?? 0;
  const refreshChannel = useCallback(() => {
    if (isLocked.current) return;
    isLocked.current = true;
    isRefreshed.current = true;
    after(() => {
      isLocked.current = false;
    }, period);
    if (ownChannels) dispatch(channelsByLocal(ownChannels));
    else void dispatch(refreshChannels(request));
  }, [after, period, dispatch, ownChannels, request]);

  useEffect(fetchChannel, [fetchChannel]);
  const askAnew = useEffectEvent(() => {
    if (ownChannels) return;
    isRefreshed.current = Boolean(channels);
    void dispatch(channelsAnew(request));
  });
  useEffect(() => listenToNextUser(() => askAnew()), []);
  useEffect(() => {
    if (!isRefreshed.current) return;
    isRefreshed.current = false;
    if (LangComponent.refershTabs) Toast.show(LangComponent.refershTabs, Toast.SHORT);
  }, [channels]);

  return { channels, channelsLoadState, fetchChannel, refreshChannel };
}
