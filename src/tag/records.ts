import type { Id } from '#/common/utils/isSameId';

/** A tag or a catalogue. Below the root stand the groups, below them what can be chosen. */
export interface TagNode {
  id: Id;
  title?: string;
  children?: readonly TagNode[];
  parent_id?: Id;
  /** 2: several children may be chosen together. */
  filter_mode?: number;
  custom_type?: string;
  /** Names the node in catalogue filters, where it has one. */
  code?: Id;
  next_level_name?: string;
}

/** One entry a group of tags, each with what was chosen of it, by code or id. */
export interface CatalogFilter {
  items: readonly { ids: readonly Id[] }[];
}
