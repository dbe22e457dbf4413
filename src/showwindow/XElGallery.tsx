import type { ResourceItem } from '#/learningcard/records';
import { ShowWindow, type ShowWindowProps } from './ShowWindow';

/** The show window of X pages. */
export function XElGallery<Item extends ResourceItem>(props: ShowWindowProps<Item>) {
  return <ShowWindow {...props} look="x" />;
}
