import { useImperativeHandle, useState, type Ref } from 'react';

export interface FloatingBarHandle {
  show: () => void;
  hide: () => void;
  isVisible: () => boolean;
}

/** Whether a bar shows that stands in for a row of the list, while that one is scrolled away. */
export function useFloatingBar(ref: Ref<FloatingBarHandle> | undefined, defaultVisible = false): boolean {
  const [visible, setVisible] = useState(defaultVisible);
  useImperativeHandle(
    ref,
    () => ({ show: () => setVisible(true), hide: () => setVisible(false), isVisible: () => visible }),
    [visible],
  );
  return visible;
}
