import type { Ref } from 'react';
import { DropDownFilters } from '../filters/DropDownFilters';
import type { ChannelPageHandle, ChannelPageProps } from './ChannelPageProps';
import { SectionPage } from './SectionPage';
import { CLASSIC } from './variants';

/** The classic page, also in its toC look. */
export function Channel(props: ChannelPageProps & { ref?: Ref<ChannelPageHandle> }) {
  return <SectionPage {...props} variant={CLASSIC} Filters={DropDownFilters} />;
}
