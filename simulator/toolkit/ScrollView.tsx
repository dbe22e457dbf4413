import { useEffect, useImperativeHandle, useRef, type Ref } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollViewProps } from 'react-native';
import Base from 'react-native-web/dist/exports/ScrollView';
import { dragScroll } from './dragScroll';

type Props = ScrollViewProps & { ref?: Ref<HTMLElement> };

/** The scroll view of react-native-web with drag and momentum events, a start offset and mouse drags. */
export default function ScrollView({ ref, contentOffset, ...props }: Props) {
  const box = useRef<HTMLElement>(null);
  const latest = useRef(props);
  useEffect(() => {
    latest.current = props;
  });
  useImperativeHandle(ref, () => box.current as HTMLElement, []);

  const start = useRef(contentOffset);
  useEffect(() => {
    const node = box.current;
    if (!node) return undefined;
    if (start.current) node.scroll({ left: start.current.x, top: start.current.y, behavior: 'instant' });
    return dragScroll(
      node,
      () => ({
        horizontal: latest.current.horizontal === true,
        paging: latest.current.pagingEnabled === true,
        enabled: latest.current.scrollEnabled !== false,
      }),
      (name) => latest.current[name]?.(eventOf(node)),
    );
  }, []);

  return <Base scrollEventThrottle={16} {...props} ref={box} />;
}

function eventOf(node: HTMLElement) {
  const nativeEvent: Partial<NativeScrollEvent> = {
    contentOffset: { x: node.scrollLeft, y: node.scrollTop },
    contentSize: { width: node.scrollWidth, height: node.scrollHeight },
    layoutMeasurement: { width: node.offsetWidth, height: node.offsetHeight },
  };
  return { nativeEvent } as NativeSyntheticEvent<NativeScrollEvent>;
}
