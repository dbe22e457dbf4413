/** Leaves out signs that turn the direction of what is next to them: with them a file's name can hide how it ends. */
export const withoutTurns = (name: string) =>
  name.replace(/[\u061c\u200e\u200f\u202a-\u202e\u2066-\u2069]/g, '');
