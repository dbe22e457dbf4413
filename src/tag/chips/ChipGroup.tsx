import { use, useLayoutEffect, useRef, useState } from 'react';
import { Image, StyleSheet, TouchableOpacity, View, type StyleProp, type ViewStyle } from 'react-native';
import type { Id } from '#/common/utils/isSameId';
import { replacing } from '#/common/utils/secondTap';
import { QZText } from '#/common/views/QZText';
import { backPicture } from '#/common/views/widget/backPicture';
import { Grid } from '#/common/views/widget/Grid';
import { isRTL } from '#/host/platform';
import { TitleContext } from '#/navigator/ScreenTitle';
import type { TagNode } from '../records';
import downIcon from '../res/down_icon_normal.png';
import arrowIcon from '../res/ic_arrow_right_normal.png';
import arrowIconRTL from '../res/ic_arrow_right_normal_rtl.png';
import upIcon from '../res/up_icon_normal.png';
import { getChildTagIds, isAmong } from '../TagUtils';
import { Lang } from '../texts';
import { Chip } from './Chip';
import type { ChipLook } from './looks';

/** So many chips a folded group shows. */
const FOLDED = 9;

export interface ChipGroupProps {
  tag: TagNode;
  look: ChipLook;
  title?: string;
  style?: StyleProp<ViewStyle>;
  columnNum?: number;
  chosen: readonly Id[];
  /** Chips in front of those for the children: one that stands for the tag as a whole. */
  hasWhole?: boolean;
  isFolded?: boolean;
  /** A group with many chips can be folded. */
  onFold?: () => void;
  onBack?: () => void;
  /** `title` is what the chip says. */
  onPress: (tag: TagNode, title?: string) => void;
  /** Takes the press on a chip with tags below it, which bears an arrow then. */
  onOpen?: (tag: TagNode) => void;
}

/** A tag as a heading, with its children as chips below. */
export function ChipGroup({
  tag,
  look,
  title = headingOf(tag),
  style,
  columnNum = 3,
  chosen,
  hasWhole = true,
  isFolded,
  onFold,
  onBack,
  onPress,
  onOpen,
}: ChipGroupProps) {
  const tags = [...(hasWhole ? [tag] : []), ...(tag.children ?? [])];
  const canFold = onFold && tags.length > FOLDED;
  const panelTitle = use(TitleContext);

  const textOf = (one: TagNode) => (one === tag ? Lang.all : one.title);
  const opens = (one: TagNode) => Boolean(onOpen && one !== tag && one.children?.length);
  const press = (one: TagNode) => (opens(one) ? onOpen?.(one) : onPress(one, textOf(one)));
  // The chips' own handler stays the same: with a new one all of them would be drawn again.
  const latest = useRef(press);
  useLayoutEffect(() => {
    latest.current = press;
  });
  const [pressChip] = useState(() => (one: TagNode) => latest.current(one));
  return (
    <View style={style}>
      <View style={[styles.heading, look.heading, onBack ? styles.withBack : null]}>
        {onBack ? (
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={Lang.backBt}
            activeOpacity={look.activeOpacity}
            hitSlop={10}
            onPress={onBack}
          >
            <Image source={backPicture()} style={styles.back} />
          </TouchableOpacity>
        ) : null}
        <QZText
          ref={onBack ? panelTitle : null}
          accessibilityRole="header"
          numberOfLines={1}
          style={[styles.title, look.title, canFold ? null : styles.beforeEnd]}
        >
          {title}
        </QZText>
        {canFold ? (
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={title}
            accessibilityState={{ expanded: !isFolded }}
            activeOpacity={look.activeOpacity}
            hitSlop={10}
            style={[styles.fold, look.fold]}
            onPress={replacing(onFold)}
          >
            <Image source={isFolded ? downIcon : upIcon} style={styles.foldIcon} />
          </TouchableOpacity>
        ) : null}
      </View>
      <Grid
        data={canFold && isFolded ? tags.slice(0, FOLDED) : tags}
        itemsPerRow={columnNum}
        rowGap={look.rowGap}
        columnGap={look.columnGap}
        style={look.rows}
        renderItem={(one) => {
          const text = textOf(one);
          const isChosen = isAmong(chosen, one);
          return (
            <Chip
              tag={one}
              look={look}
              text={text}
              label={one === tag ? `${title} ${text}` : undefined}
              isChosen={isChosen}
              arrow={opens(one) ? arrowOf(one, look, chosen, isChosen) : undefined}
              onPress={pressChip}
            />
          );
        }}
      />
    </View>
  );
}

/** Says with the title when several may be chosen. */
export const headingOf = ({ title = '', filter_mode }: TagNode) =>
  filter_mode === 2 ? title + Lang.multipleChoice : title;

function arrowOf(tag: TagNode, look: ChipLook, chosen: readonly Id[], isChosen: boolean): number {
  const isBelowChosen = getChildTagIds(tag).some((id) => isAmong(chosen, { id }));
  const [ltr, rtl] =
    (isChosen && look.arrowChosen) || (isBelowChosen ? look.arrowBelowChosen : [arrowIcon, arrowIconRTL]);
  return isRTL() ? rtl : ltr;
}

const styles = StyleSheet.create({
  heading: { flexDirection: 'row', alignItems: 'center' },
  withBack: { paddingStart: 10 },
  back: { width: 18, height: 18, marginEnd: 1 },
  title: { flex: 1 },
  beforeEnd: { marginEnd: 15 },
  fold: { alignSelf: 'stretch', justifyContent: 'center' },
  foldIcon: { width: 14, height: 8 },
});
