import type { ReactNode, RefObject } from 'react';
import type { Page } from '../pages/Page';
import type { PageData } from '../pages/usePageData';
import type { FloatingBarHandle } from './useFloatingBar';

export interface FiltersProps {
  page: Page;
  data: PageData;
  /** The bar that takes the place of the filters while they are scrolled away. */
  bar: RefObject<FloatingBarHandle | null>;
  /** Brings the filters to the top of the list at once. */
  scrollToFilters: () => void;
  /** Draws the list with these filters in it. */
  children: (row: ReactNode) => ReactNode;
}
