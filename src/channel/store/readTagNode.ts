import { asNumber, asText, asTextOrNumber, isRecord, listOf, recordOf } from '#/host/json';
import type { TagNode } from '#/tag/records';

/** A tag with all below it, as a service tells it. What has no id is none. */
export const readTagNode: (value: unknown) => TagNode | undefined = recordOf(
  {
    id: asTextOrNumber,
    title: asText,
    children: (value: unknown) => listOf(readTagNode)(value),
    parent_id: asTextOrNumber,
    filter_mode: asNumber,
    custom_type: asText,
    code: asTextOrNumber,
    next_level_name: asText,
  },
  'id',
);

/** The root of a tree only holds the groups, and may come without an id. */
export function readTagTree(value: unknown): TagNode | undefined {
  return readTagNode(isRecord(value) && 'children' in value ? { ...value, id: value.id ?? '' } : value);
}
