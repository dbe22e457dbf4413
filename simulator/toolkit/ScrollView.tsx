import {
  cloneElement,
  useEffect,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
  type ReactElement,
  type Ref,
} from 'react';
import { flushSync } from 'react-dom';
import type {
  NativeScrollEvent,
  NativeSyntheticEvent,
  RefreshControlProps,
  ScrollViewProps,
} from 'react-native';
import Base from 'react-native-web/dist/cjs/exports/ScrollView';
import { dragScroll, scrollBox } from './dragScroll';
import { PULL } from './RefreshControl';
import { tellMoved } from './useElementLayout';

interface Props extends ScrollViewProps {
  ref?: Ref<HTMLElement>;
  refreshControl?: ReactElement<RefreshControlProps & { pulled?: number }>;
}

interface Place {
  x?: number;
  y?: number;
  animated?: boolean;
}

/**
 * The scroll view of react-native-web with whole pages, drag and momentum events, a start offset, mouse drags,
 * lists that are pulled down to load anew, and sideways offsets that count as on a phone.
 */
export default function ScrollView({ ref, contentOffset, pagingEnabled = false, ...props }: Props) {
  const { onScroll, refreshControl } = props;
  const box = useRef<HTMLElement>(null);
  const latest = useRef({ ...props, pagingEnabled });
  useEffect(() => {
    latest.current = { ...props, pagingEnabled };
  });

  const inList = 'getItemCount' in props;
  useImperativeHandle(ref, () => {
    const node = box.current as HTMLElement;
    const scrollTo = ({ x = 0, y = 0, animated = true }: Place = {}) =>
      scrollBox(node, { left: leftFor(node, x, inList), top: y, behavior: animated ? 'smooth' : 'instant' });
    return Object.assign(node, { scrollTo });
  }, [inList]);

  const [shownPull, setShownPull] = useState(0);
  const start = useRef(contentOffset);
  useLayoutEffect(() => {
    const node = box.current;
    if (!node) return undefined;
    const { x = 0, y = 0 } = start.current ?? {};
    // It counts from the edge where the content begins, on a phone too.
    if (x || y) node.scroll({ left: document.dir === 'rtl' ? -x : x, top: y, behavior: 'instant' });
    let pulled = 0;
    const pull = (by: number) => {
      const { refreshControl: control } = latest.current;
      pulled = control && control.props.enabled !== false ? Math.min(by / 2, PULL) : 0;
      setShownPull(pulled);
    };
    return dragScroll({
      node,
      options: () => ({
        horizontal: latest.current.horizontal === true,
        paging: latest.current.pagingEnabled,
        enabled: latest.current.scrollEnabled !== false,
      }),
      pull,
      report: (name) => {
        latest.current[name]?.(eventOf(node, inList));
        if (name !== 'onScrollEndDrag') return;
        const { refreshing, onRefresh } = latest.current.refreshControl?.props ?? {};
        if (pulled === PULL && !refreshing) onRefresh?.();
        pull(0);
      },
    });
  }, [inList]);

  return (
    <Base
      scrollEventThrottle={16}
      {...props}
      refreshControl={refreshControl && cloneElement(refreshControl, { pulled: shownPull })}
      ref={box}
      onScroll={onScroll && (() => tell(box.current, onScroll, inList))}
      {...QUIET}
    />
  );
}

/** The toolkit's view asks for the finger whenever it scrolls, and complains when a drag keeps it. */
const QUIET = { onScrollShouldSetResponderCapture: (event: Event) => event.stopPropagation() };

/** What follows a scroll must stand in the same frame, or it trembles. */
function tell(node: HTMLElement | null, onScroll: NonNullable<Props['onScroll']>, inList: boolean) {
  if (!node) return;
  // Content that becomes shorter may scroll the view. A phone first tells what has moved in it.
  tellMoved();
  flushSync(() => onScroll(eventOf(node, inList)));
}

/*
 * Sideways offsets where the content begins at the right: a phone counts them from the left edge, the browser
 * from the right one and below zero, and the lists of react-native-web need them from the right and above.
 */

const rangeOf = (node: HTMLElement) => node.scrollWidth - node.clientWidth;

function leftFor(node: HTMLElement, x: number, inList: boolean): number {
  if (document.dir !== 'rtl') return x;
  return inList ? -x : x - rangeOf(node);
}

function offsetOf(node: HTMLElement, inList: boolean): number {
  if (document.dir !== 'rtl') return node.scrollLeft;
  return inList ? -node.scrollLeft : node.scrollLeft + rangeOf(node);
}

function eventOf(node: HTMLElement, inList: boolean) {
  const nativeEvent: Partial<NativeScrollEvent> = {
    contentOffset: { x: offsetOf(node, inList), y: node.scrollTop },
    contentSize: { width: node.scrollWidth, height: node.scrollHeight },
    layoutMeasurement: { width: node.offsetWidth, height: node.offsetHeight },
  };
  return { nativeEvent, timeStamp: Date.now() } as NativeSyntheticEvent<NativeScrollEvent>;
}
