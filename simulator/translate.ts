import { ENGLISH } from './english';

export type Word = keyof typeof ENGLISH;

/** Who reads no Chinese is spoken to in English. Outside a browser nobody reads. */
export const readsChinese = (language = globalThis.document && navigator.language) =>
  !language || language.startsWith('zh');

/** A word of the simulator's own in the language of its reader. */
export const translate = (word: Word, language?: string): string =>
  readsChinese(language) ? word : ENGLISH[word];
