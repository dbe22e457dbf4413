/** Ids are numbers or text, as the service in question writes them. */
export type Id = string | number;

/** A number and the same digits as text are one id. No id is like none. */
export function isSameId(one: Id | undefined, other: Id | undefined): boolean {
  return one !== undefined && other !== undefined && String(one) === String(other);
}
