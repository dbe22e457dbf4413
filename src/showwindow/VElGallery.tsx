import type { ResourceItem } from '#/learningcard/records';
import { ShowWindow, type ShowWindowProps } from './ShowWindow';

/** The show window of V pages. */
export function VElGallery<Item extends ResourceItem>(props: ShowWindowProps<Item>) {
  return <ShowWindow {...props} look="v" />;
}
