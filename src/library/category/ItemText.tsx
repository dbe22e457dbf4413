import { memo } from 'react';
import { StyleSheet, TouchableHighlight, View, type StyleProp, type ViewStyle } from 'react-native';
import * as FontSize from '#/common/views/base/FontSize';
import * as StaticColor from '#/common/views/base/StaticColor';
import { QZText } from '#/common/views/QZText';
import type { CategoryItem, DetailProps, CategoryRecord } from './types';

export interface ItemProps {
  item: CategoryItem;
  category: CategoryRecord;
  onPress: DetailProps['onItemPress'];
  style: StyleProp<ViewStyle>;
}

/** An item as a bordered name. */
export const ItemText = memo(function ItemText({ item, category, onPress, style }: ItemProps) {
  return (
    <TouchableHighlight
      accessibilityRole="button"
      style={[styles.chip, style]}
      onPress={() => onPress?.(item, category)}
    >
      <View style={styles.box}>
        <QZText numberOfLines={2} style={styles.name}>
          {item.name}
        </QZText>
      </View>
    </TouchableHighlight>
  );
});

const styles = StyleSheet.create({
  chip: {
    flexGrow: 1,
    borderWidth: 0.5,
    borderColor: StaticColor.COLOR5,
    borderRadius: 4,
    overflow: 'hidden',
  },
  // White, because the highlight is black and shows through what lies on it.
  box: {
    flexGrow: 1,
    minHeight: 36,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: StaticColor.COLOR7,
  },
  // Two lines fit the box.
  name: { color: StaticColor.COLOR2, fontSize: FontSize.CHARACTER14, lineHeight: 17, textAlign: 'center' },
});
