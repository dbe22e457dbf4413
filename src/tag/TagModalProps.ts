import type { Ref } from 'react';
import type { Id } from '#/common/utils/isSameId';
import type { TabColor } from '#/common/views/base/TabColor';
import type { CatalogFilter, TagNode } from './records';

export interface TagModalHandle {
  /** Opens the filter with the tags that the page filters by. While it is open, nothing happens. */
  show: (selectTagIds?: readonly Id[] | null) => void;
  hide: () => void;
  /** Takes all choices back, and reports that. */
  clearSelectTags: () => void;
  /** Says something over the page, also while the filter is closed. Only the X page's filter does. */
  showToast?: (text: string) => void;
  /** Makes the tags below one known before they are asked for. Only the X page's filter does. */
  setMap?: (tag: TagNode) => void;
}

/** The chosen tag of each level, by the id of the tag whose children the level shows. */
export type ChoiceByLevel = Readonly<Record<string, readonly TagNode[]>>;

/**
 * Hears of every press: all chosen ids, the title of the tag just pressed, and what to filter by; null stands for
 * no title and no filter. Filters that go down a tree level by level also tell the titles of the way, whether the
 * press chose, and, on the X page, the choice of each level. After a reset the first value is null, and the only one.
 */
export type TagListener = (
  ids: readonly Id[] | null,
  title?: string | null,
  catalog?: CatalogFilter | null,
  names?: string,
  isSelect?: boolean,
  selectTags?: ChoiceByLevel,
) => void;

/** What a channel page gives to its tag filter. Each kind of filter takes what it needs. */
export interface TagModalProps {
  ref?: Ref<TagModalHandle>;
  /** The root; its children are the groups. */
  tag: TagNode;
  /** The tags that the page filters by at first. */
  selectTagIds?: readonly Id[] | null;
  onSelectTagChanged?: TagListener;
  /** 2: a choice in one group takes back those in the others. */
  tagType?: number | string;
  /** Chips in a row. */
  columnNum?: number;

  /** Combinations of tags can be subscribed to. */
  isTagShowSub?: boolean;
  channelItem?: { id?: Id };
  appKey?: string;
  /** Loads the tags below one that came without. */
  geteTagChildren?: (id: Id) => Promise<Partial<TagNode>>;

  isXUi?: boolean;
  isNewUi?: boolean;
  /** An e-ink screen, which shows neither pale colours nor presses well. */
  is_ink?: boolean;
  navIcon?: number;
  toolbarBg?: string;
  toolbarTitleColor?: string;
  tabColor?: TabColor;
  tagMainColor?: string;
  /** Of the page beside the filter, and of the filter beside a panel over it. */
  tagTransparentColor?: string;
  tagChildTransparentColor?: string;
  /** Marks a chip below which something is chosen, by the reading direction. */
  ic_arrow_right_selected?: number;
  ic_arrow_right_selected_rtl?: number;
}
