import { cloneElement, type ReactElement } from 'react';
import { ActivityIndicator, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native-web';

/** Pulled down so far, a list loads anew. */
export const PULL = 60;
const INNER_STYLE = /^(padding|backgroundColor)/;
const SCROLL_STYLE = /^(overflow|transform$)/;

interface Props {
  refreshing: boolean;
  /** How far the list is pulled down; our scroll view tells. */
  pulled?: number;
  /** The scroll view, which react-native-web hands over as child. */
  children: ReactElement<{ style: StyleProp<ViewStyle> }>;
  style?: StyleProp<ViewStyle>;
}

/** The sign above a list that is pulled down, or loads anew. */
export default function RefreshControl({ refreshing, pulled = 0, children, style }: Props) {
  const height = refreshing ? PULL : pulled;
  const styles = splitStyle(StyleSheet.flatten(style) ?? {});
  return (
    <View style={styles.frame}>
      {height > 0 ? (
        <View style={{ height, justifyContent: 'center' }}>
          <ActivityIndicator />
        </View>
      ) : null}
      {cloneElement(children, { style: styles.scroll })}
    </View>
  );
}

/** The style comes for one scroll view; here a frame stands around it and takes its place in the layout. */
function splitStyle(style: ViewStyle) {
  const frame: Record<string, unknown> = { flexGrow: 1, flexShrink: 1, overflow: 'hidden' };
  const scroll: Record<string, unknown> = {
    flexGrow: 1,
    flexShrink: 1,
    overflowX: 'hidden',
    overflowY: 'auto',
  };
  for (const [name, value] of Object.entries(style)) {
    if (INNER_STYLE.test(name)) scroll[name] = value;
    else if (!SCROLL_STYLE.test(name)) frame[name] = value;
  }
  return { frame, scroll };
}
