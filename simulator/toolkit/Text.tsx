import { StyleSheet, Text as BrowserText, type TextProps, type TextStyle } from 'react-native-web';

const TURNED: Partial<Record<string, TextStyle['textAlign']>> = {
  left: 'right',
  auto: 'right',
  right: 'left',
};

/** The browser begins a line where its own signs do; a phone that reads from right to left, on the right. */
function TurnedText({ style, ...props }: TextProps) {
  const { textAlign = 'auto' } = StyleSheet.flatten(style) ?? {};
  return <BrowserText {...props} style={[style, { textAlign: TURNED[textAlign] ?? textAlign }]} />;
}

export default globalThis.qzHost?.played?.rtl ? TurnedText : BrowserText;
