/* Reads escaped text from outside. Text with broken escapes stays as it stands. */

const safely = (decode: (text: string) => string) => (text: string) => {
  try {
    return decode(text);
  } catch {
    return text;
  }
};

export const decodeText = safely(decodeURIComponent);

/** Leaves signs escaped that have a meaning in addresses, such as "&" and "/". */
export const decodeAddress = safely(decodeURI);
