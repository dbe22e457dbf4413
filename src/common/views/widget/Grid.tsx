import chunk from 'lodash/chunk';
import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

export interface GridProps<Item> {
  data: readonly Item[];
  /** At least one. */
  itemsPerRow: number;
  renderItem: (item: Item, index: number) => ReactNode;
  rowGap?: number;
  columnGap?: number;
  style?: StyleProp<ViewStyle>;
}

/**
 * Cells in columns of equal width. Each row is a view of its own: wrapped cells that fill the width may break a
 * row early, once the phone has rounded them to pixels.
 */
export function Grid<Item>({ data, itemsPerRow, renderItem, rowGap, columnGap, style }: GridProps<Item>) {
  if (data.length === 0) return null;
  const columns = Math.max(1, itemsPerRow);
  return (
    <View style={[{ rowGap }, style]}>
      {chunk(data, columns).map((items, row) => (
        <View key={row} style={[styles.row, { columnGap }]}>
          {Array.from({ length: columns }, (_, column) => {
            const item = items[column];
            return (
              <View key={column} style={styles.cell}>
                {item === undefined ? null : renderItem(item, row * columns + column)}
              </View>
            );
          })}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  cell: { flex: 1 },
});
