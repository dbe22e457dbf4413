/** What others have written leads to pages, not to scripts, files of the phone or other apps. */
export const isSafeAddress = (address: string) =>
  /^(https?|cmp|react):/i.test(address) || !/^[^/?#]*:/.test(address);
