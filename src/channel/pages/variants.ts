import type { ComponentType } from 'react';
import type { ImageStyle, ViewStyle } from 'react-native';
import * as StaticColor from '#/common/views/base/StaticColor';
import type { BannerProps } from '#/common/views/widget/banner/Banner';
import { ElGallery } from '#/showwindow/ElGallery';
import type { DefaultCovers } from '#/showwindow/items';
import type { ShowWindowProps } from '#/showwindow/ShowWindow';
import { VElGallery } from '#/showwindow/VElGallery';
import { XElGallery } from '#/showwindow/XElGallery';
import type { WindowItem } from '../records';
import { IconNav, XIconNav, type IconNavProps } from '../sections/iconNavs';
import courseCover from '../res/ele_vt_img_default_1.png';
import examCover from '../res/ele_vt_img_default_2.png';
import lecturerCover from '../res/ele_vt_img_default_3.png';
import narrowCover from '../res/ele_vt_img_default_center.png';
import nothingFound from '../res/general_not_icon_content_p.png';
import noCourses from '../res/general_not_icon_content_x.png';

/** In what the looks of a channel page differ, as far as their filters do not. */
export interface Variant {
  Gallery: ComponentType<ShowWindowProps<WindowItem>>;
  /** For show windows and cards. */
  covers?: DefaultCovers;
  IconNav: ComponentType<IconNavProps>;
  /** The page's own ground. */
  page: ViewStyle;
  /** Sections may ask for narrow banners; a look without these shows them wide. */
  banners: { wide: BannerLook; narrow?: BannerLook };
  /** Stands below a section. */
  band: ViewStyle;
  /** The same below shortcuts and show windows. */
  windowBand?: ViewStyle;
  /** The room above show windows. */
  windowTop: number;
  /** Resources can stand in two columns. */
  hasColumns: boolean;
  /** The filters open at the top of the list. */
  raisesFilters: boolean;
  /** Stands in the place of resources where none fit. */
  nothing: { source: number; size: ImageStyle; tip: 'no_content_tip' | 'no_class_tip' };
  accent: string;
  /** Turns at the end of the list. */
  spinner: string;
}

interface BannerLook {
  banner: Pick<BannerProps, 'whRatio' | 'margin' | 'dots'>;
  /** For items without a picture; else each has one of its kind. */
  cover?: number;
  band?: ViewStyle;
}

const DOTS = { color: '#ffffff66', activeColor: '#ffffff' };
const FULL_WIDTH = { whRatio: 2.5, dots: { ...DOTS, size: 6 } };
const INSET = { whRatio: 7 / 3, margin: 12, dots: { ...DOTS, size: 7, bottom: 3 } };
const GREY_BAND = { height: 11, backgroundColor: StaticColor.COLOR10 };
const WHITE_BAND = { height: 5, backgroundColor: StaticColor.COLOR7 };

export const CLASSIC: Variant = {
  Gallery: ElGallery,
  IconNav,
  page: { backgroundColor: StaticColor.COLOR10 },
  banners: { wide: { banner: FULL_WIDTH, band: GREY_BAND } },
  band: GREY_BAND,
  windowBand: GREY_BAND,
  windowTop: 0,
  hasColumns: false,
  raisesFilters: false,
  nothing: { source: nothingFound, size: { width: 170, height: 140 }, tip: 'no_content_tip' },
  accent: StaticColor.COLOR14,
  spinner: '#3298fd',
};

export const V: Variant = {
  ...CLASSIC,
  Gallery: VElGallery,
  page: { backgroundColor: StaticColor.COLOR7 },
  banners: { wide: { banner: FULL_WIDTH } },
  spinner: '#3478f6',
};

export const X: Variant = {
  Gallery: XElGallery,
  covers: { imageBg1: courseCover, imageBg2: examCover, imageBg3: lecturerCover },
  IconNav: XIconNav,
  page: V.page,
  banners: {
    wide: { banner: INSET, band: WHITE_BAND },
    narrow: {
      banner: { ...INSET, whRatio: 67 / 17, margin: 20 },
      cover: narrowCover,
      band: { ...WHITE_BAND, height: 15 },
    },
  },
  band: WHITE_BAND,
  windowTop: 10,
  hasColumns: true,
  raisesFilters: true,
  nothing: { source: noCourses, size: { width: 180, height: 110 }, tip: 'no_class_tip' },
  accent: '#1E62EC',
  spinner: '#1E62EC',
};
