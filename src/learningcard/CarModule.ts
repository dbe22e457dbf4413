import { readRecord } from '#/host/json';
import { prepareCard } from './prepareCard';

/* The card engine, for other packages: they hand it JSON text. Code in this repository prepares its cards itself. */

export const CarModule = {
  /** Takes a page of resources, and answers with the page around the prepared records. */
  getCardTempData(reply: string, _scene: string): Promise<{ CardSource: string }> {
    const page = readRecord(reply);
    return Promise.resolve({ CardSource: JSON.stringify({ ...page, items: prepareAll(page?.items) }) });
  },

  /** The same for a list. */
  getCardTempListData(list: string, _scene: string): Promise<{ CardSource: string }> {
    return Promise.resolve({ CardSource: JSON.stringify(prepareAll(JSON.parse(list))) });
  },
};

const prepareAll = (items: unknown) => (Array.isArray(items) ? items.map(prepareCard) : []);
