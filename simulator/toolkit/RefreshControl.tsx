import { cloneElement, useLayoutEffect, useRef, useState, type ReactElement, type Ref } from 'react';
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

/**
 * The sign that a list loads anew. On iOS the list makes room for it where it shows its top; on Android it lies
 * over the list, which stays where it is.
 */
export default function RefreshControl({ refreshing, pulled = 0, children, style }: Props) {
  const frame = useRef<HTMLElement>(null);
  const [isAtTop, setIsAtTop] = useState(true);
  useLayoutEffect(() => {
    if (refreshing) setIsAtTop(frame.current?.lastElementChild?.scrollTop === 0);
  }, [refreshing]);

  const isIOS = globalThis.qzHost.played?.os === 'ios';
  const height = refreshing && (isAtTop || !isIOS) ? PULL : pulled;
  const styles = splitStyle(StyleSheet.flatten(style) ?? {});
  const place = isIOS ? { height } : { top: height - PULL };
  return (
    <View ref={frame as Ref<never>} style={styles.frame}>
      <div
        className={isIOS ? 'refresh-room' : 'refresh-sign'}
        aria-hidden={height === 0}
        // It follows the finger, and goes by itself.
        style={{ ...place, transitionDuration: pulled ? '0s' : '0.2s' }}
      >
        <ActivityIndicator animating={height > 0} hidesWhenStopped={false} />
      </div>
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
