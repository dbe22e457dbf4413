import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { enlarged } from '#/common/views/base/FontSize';
import { CardFrame } from '#/learningcard/new/CardFrame';
import type { ResourceItem } from '#/learningcard/records';
import type { Look } from './looks';
import { DISPLAY_TYPE_SINGLE, type Measures } from './measure';

interface ItemFrameProps {
  item: ResourceItem;
  look: Look;
  measures: Measures;
  /** Shows where there is no cover, or none yet. */
  defaultCover: number;
  onCover?: ReactNode;
  titleLines?: number;
  /** Stands below the title; beside it where the item has a row to itself. */
  children?: ReactNode;
  /** Stands below all of it. */
  foot?: ReactNode;
  onPress: () => void;
}

/** A cover over its title, and one tap for all of it. */
export function ItemFrame({
  item: { title, extra, cover_url },
  look,
  measures: { displayType, itemWidth, corner },
  defaultCover,
  onCover,
  titleLines,
  children,
  foot,
  onPress,
}: ItemFrameProps) {
  const isSingle = displayType === DISPLAY_TYPE_SINGLE;
  return (
    <CardFrame
      card={{ image01: extra?.cover_url || cover_url, label01: title, intent: onPress }}
      placeholder={defaultCover}
      onCover={onCover}
      style={{ width: itemWidth }}
      coverStyle={{ width: itemWidth, height: (itemWidth * 2) / 3, borderRadius: corner }}
      textsStyle={isSingle ? styles.row : [styles.column, { rowGap: look.lineGap }]}
      titleStyle={[styles.title, isSingle && styles.shared, titleLines === 2 && styles.twoLines]}
      titleLines={titleLines}
      onCard={foot}
    >
      {children}
    </CardFrame>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 8, minHeight: 35 },
  column: { flexGrow: 1, minHeight: 55, paddingTop: 10, paddingBottom: 4 },
  title: { fontSize: 14 },
  // What stands beside a title leaves it room.
  shared: { flex: 1, minWidth: '40%' },
  // Room for both, also where one is enough: what is drawn later makes no strip higher.
  twoLines: { minHeight: enlarged(41) },
});
