import { goPage } from '#/host/kitestack';
import { COMPONENT_ID } from './COMPONENT_ID';

/** The host knows the shop's other pages. */
export function openShopPage(page: string): void {
  goPage(`cmp://${COMPONENT_ID}/${page}`);
}
