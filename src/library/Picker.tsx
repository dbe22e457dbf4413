import { useState } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity } from 'react-native';
import { QZText } from '#/common/views/QZText';
import * as FontSize from '#/common/views/base/FontSize';
import * as StaticColor from '#/common/views/base/StaticColor';

const ROW = 40;
const ROWS_ABOVE = 2;
const ROWS_SHOWN = 2 * ROWS_ABOVE + 1;

export interface PickerProps {
  options: readonly string[];
  selected: number;
  onSelect: (index: number) => void;
}

/** A short window on a list of options, one of them chosen; it opens with that one in its middle. */
export function Picker({ options, selected, onSelect }: PickerProps) {
  // A new offset would make a phone's list jump under the finger, and iOS takes one beyond the list's end, too.
  const [start] = useState(() => {
    const firstShown = Math.min(selected - ROWS_ABOVE, options.length - ROWS_SHOWN);
    return { x: 0, y: Math.max(0, firstShown) * ROW };
  });
  return (
    <ScrollView
      nestedScrollEnabled
      style={styles.window}
      contentOffset={start}
      showsVerticalScrollIndicator={false}
    >
      {options.map((option, index) => (
        <TouchableOpacity
          key={index}
          accessibilityRole="radio"
          accessibilityState={{ checked: index === selected }}
          style={[styles.row, index === selected ? styles.selectedRow : null]}
          onPress={() => onSelect(index)}
        >
          <QZText numberOfLines={1} style={index === selected ? styles.selected : styles.option}>
            {option}
          </QZText>
        </TouchableOpacity>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  window: { flexGrow: 0, height: ROWS_SHOWN * ROW },
  row: { height: ROW, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 4 },
  selectedRow: { backgroundColor: StaticColor.COLOR10 },
  option: { color: StaticColor.COLOR4, fontSize: FontSize.CHARACTER13 },
  selected: { color: StaticColor.COLOR14, fontSize: FontSize.CHARACTER13 },
});
