import { Fragment, type ReactNode } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native';
import { Grid } from '#/common/views/widget/Grid';
import type { Look } from './looks';
import { DISPLAY_TYPE_ROW, DISPLAY_TYPE_SINGLE, measure, type Arrangement, type Measures } from './measure';

export interface WindowItemsProps<Item> extends Arrangement {
  items?: readonly Item[];
  look: Look;
  renderItem: (item: Item, measures: Measures) => ReactNode;
}

/** The first of the items, as many as there are places for. */
export function WindowItems<Item>({ items = [], look, renderItem, ...arrangement }: WindowItemsProps<Item>) {
  const measures = measure(look, arrangement, useWindowDimensions());
  const { displayType, width, most } = measures;
  const { gap } = look;
  const isX = look.frame === 'x';
  const shown = items.slice(0, Math.max(0, most));

  if (displayType === DISPLAY_TYPE_ROW) {
    return (
      <ScrollView
        // A longer or shorter list is another one, and shows from its start.
        key={items.length}
        horizontal
        scrollsToTop={false}
        nestedScrollEnabled
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={[
          styles.strip,
          isX && styles.xStrip,
          { columnGap: gap, paddingHorizontal: gap },
        ]}
      >
        {shown.map((item, index) => (
          <Fragment key={index}>{renderItem(item, measures)}</Fragment>
        ))}
      </ScrollView>
    );
  }
  return (
    <Grid
      data={shown}
      itemsPerRow={arrangement.columnNum ?? 1}
      renderItem={(item) => renderItem(item, measures)}
      columnGap={gap}
      style={[
        displayType === DISPLAY_TYPE_SINGLE ? styles.column : styles.grid,
        isX && styles.xGrid,
        { width, paddingHorizontal: gap },
      ]}
    />
  );
}

const styles = StyleSheet.create({
  // A few items begin at the start of the window, also where it is on the right.
  strip: { flexGrow: 1, paddingBottom: 16 },
  xStrip: { paddingTop: 12, paddingBottom: 6 },
  grid: { rowGap: 19, paddingBottom: 19 },
  column: { rowGap: 15, paddingTop: 5, paddingBottom: 19 },
  xGrid: { rowGap: 8, paddingTop: 13, paddingBottom: 0 },
});
