import { cloneElement, useEffect, useRef, useState, type ReactElement } from 'react';
import { ActivityIndicator, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native-web';

const PULL = 60;
const INNER_STYLE = /^(padding|backgroundColor)/;
const SCROLL_STYLE = /^(overflow|transform$)/;

interface Props {
  refreshing: boolean;
  onRefresh?: () => void;
  enabled?: boolean;
  /** The scroll view, which react-native-web hands over as child. */
  children: ReactElement<{ style: StyleProp<ViewStyle> }>;
  style?: StyleProp<ViewStyle>;
}

/** Pull to refresh, by finger or mouse. */
export default function RefreshControl({ refreshing, onRefresh, enabled = true, children, style }: Props) {
  const frame = useRef<View>(null);
  const [pulled, setPulled] = useState(0);
  const latest = useRef({ refreshing, onRefresh, enabled });
  useEffect(() => {
    latest.current = { refreshing, onRefresh, enabled };
  });
  useEffect(() => watchPull(frame.current as unknown as HTMLElement, () => latest.current, setPulled), []);

  const height = refreshing ? PULL : pulled;
  const styles = splitStyle(StyleSheet.flatten(style) ?? {});
  return (
    <View ref={frame} style={styles.frame}>
      {height > 0 ? (
        <View style={{ height, justifyContent: 'center' }}>
          <ActivityIndicator />
        </View>
      ) : null}
      {cloneElement(children, { style: styles.scroll })}
    </View>
  );
}

function watchPull(
  frame: HTMLElement,
  latest: () => Pick<Props, 'refreshing' | 'onRefresh' | 'enabled'>,
  setPulled: (by: number) => void,
) {
  const off = new AbortController();
  const { signal } = off;
  let from: number | undefined;
  let by = 0;

  const atTop = (node: Node | null): boolean => {
    for (let at = node; at && at !== frame; at = at.parentNode) {
      if (at instanceof Element && at.scrollTop > 0) return false;
    }
    return true;
  };
  const start = (target: EventTarget | null, y: number) => {
    from = latest().enabled && atTop(target as Node) ? y : undefined;
  };
  const move = (y: number) => {
    if (from === undefined) return;
    by = Math.max(0, Math.min(PULL, (y - from) / 2));
    setPulled(by);
  };
  const end = () => {
    if (from !== undefined && by >= PULL && !latest().refreshing) latest().onRefresh?.();
    from = undefined;
    by = 0;
    setPulled(0);
  };

  frame.addEventListener('touchstart', (event) => start(event.target, event.touches[0]?.clientY ?? 0), {
    passive: true,
    signal,
  });
  frame.addEventListener('touchmove', (event) => move(event.touches[0]?.clientY ?? 0), {
    passive: true,
    signal,
  });
  frame.addEventListener('touchend', end, { signal });
  frame.addEventListener(
    'pointerdown',
    (event) => {
      if (event.pointerType === 'mouse') start(event.target, event.clientY);
    },
    { signal },
  );
  window.addEventListener(
    'pointermove',
    (event) => {
      if (event.pointerType === 'mouse' && event.buttons) move(event.clientY);
    },
    { signal },
  );
  window.addEventListener(
    'pointerup',
    (event) => {
      if (event.pointerType === 'mouse') end();
    },
    { signal },
  );
  return () => off.abort();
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
