import { cloneElement, type ReactElement } from 'react';

/** Services may repeat what views are known by, and the toolkit would lose one of the two: so they are counted. */
export function distinct(views: readonly (ReactElement | null)[]): (ReactElement | null)[] {
  const times = new Map<string | null, number>();
  return views.map((view) => {
    if (!view) return null;
    const time = (times.get(view.key) ?? 0) + 1;
    times.set(view.key, time);
    return cloneElement(view, { key: `${view.key} ${time}` });
  });
}
