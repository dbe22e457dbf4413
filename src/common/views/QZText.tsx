import { createContext, useContext, type RefAttributes } from 'react';
import { StyleSheet, Text, type TextProps } from 'react-native';
import { MOST_ENLARGED } from './base/FontSize';
import * as StaticColor from './base/StaticColor';

const InsideText = createContext(false);

/**
 * The library's text. It follows the size that the system shows texts in, up to a limit. A text inside another one
 * looks like it, but for its own style. No text, nothing drawn, and no place kept: what is to stay at the other end of
 * a row needs `marginStart: 'auto'`.
 */
export function QZText({ style, children, ...props }: TextProps & RefAttributes<Text>) {
  const isInside = useContext(InsideText);
  if (children === undefined || children === null || children === '') return null;
  const text = (
    <Text maxFontSizeMultiplier={MOST_ENLARGED} {...props} style={isInside ? style : [styles.text, style]}>
      {children}
    </Text>
  );
  // A plain text, as most are, holds no other one.
  return typeof children === 'object' ? <InsideText value>{text}</InsideText> : text;
}

const styles = StyleSheet.create({
  // Android adds room above and below a line by itself, iOS does not.
  text: { color: StaticColor.COLOR1, includeFontPadding: false },
});
