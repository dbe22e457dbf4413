import { memo } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import * as StaticColor from '#/common/views/base/StaticColor';
import { QZText } from '#/common/views/QZText';
import { sameLook } from './sameLook';

export interface ItemDropTabProps {
  title: string;
  selected: boolean;
  onPress: () => void;
}

/** A chip that stands for a tab. It keeps its first handler (see `sameLook`). */
export const ItemDropTab = memo(function ItemDropTab({ title, selected, onPress }: ItemDropTabProps) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      aria-selected={selected}
      style={styles.chip}
      onPress={onPress}
    >
      <View style={[styles.box, selected ? styles.selectedBox : null]}>
        <QZText numberOfLines={1} style={[styles.title, selected ? styles.selectedTitle : null]}>
          {title}
        </QZText>
      </View>
    </TouchableOpacity>
  );
}, sameLook);

const styles = StyleSheet.create({
  chip: { maxWidth: '100%' },
  box: {
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'transparent',
    borderWidth: 0.5,
    borderColor: StaticColor.COLOR5,
    borderRadius: 4,
  },
  selectedBox: { backgroundColor: StaticColor.COLOR14, borderWidth: 0 },
  title: { paddingHorizontal: 8, color: StaticColor.COLOR1, fontSize: 14 },
  selectedTitle: { color: StaticColor.COLOR7 },
});
