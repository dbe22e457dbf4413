import { CarModule } from '#/learningcard/CarModule';
import type { Prepared, ResourcePage } from '../records';
import { readResourcePage } from './readReplies';

/* What the channel has the card engine do for it. */

const SCENE = 'Scenes30';

/** A page of resources, as a service answers it, with each resource as its card draws it. */
export async function prepareResources(reply: unknown): Promise<ResourcePage> {
  const { CardSource } = await CarModule.getCardTempData(JSON.stringify(reply), SCENE);
  return readResourcePage(JSON.parse(CardSource)) ?? { items: [] };
}

/** Adds to each item the page that a tap on it opens. */
export async function addPages<Item extends Prepared>(items: readonly Item[]): Promise<readonly Item[]> {
  const { CardSource } = await CarModule.getCardTempListData(JSON.stringify(items), SCENE);
  const cards = readResourcePage({ items: JSON.parse(CardSource) as unknown })?.items ?? [];
  return items.map((item, index) => {
    const { mobileUrl, mobileUrl2 } = cards[index] ?? {};
    return { ...item, catMobileUrl: mobileUrl2 || mobileUrl };
  });
}
