/**
 * A file's name from outside, without signs that turn the direction of what is next to them, and without line breaks:
 * with either a name can hide how it ends.
 */
export const plainFileName = (name: string) =>
  name.replace(/[\n-\r\x85\u061c\u200e\u200f\u2028-\u202e\u2066-\u2069]/g, '');
