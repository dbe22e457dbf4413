import type { ComponentType } from 'react';
import type { ViewStyle } from 'react-native';
import * as StaticColor from '#/common/views/base/StaticColor';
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

/** In what the looks of a channel page differ, as far as their filters do not. */
export interface Variant {
  Gallery: ComponentType<ShowWindowProps<WindowItem>>;
  /** For show windows and cards. */
  covers?: DefaultCovers;
  IconNav: ComponentType<IconNavProps>;
  /** Stands below a section. */
  band: ViewStyle;
  accent: string;
  /** Turns at the end of the list. */
  spinner: string;
}

const GREY_BAND = { height: 11, backgroundColor: StaticColor.COLOR10 };

export const CLASSIC: Variant = {
  Gallery: ElGallery,
  IconNav,
  band: GREY_BAND,
  accent: StaticColor.COLOR14,
  spinner: '#3298fd',
};

export const V: Variant = { ...CLASSIC, Gallery: VElGallery, spinner: '#3478f6' };

export const X: Variant = {
  Gallery: XElGallery,
  covers: { imageBg1: courseCover, imageBg2: examCover, imageBg3: lecturerCover },
  IconNav: XIconNav,
  band: { height: 5, backgroundColor: StaticColor.COLOR7 },
  accent: '#1E62EC',
  spinner: '#1E62EC',
};
