import type { Id } from '../records';

/** A number and the same digits as text are one id. No id is like none. */
export function isSameId(one: Id | undefined, other: Id | undefined): boolean {
  return one !== undefined && other !== undefined && String(one) === String(other);
}
