import { StyleSheet, View } from 'react-native';
import { QZText } from '#/common/views/QZText';
import * as FontSize from '#/common/views/base/FontSize';
import * as StaticColor from '#/common/views/base/StaticColor';
import type { TextInputProps } from '#/common/views/widget/input/TextInput';
import { SimpleTextInput } from './SimpleTextInput';

export interface ItemInputBoxProps {
  label: string;
  inputProps?: TextInputProps;
}

/** A framed field with its label above. */
export function ItemInputBox({ label, inputProps }: ItemInputBoxProps) {
  return (
    <View>
      <QZText style={styles.label}>{label}</QZText>
      <SimpleTextInput accessibilityLabel={label} {...inputProps} />
    </View>
  );
}

const styles = StyleSheet.create({
  label: { marginBottom: 6, color: StaticColor.COLOR2, fontSize: FontSize.CHARACTER5 },
});
