import { forget, readStored, keep } from '#/common/utils/storage';
import type { Id } from '#/common/utils/isSameId';
import { asNumber, asTextOrNumber, listOf, recordOf } from '#/host/json';
import type { CatalogFilter, TagNode } from '#/tag/records';
import { readTagNode } from '../records';

/* What the user of an X page has chosen stays on the phone, under each id by which the page may open again. */

export interface TagChoice {
  /** The tag chosen on each level. */
  levels: ReadonlyMap<number, TagNode>;
  /** What the resources are narrowed to by that. */
  catalog?: CatalogFilter;
}

const LEVELS = 'selectTagsTiemNew';
const CATALOG = 'selectTagsTiemCatalog';

export async function readTagChoice(owner: Id): Promise<TagChoice> {
  const [levels, catalog] = await Promise.all([LEVELS, CATALOG].map((name) => readStored(`${owner}${name}`)));
  return { levels: new Map(readLevels(levels)), catalog: readCatalog(catalog) };
}

export function storeTagChoice(owners: readonly Id[], { levels, catalog }: TagChoice): void {
  for (const owner of owners) {
    void keep(`${owner}${LEVELS}`, [...levels]);
    void (catalog ? keep(`${owner}${CATALOG}`, catalog) : forget(`${owner}${CATALOG}`));
  }
}

export function forgetTagChoice(owners: readonly Id[]): void {
  for (const owner of owners) for (const name of [LEVELS, CATALOG]) void forget(`${owner}${name}`);
}

const readLevels = listOf((entry: unknown): [number, TagNode] | undefined => {
  const [level, tag] = Array.isArray(entry) ? [asNumber(entry[0]), readTagNode(entry[1])] : [];
  return level === undefined || !tag ? undefined : [level, tag];
});

const readCatalog = recordOf({ items: listOf(recordOf({ ids: listOf(asTextOrNumber) }, 'ids')) }, 'items');
