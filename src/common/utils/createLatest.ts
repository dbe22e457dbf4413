/**
 * For questions that are asked again before their answer is there. Each new one is told by a call, which gives what
 * tells later whether it still is the newest: answers to older ones are out of date.
 */
export function createLatest(): () => () => boolean {
  let newest = 0;
  return () => {
    const own = ++newest;
    return () => own === newest;
  };
}
