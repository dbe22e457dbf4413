import {
  StyleSheet,
  Text as BrowserText,
  type StyleProp,
  type TextProps,
  type TextStyle,
} from 'react-native-web';
import { cutMiddle } from './cutMiddle';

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
  const { ellipsizeMode, children } = props;
  const shorten = (line: unknown) => {
    if (line instanceof HTMLElement && typeof children === 'string') cutMiddle(line, children);
  };
  return (
    <BrowserText
      {...props}
      {...(ellipsizeMode === 'middle' ? { ref: shorten } : null)}
      style={[styles.text, turned(style)]}
    />
  );
}

const styles = StyleSheet.create({
  // On a phone a text gives way to its neighbours only where its style says so.
  text: { flexShrink: 0, maxWidth: '100%' },
});
