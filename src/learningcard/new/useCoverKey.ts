import { useRef } from 'react';
import { isIOS } from '#/host/platform';

/** On iOS each drawing of a card gives its cover a new identity, so that the picture loads again. */
export function useCoverKey(): number {
  const key = useRef(1);
  if (isIOS()) key.current += 1;
  return key.current;
}
