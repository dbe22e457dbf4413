import { View } from 'react-native';
import { Banner } from '#/common/views/widget/banner/Banner';
import { ResourceType } from '#/learningcard/resourceTypes';
import type { BlockProps } from '../pages/Page';
import type { SectionDataItem } from '../records';
import courseCover from '../res/ele_vt_img_default_1.png';
import examCover from '../res/ele_vt_img_default_2.png';
import lecturerCover from '../res/ele_vt_img_default_3.png';
import { onSectionDataClick } from '../taps/onSectionDataClick';

export function BannerBlock({ page, section }: BlockProps) {
  const { type, section_data_list: items = [], setting } = section;
  const { wide, narrow = wide } = page.variant.banners;
  const look = setting?.display?.banner_width === 'center' ? narrow : wide;
  return (
    <>
      <Banner
        {...look.banner}
        banners={items.map((item) => ({
          title: item.title,
          image: item.mobile_picture_url ? { uri: item.mobile_picture_url } : (look.cover ?? coverOf(item)),
        }))}
        onPress={(index) => {
          const item = items[index];
          if (item) onSectionDataClick(page, item, type);
        }}
      />
      <View style={look.band} />
    </>
  );
}

function coverOf({ resource_type }: SectionDataItem): number {
  switch (resource_type) {
    case ResourceType.STANDARD_EXAM:
    case ResourceType.CUSTOM_EXAM:
    case ResourceType.DESIGN_METHODLOGY_EXAM:
    case ResourceType.DESIGN_METHODLOGY_EXERCISE:
      return examCover;
    case ResourceType.LECTURER:
      return lecturerCover;
    default:
      return courseCover;
  }
}
