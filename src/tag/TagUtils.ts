import uniq from 'lodash/uniq';
import { isSameId, type Id } from '#/common/utils/isSameId';
import type { TagNode } from './records';

/* Look-ups in a tree of tags. */

export const isAmong = (ids: readonly Id[], { id }: TagNode) => ids.some((one) => isSameId(one, id));

/** Puts a tag and all below it into the map, each under its id. */
export function putTagToMap(map: Map<string, TagNode>, tag: TagNode): void {
  map.set(String(tag.id), tag);
  for (const child of tag.children ?? []) putTagToMap(map, child);
}

/** The tags at or below one whose ids are listed, in the order of the list. */
export function getSelectTagFromIdsAll(tag: TagNode, ids: readonly Id[]): readonly TagNode[] {
  const map = new Map<string, TagNode>();
  if (ids.length > 0) putTagToMap(map, tag);
  return uniq(ids.map(String)).flatMap((id) => map.get(id) ?? []);
}

/** The tag that another one stands right below. */
export function findParnetTag(root: TagNode, tag: TagNode): TagNode | undefined {
  const { children = [] } = root;
  if (children.some(({ id }) => isSameId(id, tag.id))) return root;
  for (const child of children) {
    const parent = findParnetTag(child, tag);
    if (parent) return parent;
  }
  return undefined;
}

export function getChildTagIds({ children = [] }: TagNode): readonly Id[] {
  return children.flatMap((child) => [child.id, ...getChildTagIds(child)]);
}
