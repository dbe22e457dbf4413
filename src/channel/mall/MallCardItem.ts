import type { Id } from '#/common/utils/isSameId';
import type { ResourceMallType } from '../records';

/** A resource or a person in a gallery. Each kind of card shows what it needs of it. */
export interface MallCardItem {
  id?: Id;
  name?: string;
  cover?: string;
  resource_type?: ResourceMallType;
  /** The user likes it. */
  userlike?: boolean;
  userlike_count?: number;
  total_download_count?: number;
  /** Some kinds of resources are for use on the spot: nothing counts their downloads. */
  typeId?: string;
  price?: number;
  /** The price in words. */
  display_amount?: string;
  /** The honour that `ResMallLabelView` shows. */
  labelCode?: string;
  /** The place in a ranking, from 1. */
  position?: number;
  avatar?: string;
  /** What a person is ranked by. */
  count?: number | string;
}
