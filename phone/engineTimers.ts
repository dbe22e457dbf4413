type Work = (...given: unknown[]) => void;

/** The script engine's timers. `running` holds those that the page still has. */
export function engineTimers(guard: (work: Work) => Work) {
  const running = new Set<NodeJS.Timeout>();
  const setTimer = (work: Work, time?: number, ...given: unknown[]) => {
    const timer = setTimeout(() => {
      running.delete(timer);
      guard(work)(...given);
    }, time);
    running.add(timer);
    return timer;
  };
  const clear = (timer?: NodeJS.Timeout) => {
    if (timer) running.delete(timer);
    clearTimeout(timer);
  };
  return {
    running,
    operations: {
      setTimeout: setTimer,
      setInterval(work: Work, time?: number, ...given: unknown[]) {
        const timer = setInterval(guard(work), time, ...given);
        running.add(timer);
        return timer;
      },
      requestAnimationFrame: (work: (now: number) => void) => setTimer(() => work(Date.now()), 16),
      clearTimeout: clear,
      clearInterval: clear,
      cancelAnimationFrame: clear,
    },
  };
}
