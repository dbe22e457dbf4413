import { isSameId, type Id } from '#/common/utils/isSameId';
import type { TagNode } from '../records';
import { isAmong } from '../TagUtils';

/*
 * A way down a tree, one tag chosen at each level. The ids of these tags say it all: what stands on each level
 * follows from them and from what is known of the tree.
 */

export interface Level {
  /** The tag whose children the level shows. */
  tag: TagNode;
  chosen?: TagNode;
}

/** Gives a tag with its children, where any are known. */
export type Known = (tag: TagNode) => TagNode | undefined;

/** The levels that a way opens. It ends where the tree does not know its next tag. */
export function levelsOf(root: TagNode, way: readonly Id[], known: Known): readonly Level[] {
  const chosen = root.children?.find(({ id }) => isSameId(id, way[0]));
  const below = chosen && known(chosen);
  return [{ tag: root, chosen }, ...(below ? levelsOf(below, way.slice(1), known) : [])];
}

export const wayOf = (levels: readonly Level[]) => levels.flatMap(({ chosen }) => chosen?.id ?? []);

/** Chooses a tag of a level, or takes it back. What was chosen further down goes. */
export function pressLevel(levels: readonly Level[], level: number, tag: TagNode): readonly Id[] {
  const above = wayOf(levels.slice(0, level));
  return isSameId(levels[level]?.chosen?.id, tag.id) ? above : [...above, tag.id];
}

/** Leads the way over the tags that are named, as far as they are known. Where none is, it stays as it was. */
export function leadOver(root: TagNode, way: readonly Id[], ids: readonly Id[], known: Known): readonly Id[] {
  const named = root.children?.findLast((child) => isAmong(ids, child));
  const chosen = named ?? root.children?.find(({ id }) => isSameId(id, way[0]));
  if (!chosen) return [];
  const rest = isSameId(chosen.id, way[0]) ? way.slice(1) : [];
  const below = known(chosen);
  // A tag leads on once only: what the service tells may hold a tag below itself.
  const others = ids.filter((id) => !isSameId(id, chosen.id));
  return [chosen.id, ...(below ? leadOver(below, rest, others, known) : [])];
}
