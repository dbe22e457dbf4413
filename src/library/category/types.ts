import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** A packaged picture, or the address of one. */
export type CategoryPicture = number | string;

export interface CategoryItem {
  name: string;
  image?: CategoryPicture;
}

export interface CategoryDetail {
  /** A list is for `renderBanner` only. */
  banner?: CategoryPicture | readonly { image: CategoryPicture }[];
  title?: string;
  /** Where the title leads; the owner opens it. */
  page?: string;
  items?: readonly (CategoryItem | null)[];
}

/** The owner's own record: it comes back with every tap as it was given. */
export interface CategoryRecord {
  id?: unknown;
  name: string;
  detail?: CategoryDetail | null;
}

export type ItemMode = 'text' | 'imageAndText';

export interface BannerBox {
  width: number;
  height: number;
  marginLeft: number;
  marginRight: number;
  marginTop: number;
}

/** How the details of a category show. A renderer that returns nothing leaves its piece as it is. */
export interface DetailProps {
  showBanner?: boolean;
  itemMode?: ItemMode;
  onBannerPress?: (detail: CategoryDetail, category: CategoryRecord) => void;
  onTitlePress?: (detail: CategoryDetail, category: CategoryRecord) => void;
  onItemPress?: (item: CategoryItem, category: CategoryRecord) => void;
  renderBanner?: (banner: NonNullable<CategoryDetail['banner']>, style: BannerBox) => ReactNode;
  renderTitle?: (title: string, page?: string) => ReactNode;
  renderItem?: (item: CategoryItem, index: number) => ReactNode;
}

export interface CategoryProps extends DetailProps {
  items: readonly (CategoryRecord | null)[];
  /** Comes with the first category too, and with none when there is none. The tabs do not report it. */
  onCategoryPress?: (category?: CategoryRecord) => void;
  renderCategory?: (category: CategoryRecord, isSelected: boolean, index: number) => ReactNode;
  /** Has no effect, like `dataProvider`: the browser fills its parent and shows what `items` hold. */
  style?: StyleProp<ViewStyle>;
  dataProvider?: {
    getCategories: () => unknown;
    getCategoryDetail: (category: CategoryRecord) => unknown;
  };
}
