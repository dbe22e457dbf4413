import { memo } from 'react';
import { StyleSheet, TouchableHighlight, View } from 'react-native';
import * as FontSize from '#/common/views/base/FontSize';
import * as StaticColor from '#/common/views/base/StaticColor';
import { QZText } from '#/common/views/QZText';
import type { CategoryRecord } from './types';

export interface CategoryCellProps {
  category: CategoryRecord;
  onPress: (category: CategoryRecord) => void;
  isSelected?: boolean;
}

/** A row of the column of categories. */
export const CategoryCell = memo(function CategoryCell({ category, onPress, isSelected }: CategoryCellProps) {
  return (
    <TouchableHighlight
      accessibilityRole="button"
      accessibilityState={{ selected: isSelected }}
      underlayColor="rgba(0, 0, 0, .15)"
      onPress={() => onPress(category)}
    >
      <View style={[styles.row, isSelected && styles.selected]}>
        <QZText numberOfLines={3} style={[styles.name, isSelected && styles.selectedName]}>
          {category.name}
        </QZText>
      </View>
    </TouchableHighlight>
  );
});

const styles = StyleSheet.create({
  row: { minHeight: 44, alignItems: 'center', justifyContent: 'center' },
  selected: { backgroundColor: StaticColor.COLOR14 },
  name: { fontSize: FontSize.CHARACTER5, textAlign: 'center' },
  selectedName: { color: StaticColor.COLOR7 },
});
