import { StyleSheet, TouchableOpacity, View, type StyleProp, type ViewStyle } from 'react-native';
import { QZText } from '#/common/views/QZText';
import * as FontSize from '#/common/views/base/FontSize';
import { Image, type Picture } from '#/common/views/widget/image/Image';

export interface ShortCutItem {
  title?: string;
  image?: Picture;
  /** The page that the shortcut leads to; opening it is up to the owner. */
  address?: string;
}

export interface ShortCutProps<Item extends ShortCutItem = ShortCutItem> {
  items: readonly Item[];
  columnNum?: number;
  /** All items is the one thing to display. */
  displayType?: 'all';
  onItemClick?: (item: Item, index: number) => void;
  style?: StyleProp<ViewStyle>;
}

/** A grid of pictures that lead somewhere. */
export function ShortCut<Item extends ShortCutItem>({
  items,
  columnNum = 4,
  onItemClick,
  style,
}: ShortCutProps<Item>) {
  // A hair less than its share: rounded up, the last one would not fit its row on some phones.
  const width = `${99.99 / columnNum}%` as const;
  return (
    <View style={[styles.grid, style]}>
      {items.map((item, index) => (
        <TouchableOpacity
          key={index}
          accessibilityRole="button"
          style={[styles.item, { width }]}
          onPress={() => onItemClick?.(item, index)}
        >
          <Image source={item.image} style={styles.image} />
          <QZText numberOfLines={1} style={styles.title}>
            {item.title}
          </QZText>
        </TouchableOpacity>
      ))}
    </View>
  );
}

ShortCut.DISPLAY_ALL = 'all' as const;

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  item: { alignItems: 'center', paddingVertical: 10, paddingHorizontal: 4 },
  image: { width: 44, height: 44 },
  title: { marginTop: 6, fontSize: FontSize.CHARACTER6 },
});
