import { StyleSheet, View } from 'react-native';
import { QZText } from '#/common/views/QZText';
import * as FontSize from '#/common/views/base/FontSize';
import * as StaticColor from '#/common/views/base/StaticColor';
import type { TextInputProps } from '#/common/views/widget/input/TextInput';
import { TextArea } from './TextArea';

export interface ItemInputAreaProps {
  label?: string;
  inputProps?: TextInputProps;
}

/** A part of a form: a label over a field for a longer text. */
export function ItemInputArea({ label, inputProps }: ItemInputAreaProps) {
  return (
    <View style={styles.row}>
      <QZText style={styles.label}>{label}</QZText>
      <TextArea accessibilityLabel={label} {...inputProps} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { padding: 10, backgroundColor: StaticColor.COLOR7 },
  label: { marginBottom: 8, color: StaticColor.COLOR4, fontSize: FontSize.CHARACTER13 },
});
