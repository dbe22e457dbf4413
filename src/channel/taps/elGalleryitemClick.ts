import { goResourcePage } from '#/learningcard/goResourcePage';
import { goResourcePageNewCard } from '#/learningcard/goResourcePageNewCard';
import { FROM_GALLERY, FROM_GALLERY_NEW, SECTION_TYPE_WINDOW_NEW } from '../constants/Constants';
import { fastCick } from '../fastCick';
import type { WindowItem } from '../records';
import type { TappedPage } from './onSectionDataClick';

/** Opens a resource out of a show window. Only some windows tell the type of their section. */
export function elGalleryitemClick(
  { doElLimitFun, secretKey, communityId, channelItem }: TappedPage,
  item: WindowItem,
  sectionType: number | undefined,
  sectionTitle: string,
): void {
  if (fastCick()) return;
  const from = sectionType === SECTION_TYPE_WINDOW_NEW ? FROM_GALLERY_NEW : FROM_GALLERY;
  const { unit_id, type, title, catMobileUrl } = item;
  if (catMobileUrl) {
    goResourcePageNewCard(catMobileUrl, from, unit_id, title, doElLimitFun, sectionTitle, channelItem.title);
  } else {
    goResourcePage(unit_id, type, item, secretKey, communityId, from);
  }
}
