import type { Ref } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity } from 'react-native';
import { texts } from '#/common/texts';
import { QZText } from '#/common/views/QZText';
import * as FontSize from '#/common/views/base/FontSize';
import * as StaticColor from '#/common/views/base/StaticColor';
import { Dialog, type DialogHandle } from './Dialog';

export interface ActionSheetProps {
  ref?: Ref<DialogHandle>;
  title?: string;
  options: readonly string[];
  onSelect: (option: string, index: number) => void;
  buttonNegative?: string;
}

/** Things to do, to choose one from. */
export function ActionSheet({
  ref,
  title,
  options,
  onSelect,
  buttonNegative = texts.cancel,
}: ActionSheetProps) {
  return (
    <Dialog ref={ref} atBottom title={title}>
      {(dismiss) => (
        <>
          <ScrollView>
            {options.map((option, index) => (
              <TouchableOpacity
                key={index}
                accessibilityRole="button"
                style={styles.row}
                onPress={() => dismiss(() => onSelect(option, index))}
              >
                <QZText style={styles.option}>{option}</QZText>
              </TouchableOpacity>
            ))}
          </ScrollView>
          <TouchableOpacity
            accessibilityRole="button"
            style={[styles.row, styles.last]}
            onPress={() => dismiss()}
          >
            <QZText style={styles.cancel}>{buttonNegative}</QZText>
          </TouchableOpacity>
        </>
      )}
    </Dialog>
  );
}

const styles = StyleSheet.create({
  row: { alignItems: 'center', padding: 14, borderBottomWidth: 1, borderColor: StaticColor.COLOR9 },
  last: { borderTopWidth: 7, borderBottomWidth: 0 },
  option: { color: StaticColor.COLOR14, fontSize: FontSize.CHARACTER13 },
  cancel: { fontSize: FontSize.CHARACTER13 },
});
