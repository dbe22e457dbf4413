import { useEffect, useMemo, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { encodeAddress } from '#/common/utils/encode';
import { EventEmitter } from '#/common/utils/EventEmitter';
import { getFontSize } from '#/common/views/base/FontSize';
import * as StaticColor from '#/common/views/base/StaticColor';
import { sendAnalytics } from '#/host/analytics';
import { goPage } from '#/host/kitestack';
import { isIOS } from '#/host/platform';
import { DefaultTabBar } from '#/tabview/DefaultTabBar';
import { ElScrollableTabBar } from '#/tabview/ElScrollableTabBar';
import { TabView } from '#/tabview/TabView';
import type { Id } from '#/common/utils/isSameId';
import { REDIRECT_MODE_INNER, REDIRECT_MODE_NEW, SOURCE_TYPE_THIRD_PARTY } from './constants/Constants';
import { tabColorStyle } from './constants/tabColorStyle';
import { createPullReport } from './createPullReport';
import { createTabSwitch } from './createTabSwitch';
import { ChannelPage } from './pages/ChannelPage';
import { isInk, type Surroundings } from './pages/ChannelPageProps';
import type { Channel } from './records';
import { useChannelsStore } from './store/configureStore';

/** After so long an outside channel that has opened gives way to the tab before. */
const RETURN_TIME = 666;

export interface ChannelTabsProps extends Surroundings {
  /** At least one. */
  channels: readonly Channel[];
  onRefreshChannel: () => void;
}

/** A tab for each channel, with its page. */
export function ChannelTabs(props: ChannelTabsProps) {
  const { channels, isXUi } = props;
  const tabView = useRef<TabView>(null);
  const store = useChannelsStore();
  const [pull] = useState(createPullReport);
  const [eventEmitter] = useState(() => new EventEmitter());
  const [tabSwitch] = useState(() =>
    createTabSwitch(
      () => store.getState().channels ?? [],
      (index) => tabView.current?.goToPage(index),
    ),
  );
  const [tabs, setTabs] = useState<Tabs>(() => ({
    channels,
    build: 0,
    firstPage: 0,
    current: channels[0]?.id,
    home: channels[0]?.id,
  }));
  if (tabs.channels !== channels) setTabs(follow(tabs, channels));

  const { current, home } = tabs;
  useEffect(() => {
    if (home === undefined || home === current) return undefined;
    const timer = setTimeout(() => tabSwitch.onSwitchChannel(current, home), RETURN_TIME);
    return () => clearTimeout(timer);
  }, [current, home, tabSwitch]);

  const pages = useMemo(() => {
    const { channels, ...surroundings } = props;
    const { keepPage, onSwitchChannel, getSecondPageEvent } = tabSwitch;
    return channels.map((channel) => (
      <ChannelPage
        key={channel.id}
        ref={(page) => keepPage(channel.id, page)}
        tabLabel={channel.title}
        channelItem={channel}
        {...surroundings}
        eventEmitter={eventEmitter}
        onSwitchChannel={onSwitchChannel}
        getSecondPageEvent={getSecondPageEvent}
      />
    ));
  }, [props, eventEmitter, tabSwitch]);

  const showChannel = ({ i }: { i: number }) => {
    const channel = channels[i];
    if (!channel) return;
    const { id, title } = channel;
    const page = id === home ? undefined : pageOutside(channel);
    setTabs((tabs) => ({ ...tabs, current: id, home: page ? tabs.home : id }));
    sendAnalytics('CHANNEL_SELECTED', { channelId: id, title });
    if (page) goPage(encodeAddress(page));
  };

  const is_ink = isInk(props);
  const renderTabBar = () => {
    if (channels.length < 2) return null;
    const TabBar = channels.length > (isXUi ? 3 : 4) ? ElScrollableTabBar : DefaultTabBar;
    return <TabBar is_ink={is_ink} {...(isXUi ? X_BAR : BAR)} />;
  };

  return (
    <TabView
      key={tabs.build}
      ref={tabView}
      initialPage={tabs.firstPage}
      is_ink={is_ink}
      style={isXUi || isIOS() ? null : styles.edge}
      tabBarUnderlineStyle={isXUi ? styles.noUnderline : styles.underline}
      // On the X look's blue pill the blue of the other looks could not be read.
      tabBarActiveTextColor={isXUi ? StaticColor.COLOR7 : tabColorStyle.tabBarActiveTextColor}
      tabBarInactiveTextColor={tabColorStyle.tabBarInactiveTextColor}
      tabBarTextStyle={{ fontSize: getFontSize(16), fontWeight: 'normal' }}
      renderTabBar={renderTabBar}
      onChangeTab={showChannel}
      onScroll={(position) => pull.scrolled(position, channels.length - 1)}
      onPageScrollStateChanged={({ nativeEvent }) => pull.changed(nativeEvent.pageScrollState)}
    >
      {pages}
    </TabView>
  );
}

/** The address of a channel that opens as a page of its own. Any other outside channel shows in its tab. */
function pageOutside({ source_type, url_redirect_mode, mobile_url }: Channel): string | undefined {
  if (source_type !== SOURCE_TYPE_THIRD_PARTY) return undefined;
  const isPage = mobile_url?.startsWith('cmp://') && url_redirect_mode === REDIRECT_MODE_INNER;
  return isPage || url_redirect_mode === REDIRECT_MODE_NEW ? mobile_url : undefined;
}

interface Tabs {
  channels: readonly Channel[];
  /** The channel in view. */
  current?: Id;
  /** The one that stays in view: an outside channel that opens as a page of its own gives way to it. */
  home?: Id;
  /** Tabs with another number here are other tabs, with new pages. */
  build: number;
  firstPage: number;
}

/**
 * What becomes of the tabs with a new list. For a user on the first tab that stays the first one, tabs come and
 * go around it; else they are built anew, and open where the user was.
 */
function follow(tabs: Tabs, channels: readonly Channel[]): Tabs {
  const { channels: before, current, home, build } = tabs;
  const first = channels[0]?.id;
  if ([before[0]?.id, current, home].every((id) => id === first)) return { ...tabs, channels };
  const page = Math.max(
    0,
    channels.findIndex(({ id }) => id === home),
  );
  const id = channels[page]?.id;
  return { channels, current: id, home: id, build: build + 1, firstPage: page };
}

const styles = StyleSheet.create({
  edge: { borderTopWidth: 1, borderTopColor: StaticColor.COLOR9 },
  underline: { height: 2, backgroundColor: tabColorStyle.tabBarUnderlineTextColor },
  noUnderline: { height: 0 },
  bar: { height: 44, backgroundColor: StaticColor.COLOR7 },
  tab: { height: 44, paddingBottom: 0, borderBottomWidth: 0.2, borderBottomColor: StaticColor.COLOR5 },
  xBar: { height: 49, borderBottomWidth: 0, backgroundColor: StaticColor.COLOR7 },
  xTab: { height: 49, paddingBottom: 0 },
  xName: {
    alignItems: 'center',
    paddingVertical: 3.5,
    paddingHorizontal: 5,
    borderWidth: 0.5,
    borderColor: StaticColor.COLOR7,
    borderRadius: 16,
    backgroundColor: StaticColor.COLOR7,
  },
  xActiveName: { borderColor: '#1E62EC', backgroundColor: '#1E62EC' },
});

const BAR = { style: styles.bar, tabStyle: styles.tab };
const X_BAR = {
  style: styles.xBar,
  tabStyle: styles.xTab,
  textStylebg: [styles.xName, styles.xActiveName],
  intextStylebg: styles.xName,
};
