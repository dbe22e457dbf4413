import maxBy from 'lodash/maxBy';

/**
 * Keeps what a user has scrolled to in its place, whatever comes or goes above it: by itself a phone keeps the offset
 * of a list alone. At the top of the list nothing is kept, so that what arrives there is seen.
 */
export function createPlaceKeeper(scrollTo: (offset: number) => void) {
  let places = new Map<string, number>();
  let offset = 0;
  let height = 0;
  let kept: string | undefined;

  /** What begins last above the middle of the view is what the user looks at. */
  const choose = () => {
    const above = [...places].filter(([, top]) => top <= offset + height / 2);
    kept = offset > 0 ? maxBy(above, ([, top]) => top)?.[0] : undefined;
  };
  return {
    scrolled: (to: number, viewHeight: number) => {
      offset = to;
      height = viewHeight;
      choose();
    },
    placed: (key: string, top: number) => {
      const before = places.get(key) ?? top;
      places.set(key, top);
      if (key !== kept || top === before) return;
      offset += top - before;
      scrollTo(offset);
    },
    /** Forgets the places of what has gone. */
    keepOnly: (keys: readonly string[]) => {
      places = new Map([...places].filter(([key]) => keys.includes(key)));
      choose();
    },
  };
}
