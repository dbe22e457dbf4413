import omit from 'lodash/omit';
import pick from 'lodash/pick';
import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { Image, StyleSheet, TextInput as ToolkitInput, View } from 'react-native';
import type { TextInputProps as ToolkitInputProps } from 'react-native';
import { MOST_ENLARGED } from '#/common/views/base/FontSize';
import * as StaticColor from '#/common/views/base/StaticColor';
import { isIOS } from '#/host/platform';

export interface TextInputHandle {
  focus: () => void;
  blur: () => void;
  /** Empties the field and reports that as a change. */
  clear: () => void;
}

export interface TextInputProps extends Omit<ToolkitInputProps, 'ref'> {
  ref?: Ref<TextInputHandle>;
  /** A picture before the placeholder, as Android fields have it. */
  placeholderDrawable?: number;
}

/** The library's text field: without a `value` it keeps its own text, which starts as `defaultValue`. */
export function TextInput({
  ref,
  value,
  defaultValue = '',
  clearTextOnFocus,
  placeholderDrawable,
  placeholderTextColor = StaticColor.COLOR4,
  style,
  onChangeText,
  onFocus,
  ...props
}: TextInputProps) {
  const field = useRef<ToolkitInput>(null);
  const [text, setText] = useState(value ?? defaultValue);
  // An owner may stop giving a value; the field then goes on from what it shows.
  if (value !== undefined && value !== text) setText(value);

  const change = (next: string) => {
    setText(next);
    onChangeText?.(next);
  };
  const clear = () => {
    if (text) change('');
  };
  useImperativeHandle(ref, () => ({
    focus: () => field.current?.focus(),
    blur: () => field.current?.blur(),
    clear,
  }));

  const picture = isIOS() || text ? undefined : placeholderDrawable;
  const look = StyleSheet.flatten(style);
  return (
    <View style={[styles.box, omit(look, TEXT_LOOK)]}>
      {picture ? <Image source={picture} style={styles.picture} /> : null}
      <ToolkitInput
        maxFontSizeMultiplier={MOST_ENLARGED}
        {...props}
        ref={field}
        value={text}
        placeholderTextColor={placeholderTextColor}
        style={[styles.field, picture ? styles.besidePicture : null, pick(look, TEXT_LOOK)]}
        onChangeText={change}
        onFocus={(event) => {
          if (clearTextOnFocus) clear();
          onFocus?.(event);
        }}
      />
    </View>
  );
}

/** What of the style is the text's and not the box's. */
const TEXT_LOOK = [
  'color',
  'fontFamily',
  'fontSize',
  'fontStyle',
  'fontWeight',
  'letterSpacing',
  'lineHeight',
  'textAlign',
  'textAlignVertical',
] as const;

const styles = StyleSheet.create({
  box: { justifyContent: 'center' },
  picture: { position: 'absolute', start: 0, width: 14, height: 14 },
  // Without a colour, Android writes white in its dark mode.
  field: { flexGrow: 1, padding: 0, color: StaticColor.COLOR1 },
  besidePicture: { paddingStart: 20 },
});
