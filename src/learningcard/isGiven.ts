/** Whether a card keeps room for a text: an empty one has its place, a missing one leaves none. */
export function isGiven(text: string | null | undefined): text is string {
  return text !== undefined && text !== null;
}
