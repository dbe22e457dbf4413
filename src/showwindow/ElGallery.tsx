import type { ResourceItem } from '#/learningcard/records';
import { ShowWindow, type ShowWindowProps } from './ShowWindow';

/** The show window of classic pages. */
export function ElGallery<Item extends ResourceItem>(props: ShowWindowProps<Item>) {
  return <ShowWindow {...props} look="classic" />;
}
