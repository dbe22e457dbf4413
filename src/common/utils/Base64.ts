import { fromByteArray } from 'base64-js';
import { encodeText } from './encode';

const ESCAPED_BYTE = /%(..)/g;

/** The standard alphabet, with its closing signs, over a text's UTF-8 bytes. */
export const Base64 = {
  encode(text: string): string {
    // The script engine has no encoder of its own on every phone; an address encoder knows the bytes too.
    const bytes = encodeText(text).replace(ESCAPED_BYTE, (_, hex: string) =>
      String.fromCharCode(parseInt(hex, 16)),
    );
    return fromByteArray(Uint8Array.from(bytes, (byte) => byte.charCodeAt(0)));
  },
};
