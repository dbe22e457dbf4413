import { sourcesOf } from './components';

/** The address of a component's frame on one of the phone's pages. `inside` is its own, where it is not the page's. */
export function frameAddress(pageId: string, componentId: string, inside = ''): string {
  const query = new URLSearchParams({ page: pageId, entry: sourcesOf(componentId), inside });
  return `/frame.html?${query.toString()}`;
}
