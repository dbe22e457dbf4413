import { Fragment, useState } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { ItemImageText } from './ItemImageText';
import { ItemText } from './ItemText';
import type { DetailProps, CategoryRecord, CategoryDetail } from './types';

const CHIP_GAP = 10;

export interface ItemsViewProps extends Pick<DetailProps, 'itemMode' | 'onItemPress' | 'renderItem'> {
  items: CategoryDetail['items'];
  category: CategoryRecord;
  columnCount?: number;
  style?: StyleProp<ViewStyle>;
}

/** Items in equal columns. Cells of the owner's stand as they come. */
export function ItemsView({
  items,
  itemMode,
  category,
  columnCount = 3,
  onItemPress,
  renderItem,
  style,
}: ItemsViewProps) {
  const [width, setWidth] = useState(0);
  if (!items?.length) return null;

  const column = width / columnCount;
  const [Item, cell] =
    itemMode === 'text'
      ? [ItemText, { width: Math.max(0, column - CHIP_GAP - 1), marginStart: CHIP_GAP }]
      : [ItemImageText, { width: Math.max(0, column - 1 / columnCount) }];
  return (
    <View
      style={[styles.grid, width === 0 && styles.unmeasured, style]}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
    >
      {items.map(
        (item, index) =>
          item && (
            <Fragment key={index}>
              {renderItem?.(item, index) || (
                <View style={styles.cell}>
                  <Item item={item} category={category} style={cell} onPress={onItemPress} />
                </View>
              )}
            </Fragment>
          ),
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  // Cells have no width yet and would lie on each other.
  unmeasured: { opacity: 0 },
  // No margin: phones centre the cells of a row without regard to it. As high as its row, so that pictures are level.
  cell: { alignSelf: 'stretch', paddingBottom: 14 },
});
