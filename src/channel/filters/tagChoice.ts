import { forget, readStored, keep } from '#/common/utils/storage';
import type { Id } from '#/common/utils/isSameId';
import { asNumber, asTextOrNumber, listOf, recordOf } from '#/host/json';
import { whoIsThere } from '#/host/user';
import type { CatalogFilter, TagNode } from '#/tag/records';
import { readTagNode } from '../records';

/*
 * What the user of an X page has chosen stays on the phone, under each id by which the page may open again. His own id
 * stands beside it: nobody else begins with that.
 */

export interface TagChoice {
  /** The tag chosen on each level. */
  levels: ReadonlyMap<number, TagNode>;
  /** What the resources are narrowed to by that. */
  catalog?: CatalogFilter;
}

const LEVELS = 'selectTagsTiemNew';
const CATALOG = 'selectTagsTiemCatalog';
const USER = 'selectTagsTiemUser';

export async function readTagChoice(owner: Id = ''): Promise<TagChoice> {
  const read = (name: string) => readStored(`${owner}${name}`);
  const [levels, user] = await Promise.all([LEVELS, USER].map(read));
  if (!user || user !== (await whoIsThere())) return { levels: new Map() };
  return { levels: new Map(readLevels(levels)), catalog: readCatalog(await read(CATALOG)) };
}

export async function storeTagChoice(owners: readonly Id[], { levels, catalog }: TagChoice): Promise<void> {
  const user = await whoIsThere();
  if (!user) return;
  for (const owner of owners) {
    void keep(`${owner}${USER}`, user);
    void keep(`${owner}${LEVELS}`, [...levels]);
    void (catalog ? keep(`${owner}${CATALOG}`, catalog) : forget(`${owner}${CATALOG}`));
  }
}

export function forgetTagChoice(owners: readonly Id[]): void {
  for (const owner of owners) for (const name of [LEVELS, CATALOG, USER]) void forget(`${owner}${name}`);
}

const readLevels = listOf((entry: unknown): [number, TagNode] | undefined => {
  const [level, tag] = Array.isArray(entry) ? [asNumber(entry[0]), readTagNode(entry[1])] : [];
  return level === undefined || !tag ? undefined : [level, tag];
});

const readCatalog = recordOf({ items: listOf(recordOf({ ids: listOf(asTextOrNumber) }, 'ids')) }, 'items');
