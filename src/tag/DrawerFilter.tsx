import xor from 'lodash/xor';
import { Fragment, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { Id } from '#/common/utils/isSameId';
import { ChildPanel } from './chips/ChildPanel';
import { ChipGroup } from './chips/ChipGroup';
import { GREY, inked, NEW_PILL, PILL, type ChipLook } from './chips/looks';
import { DRAWER, DRAWER_TO_SUBSCRIBE } from './choice/rules';
import { BAR, BOXES, ChoiceFoot, NEW_BOXES, withAccent } from './Foot';
import { NoTags } from './NoTags';
import { SideDrawer } from './SideDrawer';
import { SubscribeButton } from './subscription/SubscribeButton';
import type { TagModalProps } from './TagModalProps';
import { getSelectTagFromIdsAll } from './TagUtils';
import { useTagFilter, type TagFilterProps } from './useTagFilter';

const KINDS = {
  plain: { rules: DRAWER, canSubscribe: false, lookOf: () => PLAIN },
  subscription: { rules: DRAWER_TO_SUBSCRIBE, canSubscribe: true, lookOf: phoneLook },
  tablet: { rules: DRAWER_TO_SUBSCRIBE, canSubscribe: true, lookOf: tabletLook },
};

export interface DrawerFilterProps extends TagFilterProps {
  kind: keyof typeof KINDS;
  isPad?: boolean;
}

/** All groups of a tree in a drawer; the tags below a chip in a panel over it. */
export function DrawerFilter({ kind, isPad, ...props }: DrawerFilterProps) {
  const { tag, columnNum, subscribeSup, tagTransparentColor = DIMMED } = props;
  const filter = useTagFilter(props, KINDS[kind]);
  const { groups, chosen, choice } = filter;
  const [unfolded, setUnfolded] = useState<readonly Id[]>([]);
  const [openedId, setOpenedId] = useState<Id>();
  const [opened] = openedId === undefined ? [] : getSelectTagFromIdsAll(tag, [openedId]);
  const closePanel = () => setOpenedId(undefined);
  // A panel belongs to the opening in which it was opened.
  if (openedId !== undefined && !filter.place.visible) closePanel();

  const isTablet = kind === 'tablet';
  const look = KINDS[kind].lookOf(props);
  const width = isPad ? 349 : 295;
  return (
    <SideDrawer
      {...filter.place}
      {...(opened && { onRequestClose: closePanel })}
      width={width}
      color={tagTransparentColor}
      over={
        opened ? (
          <ChildPanel
            tag={opened}
            width={(width * 2) / 3}
            color={props.tagChildTransparentColor}
            look={look.chips}
            footLook={look.foot}
            chosen={chosen}
            onPress={(pressed, title) => {
              filter.press(pressed, title);
              if (kind === 'plain') closePanel();
            }}
            onBack={closePanel}
          />
        ) : null
      }
    >
      {groups.length > 0 ? (
        <ScrollView contentContainerStyle={isTablet ? styles.lined : styles.spaced}>
          {groups.map((group) => (
            <Fragment key={group.id}>
              <ChipGroup
                tag={group}
                look={look.chips}
                columnNum={columnNum}
                chosen={chosen}
                isFolded={!unfolded.includes(group.id)}
                onFold={() => setUnfolded(xor(unfolded, [group.id]))}
                onPress={filter.press}
                onOpen={({ id }) => setOpenedId(id)}
              />
              {isTablet ? <View style={styles.line} /> : null}
            </Fragment>
          ))}
        </ScrollView>
      ) : (
        <NoTags look={look.noTags} />
      )}
      <ChoiceFoot
        look={look.foot}
        isEmpty={groups.length === 0}
        isGrey={isTablet ? choice.ids.length === 0 : undefined}
        activeOpacity={look.chips.activeOpacity}
        beginsWithLine={kind === 'subscription'}
        onReset={filter.clearSelectTags}
        onDone={() => filter.hide()}
      >
        {kind === 'subscription' && subscribeSup ? (
          <SubscribeButton subscription={filter.subscription} choice={choice} hide={filter.hide} />
        ) : null}
      </ChoiceFoot>
    </SideDrawer>
  );
}

const DIMMED = 'rgba(0,0,0,.4)';
const PLAIN = { chips: GREY, foot: BAR, noTags: 'common' } as const;

function phoneLook({ is_ink, ...props }: TagModalProps) {
  const chips = withArrows(GREY, props);
  return { ...PLAIN, chips: is_ink ? inked(chips) : chips };
}

function tabletLook({ isNewUi, tagMainColor, tabColor, ...props }: TagModalProps) {
  const chips = withArrows(isNewUi ? NEW_PILL : PILL, props);
  return {
    chips: { ...chips, accent: tagMainColor ?? chips.accent },
    foot: withAccent(isNewUi ? NEW_BOXES : BOXES, tabColor),
    noTags: isNewUi ? 'newTablet' : 'tablet',
  } as const;
}

/** Pages may have arrows of their own for chips below which something is chosen. */
function withArrows(look: ChipLook, page: TagModalProps): ChipLook {
  const [ltr, rtl] = look.arrowBelowChosen;
  const { ic_arrow_right_selected = ltr, ic_arrow_right_selected_rtl = rtl } = page;
  return { ...look, arrowBelowChosen: [ic_arrow_right_selected, ic_arrow_right_selected_rtl] };
}

const styles = StyleSheet.create({
  spaced: { gap: 12, paddingBottom: 12 },
  lined: { paddingBottom: 12 },
  line: { height: 0.5, marginHorizontal: 12, backgroundColor: '#e5e5e5' },
});
