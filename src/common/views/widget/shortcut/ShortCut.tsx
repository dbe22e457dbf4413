import { StyleSheet, TouchableOpacity, type StyleProp, type ViewStyle } from 'react-native';
import { QZText } from '#/common/views/QZText';
import * as FontSize from '#/common/views/base/FontSize';
import { Grid } from '#/common/views/widget/Grid';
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
  /** There is no other; it changes nothing. */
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
  return (
    <Grid
      data={items}
      itemsPerRow={columnNum}
      style={style}
      renderItem={(item, index) => (
        <TouchableOpacity
          accessibilityRole="button"
          style={styles.item}
          onPress={() => onItemClick?.(item, index)}
        >
          <Image source={item.image} style={styles.image} />
          <QZText numberOfLines={2} style={styles.title}>
            {item.title}
          </QZText>
        </TouchableOpacity>
      )}
    />
  );
}

ShortCut.DISPLAY_ALL = 'all' as const;

const styles = StyleSheet.create({
  item: { alignItems: 'center', paddingVertical: 10, paddingHorizontal: 4 },
  image: { width: 44, height: 44 },
  title: { marginTop: 6, fontSize: FontSize.CHARACTER6, textAlign: 'center' },
});
