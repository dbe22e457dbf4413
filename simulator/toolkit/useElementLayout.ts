import { useLayoutEffect, type RefObject } from 'react';
import type { LayoutRectangle, ViewProps } from 'react-native';

/*
 * A phone tells a view of every change of its frame; the browser tells an element of its size alone. So whenever
 * something changes its size, all views that listen are looked at, and those that it has moved hear of it too.
 */

interface Listener {
  onLayout: (event: object) => void;
  told?: LayoutRectangle;
}

const listeners = new Map<Element, Listener>();
let waiting: ReturnType<typeof setTimeout> | undefined;

const sizes = new ResizeObserver(() => {
  // A size that changes while the browser hands out sizes would be an error to it.
  waiting ??= setTimeout(tellMoved, 0);
});

export function tellMoved() {
  waiting = undefined;
  const moved = [...listeners].flatMap(([element, listener]) => {
    const layout = frameOf(element as HTMLElement);
    return layout && !isSame(layout, listener.told) ? [{ element, listener, layout }] : [];
  });
  for (const { element, listener, layout } of moved) {
    listener.told = layout;
    listener.onLayout({ nativeEvent: { layout, target: element }, timeStamp: Date.now() });
  }
}

/** Where an element stands in its parent. */
function frameOf(element: HTMLElement): LayoutRectangle | undefined {
  const { offsetParent, parentElement, offsetWidth: width, offsetHeight: height } = element;
  if (!element.isConnected || !parentElement) return undefined;
  const [left, top] =
    offsetParent === parentElement
      ? [-parentElement.clientLeft, -parentElement.clientTop]
      : [parentElement.offsetLeft, parentElement.offsetTop];
  return { x: element.offsetLeft - left, y: element.offsetTop - top, width, height };
}

function isSame(one: LayoutRectangle, other?: LayoutRectangle) {
  return one.x === other?.x && one.y === other.y && one.width === other.width && one.height === other.height;
}

export default function useElementLayout(ref: RefObject<Element | null>, onLayout: ViewProps['onLayout']) {
  const listens = Boolean(onLayout);

  useLayoutEffect(() => {
    const element = ref.current;
    if (!element || !listens) return undefined;
    sizes.observe(element);
    return () => {
      sizes.unobserve(element);
      listeners.delete(element);
    };
  }, [ref, listens]);

  useLayoutEffect(() => {
    const element = ref.current;
    if (!element || !onLayout) return;
    const told = listeners.get(element)?.told;
    listeners.set(element, { told, onLayout: onLayout as Listener['onLayout'] });
  });
}
