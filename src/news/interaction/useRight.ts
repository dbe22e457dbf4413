import { useEffect, useState } from 'react';
import { validateRbac } from './validateRbac';

/** Whether the user holds a right, as the host tells when a widget comes. Until then, and where it cannot, no. */
export function useRight(right: Parameters<typeof validateRbac>[0], isWanted = true): boolean {
  const [isHeld, setHeld] = useState(false);
  useEffect(() => {
    if (isWanted) validateRbac(right).then(setHeld, () => setHeld(false));
  }, [right, isWanted]);
  return isWanted && isHeld;
}
