import { isSameId } from '#/common/utils/isSameId';
import { sendAnalytics } from '#/host/analytics';
import { fastCick } from '../fastCick';
import type { BlockProps } from '../pages/Page';
import type { SectionData } from '../records';
import { usePageSelector } from '../store/configureStore';
import { resourceKind } from '../store/resourceList';
import { elGalleryitemClick } from '../taps/elGalleryitemClick';
import { goLibraryPage, switchChannel } from '../taps/pageJumps';
import { WindowFrame } from './WindowFrame';
import { windowLayout } from './windowLayout';

/** A show window with the resources that somebody has put there, and the way to more of them. */
export function WindowBlock({ page, section }: BlockProps) {
  const { type, window_data_list, setting: { data = {}, display } = {} } = section;
  const title = display?.is_title_show === false ? '' : (data.title ?? '');
  const hasList = usePageSelector(({ sections }) =>
    sections.sections?.some((section) => ['channel', 'pool'].includes(resourceKind(section) ?? '')),
  );
  const leadsHere = isSameId(data.channel_id, page.channelItem.id);
  const hasMore = Boolean(data.library_id || (data.channel_id && (hasList || !leadsHere)));

  const { Gallery } = page.variant;
  return (
    <WindowFrame page={page}>
      <Gallery
        {...windowLayout(page, display)}
        title={title}
        items={window_data_list}
        sectionItemType={type}
        itemClick={(item, sectionType) => elGalleryitemClick(page, item, sectionType, title)}
        showMore={hasMore}
        moreClick={() => ElGalleryMoreClick(page, data)}
      />
    </WindowFrame>
  );
}

function ElGalleryMoreClick(page: BlockProps['page'], data: SectionData): void {
  if (fastCick()) return;
  const { library_id, title, tag_name } = data;
  sendAnalytics('CHANNEL_TOC_MOBILE_QUALITYLIST_ENTER', {
    op_time: Date.now(),
    channel_title: library_id ? title : tag_name || title,
  });
  if (library_id) goLibraryPage(page, { ...data, tag_name: title });
  else switchChannel(page, data);
}
