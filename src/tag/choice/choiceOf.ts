import type { Id } from '#/common/utils/isSameId';
import type { CatalogFilter, TagNode } from '../records';
import { getSelectTagFromIdsAll } from '../TagUtils';

/** What is chosen of a tree, group by group. */
export interface Choice {
  ids: readonly Id[];
  /** The titles, joined. */
  names: string;
  /** What to filter by; nothing where nothing is chosen. */
  catalog: CatalogFilter | null;
}

/** Ids that the tree does not hold count for nothing. */
export function choiceOf(root: TagNode, chosen: readonly Id[], nameOf: (tag: TagNode) => Id): Choice {
  const groups = (root.children ?? [])
    .map((group) => getSelectTagFromIdsAll(group, chosen))
    .filter((tags) => tags.length > 0);
  return {
    ids: groups.flat().map(({ id }) => id),
    names: groups
      .flat()
      .map(({ title }) => title)
      .join('-'),
    catalog: groups.length > 0 ? { items: groups.map((tags) => ({ ids: tags.map(nameOf) })) } : null,
  };
}

export const idOf = ({ id }: TagNode) => id;

export const codeOf = ({ code, id }: TagNode) => code || id;
