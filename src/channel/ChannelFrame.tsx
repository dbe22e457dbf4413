import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { OwnStore } from '#/common/store/OwnStore';
import { isIOS } from '#/host/platform';
import { UIConfig } from '#/skin/UIConfig';
import { ChannelIndex } from './ChannelIndex';
import { ChannelPage } from './pages/ChannelPage';
import type { Surroundings } from './pages/ChannelPageProps';
import { readPageParams, withUiType } from './readPageParams';
import { SingleChannel } from './SingleChannel';
import type { Config } from './store/config';
import { createChannelsStore } from './store/configureStore';
import { LoadState } from './store/LoadState';
import { getToolBar } from './views/getToolBar';

interface ChannelFrameProps {
  config: Config;
  uiManagerFuc: Surroundings['uiManagerFuc'];
}

/** What the page request wants to see: all channels as tabs, one channel, or a content library. */
export function ChannelFrame({ config, uiManagerFuc }: ChannelFrameProps) {
  const { host, chost, language, fontSize, componentConfig } = config;
  const page = readPageParams();
  const { libraryId, catalogId, channelItem } = page;
  const look = withUiType(page.look, componentConfig?.uiType);
  const surroundings: Surroundings = {
    host,
    chost,
    appKey: config.appKey ?? '',
    language,
    fontSize,
    componentConfig,
    uiManagerFuc,
    ...page.surroundings,
    ...look,
  };
  const single = { ...surroundings, ...page.singlePage, channelItem };

  if (page.showsIndex) {
    return (
      <Frame hasBar={Boolean(page.title)}>
        {page.title ? getToolBar(page, look) : null}
        <OwnStore create={createIndexStore}>
          <ChannelIndex {...surroundings} channelsParam={page.channelsParam} />
        </OwnStore>
      </Frame>
    );
  }
  return (
    <Frame hasBar={single.showToolbar}>
      {libraryId ? (
        <ChannelPage {...single} singlePage libraryId={libraryId} catalogId={catalogId} />
      ) : (
        <OwnStore create={createChannelsStore}>
          <SingleChannel {...single} />
        </OwnStore>
      )}
    </Frame>
  );
}

/** A tool bar keeps clear of the status bar by itself; a page without one begins below it. */
function Frame({ hasBar, children }: { hasBar: boolean; children: ReactNode }) {
  return <View style={[styles.frame, isIOS() && !hasBar ? styles.belowStatusBar : null]}>{children}</View>;
}

/** The index shows nothing until it has looked for the list of the last visit. */
const createIndexStore = () => createChannelsStore({ channelsLoadState: LoadState.UNDEFINED });

const styles = StyleSheet.create({
  frame: { flex: 1 },
  belowStatusBar: { paddingTop: UIConfig.STATUSBAR_HEIGHT },
});
