import { useCallback, useEffect, useEffectEvent, useState } from 'react';
import type { CategoryRecord } from './types';

export interface Choice {
  category?: CategoryRecord;
}

/** A choice that is told whenever it is made, the same one again too, but only once it can be seen. */
export function useChoice(first: () => Choice | undefined, tell?: (category?: CategoryRecord) => void) {
  const [choice, setChoice] = useState(first);
  const tellOwner = useEffectEvent((category?: CategoryRecord) => tell?.(category));
  useEffect(() => {
    if (choice) tellOwner(choice.category);
  }, [choice]);
  const choose = useCallback((category?: CategoryRecord) => setChoice({ category }), []);
  return [choice?.category, choose] as const;
}
