import xor from 'lodash/xor';
import { useState } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import type { Id } from '#/common/utils/isSameId';
import * as StaticColor from '#/common/views/base/StaticColor';
import { QZText } from '#/common/views/QZText';
import { backPicture } from '#/common/views/widget/backPicture';
import { Grid } from '#/common/views/widget/Grid';
import { ModalWindow } from '#/common/views/widget/ModalWindow';
import { Toolbar } from '#/common/views/widget/Toolbar';
import { UIConfig } from '#/skin/UIConfig';
import { Chip } from './chips/Chip';
import { ChipGroup, headingOf } from './chips/ChipGroup';
import { GREY } from './chips/looks';
import { TWO_PANES, TWO_PANES_TO_SUBSCRIBE } from './choice/rules';
import { BAR, ChoiceFoot } from './Foot';
import { NoTags } from './NoTags';
import type { TagNode } from './records';
import { SubscribeButton } from './subscription/SubscribeButton';
import { isAmong } from './TagUtils';
import { Lang } from './texts';
import { useTagFilter, type TagFilterProps } from './useTagFilter';

const KINDS = {
  plain: { rules: TWO_PANES, canSubscribe: false },
  subscription: { rules: TWO_PANES_TO_SUBSCRIBE, canSubscribe: true },
};

export interface TwoPaneFilterProps extends TagFilterProps {
  kind: keyof typeof KINDS;
}

/** The groups of a tree side by side with the tags of one of them, on a screen of their own. */
export function TwoPaneFilter({ kind, ...props }: TwoPaneFilterProps) {
  const { columnNum = 3, navIcon = backPicture(), toolbarBg, toolbarTitleColor, subscribeSup } = props;
  const filter = useTagFilter(props, KINDS[kind]);
  const { groups, chosen, choice, hide } = filter;
  const [shownId, setShownId] = useState<Id>();
  const [unfolded, setUnfolded] = useState<readonly Id[]>([]);

  const shown = groups.find(({ id }) => id === shownId) ?? groups[0];
  const canSubscribe = kind === 'subscription';
  const titleOf = (tag: TagNode, most: number) =>
    canSubscribe ? headingOf({ ...tag, title: shortened(tag.title, most) }) : tag.title;
  return (
    <ModalWindow {...filter.place}>
      <View style={styles.page}>
        <Toolbar
          navIcon={navIcon}
          navAccessibilityLabel={Lang.backBt}
          title={shown && titleOf(shown, 20)}
          titleColor={toolbarTitleColor}
          style={{ backgroundColor: toolbarBg }}
          onIconClicked={() => hide()}
        />
        <View style={styles.panes}>
          <ScrollView style={styles.groups}>
            {groups.map((group) => {
              const isShown = group === shown;
              return (
                <TouchableOpacity
                  key={group.id}
                  accessibilityRole="tab"
                  accessibilityState={{ selected: isShown }}
                  style={[styles.group, isShown ? styles.shownGroup : null]}
                  onPress={() => setShownId(group.id)}
                >
                  {isShown ? <View style={styles.mark} /> : null}
                  <QZText numberOfLines={2} style={[styles.groupTitle, isShown ? styles.shownTitle : null]}>
                    {titleOf(group, 8)}
                  </QZText>
                </TouchableOpacity>
              );
            })}
          </ScrollView>
          <View style={styles.tags}>
            {shown ? (
              <ScrollView key={shown.id} contentContainerStyle={styles.chips}>
                <Grid
                  data={[shown]}
                  itemsPerRow={columnNum}
                  columnGap={GREY.columnGap}
                  style={[GREY.rows, styles.whole]}
                  renderItem={() => (
                    <Chip
                      tag={shown}
                      look={GREY}
                      text={Lang.all}
                      isChosen={isAmong(chosen, shown)}
                      onPress={() => filter.press(shown, Lang.all, false)}
                    />
                  )}
                />
                {shown.children?.map((tag, index) => (
                  <ChipGroup
                    key={tag.id}
                    tag={tag}
                    look={GREY}
                    style={index > 0 ? styles.next : null}
                    columnNum={columnNum}
                    chosen={chosen}
                    isFolded={!unfolded.includes(tag.id)}
                    onFold={() => setUnfolded(xor(unfolded, [tag.id]))}
                    onPress={filter.press}
                  />
                ))}
              </ScrollView>
            ) : (
              <NoTags look="common" />
            )}
          </View>
        </View>
        <ChoiceFoot
          look={BAR}
          isEmpty={groups.length === 0}
          beginsWithLine={canSubscribe}
          onReset={filter.clearSelectTags}
          onDone={() => hide()}
        >
          {canSubscribe && subscribeSup ? (
            <SubscribeButton subscription={filter.subscription} choice={choice} hide={hide} />
          ) : null}
        </ChoiceFoot>
      </View>
    </ModalWindow>
  );
}

function shortened(title = '', most: number): string {
  const letters = [...title];
  return letters.length > most ? `${letters.slice(0, most).join('')}...` : title;
}

const styles = StyleSheet.create({
  page: { flex: 1, paddingBottom: UIConfig.HOMEBAR_HEIGHT, backgroundColor: StaticColor.COLOR7 },
  panes: { flex: 1, flexDirection: 'row' },
  groups: { flexGrow: 0, width: 110, backgroundColor: StaticColor.COLOR9 },
  group: {
    justifyContent: 'center',
    minHeight: 54,
    paddingHorizontal: 4,
    borderBottomWidth: 1,
    borderBottomColor: StaticColor.COLOR8,
  },
  shownGroup: { backgroundColor: StaticColor.COLOR7 },
  mark: {
    position: 'absolute',
    start: 0,
    top: 0,
    bottom: 0,
    width: 1.5,
    backgroundColor: StaticColor.COLOR14,
  },
  groupTitle: { color: StaticColor.COLOR2, fontSize: 14, textAlign: 'center' },
  shownTitle: { color: StaticColor.COLOR14 },
  tags: { flex: 1, borderStartWidth: 1, borderStartColor: StaticColor.COLOR9 },
  chips: { paddingBottom: 12 },
  whole: { paddingBottom: 7 },
  next: { marginTop: 12 },
});
