import { StyleSheet, Text, type TextProps } from 'react-native';
import * as StaticColor from './base/StaticColor';

/** The library's text: no text, nothing drawn. */
export function QZText({ style, children, ...props }: TextProps) {
  if (children === undefined || children === null || children === '') return null;
  return (
    <Text {...props} style={[styles.text, style]}>
      {children}
    </Text>
  );
}

const styles = StyleSheet.create({
  // Android adds room above and below a line by itself, iOS does not.
  text: { color: StaticColor.COLOR1, includeFontPadding: false },
});
