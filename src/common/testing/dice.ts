/** Numbers that look like chance, the same ones in each run. */
export function dice(seed: number) {
  let state = seed + 1;
  return (sides: number) => {
    state = (state * 48271) % 2147483647;
    return state % sides;
  };
}
