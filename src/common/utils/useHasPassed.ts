import { useEffect, useState } from 'react';

/** Whether so long (ms) has passed since something is there. */
export function useHasPassed(time: number, isThere: boolean): boolean {
  const [hasPassed, setHasPassed] = useState(false);
  useEffect(() => {
    if (!isThere) return undefined;
    const timer = setTimeout(() => setHasPassed(true), time);
    return () => clearTimeout(timer);
  }, [time, isThere]);
  return hasPassed;
}
