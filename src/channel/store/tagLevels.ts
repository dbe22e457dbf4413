import { isSameId, type Id } from '#/common/utils/isSameId';
import type { CatalogFilter, TagNode } from '#/tag/records';
import { getSelectTagFromIdsAll, putTagToMap } from '#/tag/TagUtils';
import { SHOW_TAG_FIRST, SHOW_TAG_SECOND, SHOW_TAG_THIRD } from '../constants/ResourceQueryVo';

/* The levels by which an X page narrows its resources: on each, one of the tags below the choice before it. */

export interface TagLevel {
  tags: readonly TagNode[];
  chosen?: TagNode;
}

/**
 * What is chosen on each level of a tree: what was chosen there before, else the first. A wanted tag begins anew, with
 * itself or what leads to it.
 */
export function tagLevels(
  tree: TagNode | undefined,
  before: ReadonlyMap<number, TagNode>,
  wanted?: Id,
): readonly TagLevel[] {
  const goal = tree && wanted !== undefined ? tagNamed(tree, wanted) : undefined;
  let tags = tree?.children ?? [];
  return [SHOW_TAG_FIRST, SHOW_TAG_SECOND, SHOW_TAG_THIRD].map((level) => {
    const isChosen = (tag: TagNode) =>
      wanted === undefined
        ? isSameId(tag.id, before.get(level)?.id)
        : getSelectTagFromIdsAll(tag, goal ? [goal.id] : []).length > 0;
    const found = { tags, chosen: tags.find(isChosen) ?? tags[0] };
    tags = found.chosen?.children ?? [];
    return found;
  });
}

/** Links name a tag by its id, or by the code that searches use. */
export function tagNamed(tree: TagNode, name: Id): TagNode | undefined {
  const tags = new Map<string, TagNode>();
  putTagToMap(tags, tree);
  return tags.get(String(name)) ?? [...tags.values()].find(({ code }) => isSameId(code, name));
}

/** The choice as a map, as it is remembered. */
export function chosenOf(levels: readonly TagLevel[]): ReadonlyMap<number, TagNode> {
  return new Map(levels.flatMap(({ chosen }, level) => (chosen ? [[level, chosen] as const] : [])));
}

/** Narrows the resources to the deepest choice down to a level. */
export function catalogOf(levels: readonly TagLevel[], deepest: number): CatalogFilter | undefined {
  const tag = levels.slice(0, deepest + 1).findLast(({ chosen }) => chosen)?.chosen;
  return tag && { items: [{ ids: [tag.code || tag.id] }] };
}
