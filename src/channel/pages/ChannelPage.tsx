import { useEffect, type Ref } from 'react';
import { OwnStore } from '#/common/store/OwnStore';
import { StaticContainer } from '#/common/views/widget/StaticContainer';
import { navigationBar } from '#/host/kitestack';
import { SOURCE_TYPE_ELE } from '../constants/Constants';
import { lookOf } from '../readPageParams';
import { createChannelStore } from '../store/configureStore';
import { Channel } from './Channel';
import type { ChannelPageHandle, ChannelPageProps } from './ChannelPageProps';
import { OutsidePage } from './OutsidePage';
import { VChannel } from './vUI/VChannel';
import { XChannel } from './xUI/XChannel';

const PAGES = { x: XChannel, v: VChannel, classic: Channel };

/**
 * The page of one channel or library, in the look that the flags choose. It has a store of its own, and keeps the
 * properties that it was opened with.
 */
export function ChannelPage(props: ChannelPageProps & { ref?: Ref<ChannelPageHandle> }) {
  const { channelItem, singlePage } = props;
  useEffect(() => navigationBar(false), []);
  // Opened by itself, a channel is always one of this service.
  const isOutside = !singlePage && channelItem.source_type !== SOURCE_TYPE_ELE;
  const Page = PAGES[lookOf(props)];
  return (
    <StaticContainer>
      {isOutside ? (
        <OutsidePage {...props} />
      ) : (
        <OwnStore create={createChannelStore}>
          <Page {...props} />
        </OwnStore>
      )}
    </StaticContainer>
  );
}
