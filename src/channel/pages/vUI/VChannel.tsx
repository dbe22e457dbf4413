import type { Ref } from 'react';
import { DropDownFilters } from '../../filters/DropDownFilters';
import type { ChannelPageHandle, ChannelPageProps } from '../ChannelPageProps';
import { SectionPage } from '../SectionPage';
import { V } from '../variants';

export function VChannel(props: ChannelPageProps & { ref?: Ref<ChannelPageHandle> }) {
  return <SectionPage {...props} variant={V} Filters={DropDownFilters} />;
}
