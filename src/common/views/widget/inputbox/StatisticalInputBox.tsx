import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import * as FontSize from '#/common/views/base/FontSize';
import * as StaticColor from '#/common/views/base/StaticColor';
import { QZText } from '#/common/views/QZText';
import { TextInput, type TextInputProps } from '#/common/views/widget/input/TextInput';

export interface StatisticalInputBoxProps extends TextInputProps {
  /** Blanks around the text do not count. */
  isTrimmed?: boolean;
}

/** A field for longer texts that says how much has been written, where there is a limit. */
export function StatisticalInputBox({
  maxLength = 0,
  value = '',
  isTrimmed = false,
  style,
  onChangeText,
  ...props
}: StatisticalInputBoxProps) {
  const [text, setText] = useState(value);
  const { length } = isTrimmed ? text.trim() : text;
  const isLimited = maxLength > 0;
  const change = (next: string) => {
    setText(isLimited ? next.slice(0, maxLength) : next);
    onChangeText?.(next);
  };
  return (
    <View style={[styles.box, style]}>
      <TextInput
        multiline
        {...props}
        maxLength={isLimited ? maxLength : undefined}
        value={text}
        style={styles.field}
        onChangeText={change}
      />
      {isLimited ? <QZText style={styles.count}>{`${length}/${maxLength}`}</QZText> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    padding: 10,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: StaticColor.COLOR8,
    backgroundColor: StaticColor.COLOR7,
  },
  field: { flex: 1, fontSize: FontSize.CHARACTER5, textAlignVertical: 'top' },
  count: { alignSelf: 'flex-end', color: StaticColor.COLOR4, fontSize: FontSize.CHARACTER6 },
});
