import {
  StyleSheet,
  Text as BrowserText,
  type StyleProp,
  type TextProps,
  type TextStyle,
} from 'react-native-web';

const TURNED: Partial<Record<string, TextStyle['textAlign']>> = {
  left: 'right',
  auto: 'right',
  right: 'left',
};

/** The browser begins a line where its own signs do; a phone that reads from right to left, on the right. */
export function turned(style: StyleProp<TextStyle>): StyleProp<TextStyle> {
  if (!globalThis.qzHost?.played?.rtl) return style;
  const { textAlign = 'auto' } = StyleSheet.flatten(style) ?? {};
  return [style, { textAlign: TURNED[textAlign] ?? textAlign }];
}

export default function Text({ style, ...props }: TextProps) {
  return <BrowserText {...props} style={[styles.text, turned(style)]} />;
}

const styles = StyleSheet.create({
  // On a phone a text gives way to its neighbours only where its style says so.
  text: { flexShrink: 0, maxWidth: '100%' },
});
