import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { QZText } from '#/common/views/QZText';
import * as FontSize from '#/common/views/base/FontSize';
import * as StaticColor from '#/common/views/base/StaticColor';

export interface OptionBoxProps {
  options: readonly string[];
  selected?: number;
  onSelect: (index: number) => void;
}

/** Framed options below each other, one of them chosen. */
export function OptionBox({ options, selected, onSelect }: OptionBoxProps) {
  return (
    <View accessibilityRole="radiogroup">
      {options.map((option, index) => (
        <TouchableOpacity
          key={index}
          accessibilityRole="radio"
          accessibilityState={{ checked: index === selected }}
          style={[styles.option, index === selected ? styles.selected : null]}
          onPress={() => onSelect(index)}
        >
          <QZText style={[styles.text, index === selected ? styles.selectedText : null]}>{option}</QZText>
        </TouchableOpacity>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  option: {
    marginBottom: 8,
    padding: 12,
    borderWidth: 1,
    borderColor: StaticColor.COLOR8,
    borderRadius: 6,
    backgroundColor: StaticColor.COLOR7,
  },
  selected: { borderColor: StaticColor.COLOR14, backgroundColor: StaticColor.COLOR15 },
  text: { fontSize: FontSize.CHARACTER14 },
  selectedText: { color: StaticColor.COLOR22 },
});
