import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { texts } from '#/common/texts';
import { ModalDropdown } from '#/common/views/widget/ModalDropdown';
import { UIConfig } from '#/skin/UIConfig';
import type { MenuItem } from './types';

export interface DropDownItemProps {
  /** What stands in the header as the button. */
  image: ReactElement;
  options: readonly MenuItem[];
  renderRow: (item: MenuItem, index: number) => ReactNode;
  onSelect: (index: number, item: MenuItem) => false | undefined;
  dropdownStyle?: StyleProp<ViewStyle>;
  /** The option `listItem`, kept for callers. */
  item?: unknown;
}

/** The header's more button with its list. */
export function DropDownItem({ image, onSelect, ...list }: DropDownItemProps) {
  return (
    <ModalDropdown
      accessibilityLabel={texts.more}
      style={styles.button}
      options={list.options}
      renderRow={list.renderRow}
      dropdownStyle={list.dropdownStyle}
      onSelect={(item, index) => onSelect(index, item)}
    >
      {image}
    </ModalDropdown>
  );
}

// As high as the bar: the list begins below it.
const styles = StyleSheet.create({ button: { height: UIConfig.APPBAR_HEIGHT } });
