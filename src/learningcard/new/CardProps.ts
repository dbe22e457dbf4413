import type { StyleProp, ViewStyle } from 'react-native';
import type { TabColor } from '#/common/views/base/TabColor';
import type { CardTempItem } from '../records';

/** What a card draws: the prepared record, and how its page wants it. */
export interface CardProps extends CardTempItem {
  style?: StyleProp<ViewStyle>;
  tabColor?: TabColor;
  timeMainColor?: string;
  statusColor?: string;
  passStatus?: string;
  /** The empty text leaves out the icon before the count of an exam. */
  userCountIcon?: string | number;
  /** The page's own covers for a course, an exam and a person without one. */
  imageBg1?: number;
  imageBg2?: number;
  imageBg3?: number;
  defaultCover?: number;
  /** An e-ink screen, which shows neither placeholders nor presses well. */
  is_ink?: boolean;
  isNewUi?: boolean;
  /** One of four cells side by side on a tablet. */
  isPad?: boolean;
  /** How wide those four are together; without it, as the window's longer side. */
  swith?: number;
  /** One of two cells side by side. */
  isColumn?: boolean;
  intent?: () => void;
}
