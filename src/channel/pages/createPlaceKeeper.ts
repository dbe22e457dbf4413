import maxBy from 'lodash/maxBy';

/**
 * Keeps what a user has scrolled to in its place, whatever comes or goes around it: by itself a phone keeps the offset
 * of a list alone. At the top of the list nothing is kept, so that what arrives there is seen.
 */
export function createPlaceKeeper(scrollTo: (offset: number) => void) {
  let places: ReadonlyMap<string, number> = new Map();
  let offset = 0;
  /** How the list stood when the user scrolled last. */
  let seen = { places, offset, height: 0 };

  /** What began last above the middle of the view is what the user looks at, or what is still there of all above it. */
  const keep = () => {
    if (seen.offset < 1) return;
    const middle = seen.offset + seen.height / 2;
    const above = [...seen.places].filter(([key, top]) => places.has(key) && top <= middle);
    const kept = maxBy(above, ([, top]) => top);
    if (!kept) return;
    const [key, before] = kept;
    const to = Math.max(0, seen.offset + (places.get(key) ?? before) - before);
    if (to === offset) return;
    offset = to;
    scrollTo(offset);
  };
  return {
    scrolled: (to: number, height: number) => {
      // The list has only followed: a phone rounds to its own pixels.
      if (Math.abs(to - offset) < 1) return;
      offset = to;
      seen = { places, offset, height };
    },
    placed: (key: string, top: number) => {
      places = new Map(places).set(key, top);
      keep();
    },
    /** Forgets the places of what has gone. */
    keepOnly: (keys: readonly string[]) => {
      places = new Map([...places].filter(([key]) => keys.includes(key)));
      keep();
    },
  };
}
