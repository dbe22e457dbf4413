import type { ResourceItem } from '#/learningcard/records';
import type { LookName } from './looks';
import { ShowWindow } from './ShowWindow';

/** The show window of V pages. */
export class VElGallery<Item extends ResourceItem> extends ShowWindow<Item> {
  override readonly lookName: LookName = 'v';
}
