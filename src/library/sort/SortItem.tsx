import { StyleSheet, TouchableOpacity } from 'react-native';
import { QZText } from '#/common/views/QZText';
import * as FontSize from '#/common/views/base/FontSize';
import * as StaticColor from '#/common/views/base/StaticColor';

export interface SortItemProps {
  title: string;
  selected?: boolean;
  onPress: () => void;
}

/** An order that is in force or not. */
export function SortItem({ title, selected = false, onPress }: SortItemProps) {
  return (
    <TouchableOpacity accessibilityRole="button" accessibilityState={{ selected }} onPress={onPress}>
      <QZText numberOfLines={1} style={[styles.title, selected ? styles.selected : null]}>
        {title}
      </QZText>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  title: { color: StaticColor.COLOR2, fontSize: FontSize.CHARACTER5 },
  selected: { color: StaticColor.COLOR14 },
});
