import { Fragment, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

export interface MasonryListProps<Item> {
  items: readonly Item[];
  columnNum?: number;
  renderItem: (item: Item, index: number) => ReactNode;
}

/** Items of any height in columns of equal width, dealt out in turn. */
export function MasonryList<Item>({ items, columnNum = 2, renderItem }: MasonryListProps<Item>) {
  return (
    <ScrollView contentContainerStyle={styles.columns}>
      {Array.from({ length: columnNum }, (_, column) => (
        <View key={column} style={styles.column}>
          {items.map((item, index) =>
            index % columnNum === column ? <Fragment key={index}>{renderItem(item, index)}</Fragment> : null,
          )}
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  columns: { flexDirection: 'row' },
  column: { flex: 1 },
});
