import { useRef } from 'react';
import { isIOS } from '#/host/platform';

/**
 * On iOS each drawing of a card gives its cover a new identity, so that the picture loads again. That is on purpose,
 * although `Image` itself never shows the last one there: a cover that could not be loaded gets another try.
 */
export function useCoverKey(): number {
  const key = useRef(1);
  if (isIOS()) key.current += 1;
  return key.current;
}
