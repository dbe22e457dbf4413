import { useRef, type Ref } from 'react';
import { StyleSheet, useWindowDimensions, View, type StyleProp, type ViewStyle } from 'react-native';
import * as StaticColor from '#/common/views/base/StaticColor';
import { QZText } from '#/common/views/QZText';
import { isIOS } from '#/host/platform';
import { SHOW_TAG_FIRST, SHOW_TAG_SECOND, SHOW_TAG_THIRD } from '../constants/ResourceQueryVo';
import { FilterButton } from './FilterButton';
import type { FilterPress } from './FilterButtons';

/** Beside each button, where there is no title. It makes room for larger texts. */
const MARGIN = isIOS() ? 12 : 15;
/** The title makes room for long tags, down to this with the room around it. */
const LEAST_TITLE = 100;

export interface TagLevelButtonsProps {
  style?: StyleProp<ViewStyle>;
  /** Shows the section's title, where it has one, and then two levels only. */
  is_title_show?: boolean;
  title?: string;
  /** The tags chosen on each level; no tag, no button. */
  firstTitle?: string;
  secondTitle?: string;
  thirdTitle?: string;
  /** The level whose drop-down is open: `SHOW_TAG_…`. */
  isTagQuery?: number;
  onFirstPress?: FilterPress;
  onSecondPress?: FilterPress;
  onThirdPress?: FilterPress;
  /** The second button beside a title, for the guide tip to point at. */
  secondRef?: Ref<View>;
}

/** The ways to narrow the resources of an X page: a button for each level of its tags. */
export function TagLevelButtons({
  style,
  is_title_show,
  title,
  isTagQuery,
  secondRef,
  ...levels
}: TagLevelButtonsProps) {
  const row = useRef<View>(null);
  const { width, fontScale } = useWindowDimensions();
  const button = (caption: string, level: number, onPress?: FilterPress) => (
    <FilterButton
      look="x"
      caption={caption}
      isOpen={isTagQuery === level}
      onPress={() => onPress?.(row.current)}
    />
  );
  const first = levels.firstTitle ? button(levels.firstTitle, SHOW_TAG_FIRST, levels.onFirstPress) : null;
  const second = levels.secondTitle
    ? button(levels.secondTitle, SHOW_TAG_SECOND, levels.onSecondPress)
    : null;
  const third = levels.thirdTitle ? button(levels.thirdTitle, SHOW_TAG_THIRD, levels.onThirdPress) : null;

  return (
    <View ref={row} collapsable={false} style={[styles.row, style]}>
      {is_title_show && title ? (
        <>
          <QZText numberOfLines={1} style={styles.title}>
            {title}
          </QZText>
          <View style={[styles.beside, { maxWidth: width - LEAST_TITLE }]}>
            <View style={styles.first}>{first}</View>
            {second ? (
              <View ref={secondRef} collapsable={false} style={[styles.last, { maxWidth: width / 3 - 15 }]}>
                {second}
              </View>
            ) : null}
          </View>
        </>
      ) : (
        [first, second, third].map((level, index) =>
          level ? (
            <View key={index} style={[styles.cell, { paddingHorizontal: MARGIN / fontScale }]}>
              {level}
            </View>
          ) : null,
        )
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    minHeight: 40,
    backgroundColor: StaticColor.COLOR7,
  },
  title: {
    flexShrink: 1,
    maxWidth: 110,
    marginStart: 12.5,
    marginEnd: 30,
    color: StaticColor.COLOR2,
    fontSize: 18,
    fontWeight: 'bold',
  },
  beside: { flexDirection: 'row', flexGrow: 1, justifyContent: 'flex-end' },
  first: { flexShrink: 1, marginEnd: 17 },
  last: { marginEnd: 17 },
  cell: { flex: 1 },
});
