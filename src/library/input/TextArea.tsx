import { StyleSheet } from 'react-native';
import * as FontSize from '#/common/views/base/FontSize';
import * as StaticColor from '#/common/views/base/StaticColor';
import { TextInput, type TextInputProps } from '#/common/views/widget/input/TextInput';

/** A field for longer texts. */
export function TextArea({ style, ...props }: Omit<TextInputProps, 'multiline'>) {
  return <TextInput {...props} multiline style={[styles.area, style]} />;
}

const styles = StyleSheet.create({
  area: {
    height: 100,
    color: StaticColor.COLOR1,
    fontSize: FontSize.CHARACTER13,
    textAlignVertical: 'top',
  },
});
