import { useEffect, useState, type Ref } from 'react';
import { readTagChoice, type TagChoice } from '../../filters/tagChoice';
import { TagLevelFilters } from '../../filters/TagLevelFilters';
import type { ChannelPageHandle, ChannelPageProps } from '../ChannelPageProps';
import { SectionPage } from '../SectionPage';
import { X } from '../variants';

/** The X page. It begins with the tags that were chosen on the last visit. */
export function XChannel(props: ChannelPageProps & { ref?: Ref<ChannelPageHandle> }) {
  const owner = props.libraryId || props.channelItem.id;
  const [tagChoice, setTagChoice] = useState<TagChoice>();
  useEffect(() => void readTagChoice(owner).then(setTagChoice), [owner]);
  if (!tagChoice) return null;
  return <SectionPage {...props} variant={X} Filters={TagLevelFilters} tagChoice={tagChoice} />;
}
