import { useImperativeHandle, useState, type Ref } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity, useWindowDimensions, View } from 'react-native';
import chunk from 'lodash/chunk';
import { useArrival } from '#/common/utils/secondTap';
import * as StaticColor from '#/common/views/base/StaticColor';
import { QZText } from '#/common/views/QZText';
import { DropDown } from '#/common/views/widget/DropDown';
import type { CatalogFilter, TagNode } from '#/tag/records';
import { SHOW_TAG_FIRST, SHOW_TAG_SECOND, SHOW_TAG_THIRD } from '../constants/ResourceQueryVo';
import { tabColorStyle } from '../constants/tabColorStyle';
import { isSameId, type Id } from '#/common/utils/isSameId';
import { panelLooks } from './panelLooks';
import {
  useDropDown,
  type Anchor,
  type DropDownOptions,
  type PanelHandle,
  type PickListener,
} from './useDropDown';

const CHIPS_IN_ROW = 3;
/** What a long list leaves of the window. */
const LEAST_CLEAR = 200;

export interface TagPanelHandle extends Omit<PanelHandle, '_showAndSetDistance'> {
  /** Opens the panel below the anchor, with the tags of a level; not without a chosen one. */
  _showAndSetDistance: (
    anchor: Anchor | null,
    offset: number,
    callback: PickListener | undefined,
    _flag: unknown,
    chosen: TagNode | undefined,
    level: number,
    maxLevel: number,
    tags: readonly TagNode[] | undefined,
  ) => void;
}

export interface XTagSelectModalV1Props extends DropDownOptions {
  ref?: Ref<TagPanelHandle>;
  /** The tags that were chosen last, by level. */
  getSeletTag?: () => ReadonlyMap<number, TagNode>;
  /** Hears of every pick: the tag, what to filter by, and the level at which it was picked. */
  onTimeStatusChanged?: (
    id: Id,
    tag: TagNode,
    filter: CatalogFilter,
    tagId: Id,
    level: number,
    maxLevel: number,
  ) => void;
}

interface Shown {
  level: number;
  maxLevel: number;
  chosen: TagNode;
  tags: readonly TagNode[];
}

/** The tags of one level to choose from, and after a choice those below it, down to the last level. */
export function XTagSelectModalV1({
  ref,
  getSeletTag,
  onTimeStatusChanged,
  ...options
}: XTagSelectModalV1Props) {
  const panel = useDropDown(options);
  const [shown, setShown] = useState<Shown>();
  const { height } = useWindowDimensions();
  useArrival(panel.place.visible && shown?.level);
  useImperativeHandle(ref, () => ({
    _showAndSetDistance(anchor, offset, callback, _flag, chosen, level, maxLevel, tags) {
      panel.measure(anchor, (frame) => {
        if (!chosen || !tags?.length) return;
        setShown({ level, maxLevel, chosen, tags });
        panel.showAt(frame.top + Math.max(offset, frame.height), callback);
      });
    },
    show: panel.show,
    _hideMode: panel.hide,
  }));
  if (!shown) return null;

  const { level, maxLevel, chosen, tags } = shown;
  const pick = (tag: TagNode) => {
    const [below, deepest] = impliedBy(tag, shown, getSeletTag?.());
    if (below) setShown({ level: level + 1, maxLevel, chosen: below, tags: tag.children ?? [] });
    else panel.hide();
    panel.tellPick(tag.id);
    const filter = { items: [{ ids: [deepest.code || deepest.id] }] };
    onTimeStatusChanged?.(tag.id, tag, filter, tag.id, level, maxLevel);
  };

  const showsChips = level === SHOW_TAG_SECOND;
  const renderTag = (tag: TagNode) => {
    const isChosen = isSameId(tag.id, chosen.id);
    return (
      <TouchableOpacity
        key={tag.id}
        accessibilityRole="menuitem"
        accessibilityState={{ selected: isChosen }}
        style={showsChips ? [styles.chip, isChosen ? styles.chosenChip : null] : styles.line}
        onPress={() => pick(tag)}
      >
        <QZText style={[showsChips ? styles.chipText : styles.lineText, isChosen ? styles.chosen : null]}>
          {tag.title}
        </QZText>
      </TouchableOpacity>
    );
  };
  return (
    <DropDown {...panel.place}>
      <View accessibilityRole="menu" style={[panelLooks.x, { maxHeight: height - LEAST_CLEAR }]}>
        <ScrollView key={level}>
          {showsChips
            ? rowsOfChips(tags).map((row, index) => (
                <View key={index} style={styles.chips}>
                  {row.map((tag) => (
                    <View key={tag.id} style={styles.cell}>
                      {renderTag(tag)}
                    </View>
                  ))}
                </View>
              ))
            : tags.map(renderTag)}
        </ScrollView>
      </View>
    </DropDown>
  );
}

/**
 * What a pick chooses along with the tag: one below it, where the panel goes on to that level, and the deepest one,
 * to filter by. What was chosen below the same tag before is chosen again, else the first.
 */
function impliedBy(
  tag: TagNode,
  { level, maxLevel }: Shown,
  remembered: ReadonlyMap<number, TagNode> = new Map(),
): [below: TagNode | undefined, deepest: TagNode] {
  const isSame = isSameId(remembered.get(level)?.id, tag.id);
  const chosenBelow = ({ children = [] }: TagNode, at: number) =>
    children[0] && ((isSame && remembered.get(at)) || children[0]);

  const below = level === maxLevel ? undefined : chosenBelow(tag, level + 1);
  if (!below) return [undefined, tag];
  const reachesThird = level === SHOW_TAG_FIRST && maxLevel === SHOW_TAG_THIRD;
  return [below, (reachesThird && chosenBelow(below, SHOW_TAG_THIRD)) || below];
}

/** Tags of another kind begin a new row, once: grades of the next school tell themselves by how they end. */
function rowsOfChips(tags: readonly TagNode[]): TagNode[][] {
  const last = tags.findIndex(({ title }, index) => {
    const next = tags[index + 1]?.title;
    return title && next && title.slice(-1) !== next.slice(-1);
  });
  return [...chunk(tags.slice(0, last + 1), CHIPS_IN_ROW), ...chunk(tags.slice(last + 1), CHIPS_IN_ROW)];
}

const styles = StyleSheet.create({
  line: { justifyContent: 'center', minHeight: 39, paddingStart: 35, paddingEnd: 12 },
  lineText: { color: StaticColor.COLOR1, fontSize: 14 },
  chips: { flexDirection: 'row', marginEnd: 9 },
  cell: { width: '33.3%', paddingStart: 7, paddingTop: 15 },
  chip: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 33,
    paddingVertical: 4,
    paddingHorizontal: 7,
    borderRadius: 18,
    backgroundColor: StaticColor.COLOR10,
  },
  chosenChip: {
    borderWidth: 0.5,
    borderColor: 'rgba(30,98,236,0.1)',
    backgroundColor: 'rgba(30,98,236,0.1)',
  },
  chipText: { color: StaticColor.COLOR1, fontSize: 13, textAlign: 'center' },
  chosen: { color: tabColorStyle.fiterMainColor },
});
