import type { PageData } from '../pages/usePageData';
import type { FiltersProps } from './FiltersProps';

/** Searches for other resources, and shows them from the first one on, however far down the list the user was. */
export function searchAnew(
  { data, bar, scrollToFilters }: FiltersProps,
  ...wanted: Parameters<PageData['refreshResources']>
): void {
  if (bar.current?.isVisible()) scrollToFilters();
  data.refreshResources(...wanted);
}
