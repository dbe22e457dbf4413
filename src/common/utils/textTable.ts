import toString from 'lodash/toString';
import type { HostTexts } from '#/host/contract';
import { hostTexts } from '#/host/lang';

/** Groups may be nested. */
interface Words {
  [key: string]: string | Words;
}

/**
 * The texts of a package: its own words, and over them whatever the host has for the same keys, also inside
 * groups. The host is asked when a text is read, as it may load the package ahead of any page.
 */
export function textTable<Texts extends Words>(packageName: string, builtIn: Texts): Texts {
  return withWords(builtIn, () => hostTexts(packageName));
}

function withWords<Texts extends Words>(builtIn: Texts, theirs: () => HostTexts): Texts {
  return new Proxy(builtIn, {
    get(_texts, key: string) {
      const [own, word] = [builtIn[key], theirs()[key]];
      if (typeof own !== 'object') return word ?? own;
      return withWords(own, () => (typeof word === 'object' ? (word ?? {}) : {}));
    },
  });
}

/**
 * Puts values into the places "{0}", "{1}" … of a text, one after the other: a value may bring in the place of a later
 * one. A record as the first value fills the places that its members name. What is missing leaves nothing.
 */
export function format(text: string, ...values: readonly unknown[]): string {
  const [first] = values;
  const members: object = typeof first === 'object' ? (first ?? {}) : values;
  return Object.entries(members).reduce<string>(
    (filled, [place, value]) => filled.replaceAll(`{${place}}`, () => toString(value)),
    text,
  );
}
