import { useImperativeHandle, type Ref } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import * as StaticColor from '#/common/views/base/StaticColor';
import { QZText } from '#/common/views/QZText';
import { DropDown } from '#/common/views/widget/DropDown';
import { tabColorStyle } from '../constants/tabColorStyle';
import { isSameId, type Id } from '#/common/utils/isSameId';
import { panelLooks } from './panelLooks';
import { useDropDown, type DropDownOptions, type PanelHandle } from './useDropDown';

export interface Option {
  id: number;
  label: string;
  isSelect: boolean;
}

export interface OptionPanelProps extends DropDownOptions {
  ref?: Ref<PanelHandle>;
  /** The chosen value, as the resource query holds it. */
  selectTimeStatus?: Id;
  /** Hears of every pick, also of the value that was chosen already. */
  onTimeStatusChanged?: (id: number, option: Option) => void;
}

interface Options {
  look: 'classic' | 'x';
  /** The values to choose from, in the order of their rows. */
  values: readonly number[];
  /** The words for the values, each at its value's place. */
  labels: readonly string[];
}

/** A few values to choose one from, dropping down from the filters. */
export function OptionPanel({
  ref,
  selectTimeStatus,
  onTimeStatusChanged,
  look,
  values,
  labels,
  ...options
}: OptionPanelProps & Options) {
  const panel = useDropDown(options);
  useImperativeHandle(ref, () => ({
    _showAndSetDistance(anchor, offset, callback) {
      // Large texts make a filter bar higher than the page knows.
      panel.measure(anchor, ({ top, height }) => panel.showAt(top + Math.max(offset, height), callback));
    },
    show: panel.show,
    _hideMode: panel.hide,
  }));

  const pick = (option: Option) => {
    panel.hide();
    panel.tellPick(option.id);
    onTimeStatusChanged?.(option.id, option);
  };
  const { row, text } = LOOKS[look];
  return (
    <DropDown {...panel.place}>
      <View accessibilityRole="menu" style={panelLooks[look]}>
        {values
          .map((id) => ({ id, label: labels[id] ?? '', isSelect: isSameId(id, selectTimeStatus) }))
          .map((option) => (
            <TouchableOpacity
              key={option.id}
              accessibilityRole="menuitem"
              accessibilityState={{ selected: option.isSelect }}
              style={[styles.row, row]}
              onPress={() => pick(option)}
            >
              <QZText style={[text, option.isSelect ? styles.selected : null]}>{option.label}</QZText>
            </TouchableOpacity>
          ))}
      </View>
    </DropDown>
  );
}

const styles = StyleSheet.create({
  row: { justifyContent: 'center', minHeight: 39 },
  classicRow: {
    alignItems: 'center',
    minHeight: 39.5,
    borderBottomWidth: 0.5,
    borderBottomColor: '#e5e5e5',
  },
  classicText: { color: StaticColor.COLOR1, fontSize: 14 },
  xRow: { paddingStart: 35 },
  xText: { color: StaticColor.COLOR1, fontSize: 12 },
  selected: { color: tabColorStyle.fiterMainColor },
});

const LOOKS = {
  classic: { row: styles.classicRow, text: styles.classicText },
  x: { row: styles.xRow, text: styles.xText },
};
