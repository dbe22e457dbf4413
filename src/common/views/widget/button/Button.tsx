import type { ReactElement } from 'react';
import { StyleSheet, TouchableOpacity } from 'react-native';
import type { GestureResponderEvent, StyleProp, TextStyle, ViewStyle } from 'react-native';
import { QZText } from '#/common/views/QZText';
import * as FontSize from '#/common/views/base/FontSize';
import * as StaticColor from '#/common/views/base/StaticColor';

/** How a button's text looks unless its owner says otherwise. */
export const BUTTON_TEXT_STYLE: TextStyle = { color: StaticColor.COLOR14, fontSize: FontSize.CHARACTER5 };

export interface ButtonProps {
  text?: string | ReactElement;
  textStyle?: StyleProp<TextStyle>;
  disabled?: boolean;
  disabledTextStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
  onPress?: (event: GestureResponderEvent) => void;
  accessibilityLabel?: string;
}

/** A framed button with a text, or with a view of the owner's in its place. */
export function Button({
  text,
  textStyle,
  disabled,
  disabledTextStyle = styles.disabledText,
  style,
  ...props
}: ButtonProps) {
  return (
    <TouchableOpacity
      {...props}
      accessibilityRole="button"
      disabled={disabled}
      style={[styles.button, disabled ? styles.disabled : null, style]}
    >
      {typeof text === 'string' ? (
        <QZText numberOfLines={1} style={[BUTTON_TEXT_STYLE, textStyle, disabled ? disabledTextStyle : null]}>
          {text}
        </QZText>
      ) : (
        text
      )}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 32,
    paddingHorizontal: 12,
    paddingVertical: 4,
    borderWidth: 1,
    borderColor: StaticColor.COLOR14,
    borderRadius: 4,
  },
  disabled: { borderColor: StaticColor.COLOR5 },
  disabledText: { color: StaticColor.COLOR5 },
});
