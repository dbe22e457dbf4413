import { isSameId, type Id } from '#/common/utils/isSameId';
import type { TagNode } from '../records';
import { findParnetTag, getSelectTagFromIdsAll, isAmong } from '../TagUtils';

/*
 * How a press changes what is chosen. That is a list of ids in the order of the presses; a tag stands in it for
 * itself, or, by its chip "all", for all below it. Each group of the tree decides by its own rules.
 */

interface Place {
  /** The group that the pressed tag belongs to, and the tag right above it. */
  group: TagNode;
  parent: TagNode;
  tag: TagNode;
}

/** Tells whether an earlier choice in the group stays when another tag of it is chosen. */
type Stays = (earlier: TagNode, place: Place) => boolean;

const isOne = (tag: TagNode, other: TagNode) => isSameId(tag.id, other.id);
const isBelow = (tag: TagNode, { children = [] }: TagNode) => children.some((child) => isOne(child, tag));

const nothing: Stays = () => false;
const everything: Stays = () => true;
const siblings: Stays = (earlier, { parent }) => isBelow(earlier, parent);
/** What neither holds the tag nor is held by it. */
const apart: Stays = (earlier, { group, parent, tag }) =>
  !isOne(earlier, group) && !isOne(earlier, parent) && !isBelow(earlier, tag);
const elsewhere: Stays = (earlier, place) => apart(earlier, place) && !siblings(earlier, place);
const leaves: Stays = (earlier, { group }) => !isOne(earlier, group) && !isBelow(earlier, group);
const otherBranches: Stays = (earlier, place) => !isOne(earlier, place.group) && !siblings(earlier, place);

/** By whether one or several tags may be chosen. */
type ByMode<Rule> = readonly [one: Rule, several: Rule];

export interface Rules {
  /** Where the group is chosen as a whole, by the group's mode. */
  whole: ByMode<Stays>;
  /** Where a tag right below the group is chosen, by the group's mode. */
  branch: ByMode<Stays>;
  /** Where a tag further down is chosen, by the group's mode, then by that of the tag above it. */
  leaf: ByMode<ByMode<Stays>>;
  /** A group chosen as a whole leaves the other groups alone, also where only one group may have a choice. */
  wholeSparesOthers?: boolean;
}

export const TWO_PANES: Rules = {
  whole: [nothing, everything],
  branch: [nothing, everything],
  leaf: [
    [nothing, leaves],
    [nothing, everything],
  ],
  wholeSparesOthers: true,
};

export const TWO_PANES_TO_SUBSCRIBE: Rules = {
  whole: [nothing, nothing],
  branch: [nothing, apart],
  leaf: [
    [nothing, siblings],
    [nothing, apart],
  ],
  wholeSparesOthers: true,
};

export const DRAWER: Rules = {
  whole: [nothing, everything],
  branch: [nothing, everything],
  leaf: [
    [nothing, siblings],
    [otherBranches, everything],
  ],
};

export const DRAWER_TO_SUBSCRIBE: Rules = {
  whole: [nothing, nothing],
  branch: [nothing, apart],
  leaf: [
    [nothing, siblings],
    [elsewhere, apart],
  ],
};

/** What is chosen after a press on a tag: without it if it was chosen, else with it. */
export function chosenAfter(
  rules: Rules,
  root: TagNode,
  chosen: readonly Id[],
  tag: TagNode,
  isOneGroup: boolean,
): readonly Id[] {
  const group = root.children?.find((one) => getSelectTagFromIdsAll(one, [tag.id]).length > 0);
  const parent = group && findParnetTag(root, tag);
  if (!group || !parent) return chosen;

  const isWhole = isOne(tag, group);
  const here = getSelectTagFromIdsAll(group, chosen);
  const sparesOthers = !isOneGroup || (isWhole && rules.wholeSparesOthers);
  const others = sparesOthers ? chosen.filter((id) => !here.some((one) => isSameId(one.id, id))) : [];
  const choose = (stays: Stays, ...added: readonly TagNode[]) => [
    ...others,
    ...[...here.filter((one) => stays(one, { group, parent, tag })), ...added].map(({ id }) => id),
  ];
  if (isAmong(chosen, tag)) return choose((one) => !isOne(one, tag));

  const mode = byMode(group);
  if (isWhole) return choose(rules.whole[mode], tag);
  if (isBelow(tag, group)) return choose(rules.branch[mode], tag);
  return choose(rules.leaf[mode][byMode(parent)], tag);
}

const byMode = ({ filter_mode }: TagNode) => (filter_mode === 2 ? 1 : 0);
