import { StyleSheet } from 'react-native';
import { QZText } from '#/common/views/QZText';
import * as FontSize from '#/common/views/base/FontSize';
import * as StaticColor from '#/common/views/base/StaticColor';
import { ModalDropdown } from '#/common/views/widget/ModalDropdown';

const INDENT = 14;

export interface Choice {
  text: string;
  /** How many levels it stands below the first. */
  depth?: number;
}

export interface DropdownProps {
  /** Stands on the trigger while nothing is chosen. */
  title: string;
  choices: readonly Choice[];
  selected?: number;
  onSelect: (index: number) => void;
}

/** A label that opens a list of choices and then bears the chosen one. */
export function Dropdown({ title, choices, selected = -1, onSelect }: DropdownProps) {
  return (
    <ModalDropdown
      showDropdownArrow
      options={choices}
      dropdownStyle={styles.list}
      onSelect={(_, index) => onSelect(index)}
      renderRow={({ text, depth = 0 }, index) => (
        <QZText
          style={[
            styles.choice,
            { paddingStart: INDENT * (depth + 1) },
            index === selected ? styles.selected : null,
          ]}
        >
          {text}
        </QZText>
      )}
    >
      <QZText numberOfLines={1} style={[styles.title, selected < 0 ? null : styles.selected]}>
        {choices[selected]?.text ?? title}
      </QZText>
    </ModalDropdown>
  );
}

const styles = StyleSheet.create({
  list: { minWidth: 120 },
  title: { flexShrink: 1, color: StaticColor.COLOR2, fontSize: FontSize.CHARACTER5 },
  choice: { padding: 12, color: StaticColor.COLOR2, fontSize: FontSize.CHARACTER5 },
  selected: { color: StaticColor.COLOR14 },
});
