import type { Ref } from 'react';
import { OwnStore } from '#/common/store/OwnStore';
import { StaticContainer } from '#/common/views/widget/StaticContainer';
import { createChannelStore } from '../store/configureStore';
import type { ChannelPageHandle, ChannelPageProps } from './ChannelPageProps';
import { StandInPage } from './StandInPage';

/**
 * The page of one channel or library, in the look that the flags choose. It has a store of its own, and keeps the
 * properties that it was opened with.
 */
export function ChannelPage(props: ChannelPageProps & { ref?: Ref<ChannelPageHandle> }) {
  return (
    <StaticContainer>
      <OwnStore create={createChannelStore}>
        <StandInPage {...props} />
      </OwnStore>
    </StaticContainer>
  );
}
