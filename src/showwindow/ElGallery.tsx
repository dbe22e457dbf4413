import type { ResourceItem } from '#/learningcard/records';
import type { LookName } from './looks';
import { ShowWindow } from './ShowWindow';

/** The show window of classic pages. */
export class ElGallery<Item extends ResourceItem> extends ShowWindow<Item> {
  override readonly lookName: LookName = 'classic';
}
