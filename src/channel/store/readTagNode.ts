import { asNumber, asText, isRecord } from '#/host/json';
import type { Id, TagNode } from '../records';

/** A tag with all below it, as a service tells it. What has no id is none. */
export function readTagNode(value: unknown): TagNode | undefined {
  if (!isRecord(value) || !isId(value.id)) return undefined;
  const { id, parent_id, children } = value;
  return {
    id,
    title: asText(value.title),
    children: Array.isArray(children) ? children.flatMap((child) => readTagNode(child) ?? []) : undefined,
    parent_id: isId(parent_id) ? parent_id : undefined,
    filter_mode: asNumber(value.filter_mode),
    custom_type: asText(value.custom_type),
    code: asText(value.code),
    next_level_name: asText(value.next_level_name),
  };
}

/** The root of a tree only holds the groups, and may come without an id. */
export function readTagTree(value: unknown): TagNode | undefined {
  return readTagNode(isRecord(value) ? { id: '', ...value } : value);
}

export function isId(value: unknown): value is Id {
  return typeof value === 'string' || typeof value === 'number';
}
