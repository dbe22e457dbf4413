/**
 * Leaves out signs that turn the direction of what is next to them, and those that begin a new line: with either a
 * file's name can hide how it ends.
 */
export const withoutTurns = (name: string) =>
  name.replace(/[\n-\r\x85\u061c\u200e\u200f\u2028-\u202e\u2066-\u2069]/g, '');
