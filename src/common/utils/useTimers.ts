import { useCallback, useEffect, useState } from 'react';

type Timer = ReturnType<typeof setTimeout>;

/** Gives an operation that runs something later, unless the component has gone by then. */
export function useTimers() {
  const [running] = useState(() => new Set<Timer>());
  useEffect(() => () => running.forEach(clearTimeout), [running]);
  return useCallback(
    (run: () => void, delay: number) => {
      const timer = setTimeout(() => {
        running.delete(timer);
        run();
      }, delay);
      running.add(timer);
    },
    [running],
  );
}
