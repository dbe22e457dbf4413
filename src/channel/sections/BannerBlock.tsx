import { View } from 'react-native';
import { Banner } from '#/common/views/widget/banner/Banner';
import { ResourceType } from '#/learningcard/resourceTypes';
import type { BlockProps } from '../pages/Page';
import type { SectionDataItem } from '../records';
import courseCover from '../res/ele_vt_img_default_1.png';
import examCover from '../res/ele_vt_img_default_2.png';
import lecturerCover from '../res/ele_vt_img_default_3.png';
import narrowCover from '../res/ele_vt_img_default_center.png';
import { onSectionDataClick } from '../taps/onSectionDataClick';

export function BannerBlock({ page, section }: BlockProps) {
  const { type, section_data_list: items = [], setting } = section;
  const { isXUi, isNewUi, variant } = page;
  const isNarrow = isXUi && setting?.display?.banner_width === 'center';
  return (
    <>
      <Banner
        {...(isXUi ? (isNarrow ? NARROW : WIDE) : FULL)}
        banners={items.map((item) => ({
          title: item.title,
          image: item.mobile_picture_url
            ? { uri: item.mobile_picture_url }
            : isNarrow
              ? narrowCover
              : coverOf(item),
        }))}
        onPress={(index) => {
          const item = items[index];
          if (item) onSectionDataClick(page, item, type);
        }}
      />
      {isXUi || !isNewUi ? <View style={[variant.band, isNarrow ? { height: 15 } : null]} /> : null}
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

const DOTS = { color: '#ffffff66', activeColor: '#ffffff' };
const FULL = { whRatio: 2.5, dots: { ...DOTS, size: 6 } };
const WIDE = { whRatio: 7 / 3, margin: 12, dots: { ...DOTS, size: 7, bottom: 3 } };
const NARROW = { ...WIDE, whRatio: 67 / 17, margin: 20 };
