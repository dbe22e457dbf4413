import { characterEntitiesHtml4 as SIGNS } from 'character-entities-html4';
import { isSafeAddress } from '#/common/utils/isSafeAddress';

// A comment, or another part that holds no text; a tag, with what ends it, its name and what it holds; a text, which
// may hold a "<" that begins none of these. On phones, `matchAll` gives no groups by name.
const PARTS =
  /<!--.*?(?:-->|$)|<(script|style)\b.*?(?:<\/\1\s*>|$)|<[!?][^<>]*>|<(\/?)([a-z][\w:-]*)(?![\w:-])((?:"[^"]*"|'[^']*'|[^"'<>])*)>|([^<]+|<)/gis;
// A name is looked for where one can begin only: long words would take long otherwise.
const ATTRIBUTES = /(?<![^\s"'/])([^\s"'=/]+)\s*=\s*(?:"([^"]*)"|'([^']*)'|([^\s"']+))/g;
const BLOCKS =
  'address article blockquote dd div dt h1 h2 h3 h4 h5 h6 hr li ol p pre section table tr ul'.split(' ');
export type StyledTag = 'h1' | 'h2' | 'h3' | 'strong' | 'b';
const STYLED = new Set<string>(['h1', 'h2', 'h3', 'strong', 'b'] satisfies StyledTag[]);

/** Deeper tags leave no trace. Nobody sees them, and each would cost as much as all around it. */
const DEEPEST = 20;
/** What follows so many runs is plain text: each takes its time to draw. */
const MOST_RUNS = 300;
const PLAIN: readonly StyledTag[] = [];

type Attributes = Readonly<Partial<Record<string, string>>>;

/** A piece of marked up text that looks the same throughout, or a picture, with the line breaks behind it. */
export interface Run {
  text: string;
  /** The styled tags around it, the outermost first. */
  tags: readonly StyledTag[];
  /** Where the link around it leads. One that must not open is none. */
  link?: string;
  picture?: Attributes;
}

/**
 * Marked up text in runs: a few tags style it, lines and paragraphs break it, all others leave no trace. Neither do
 * pictures, unless they are asked for.
 *
 * Whoever may write to the user has written it. However long and broken it is, it takes time by its length alone, and
 * its links lead to pages only.
 */
export function htmlRuns(html: string, { pictures = false } = {}): Run[] {
  const runs: Run[] = [];
  let tags = PLAIN;
  let link: string | undefined;
  let breaks = '';
  let last = '\n';
  const breakLine = () => {
    breaks += '\n';
    last = '\n';
  };

  for (const [, , end, name = '', inside, written = ''] of html.matchAll(PARTS)) {
    const tag = name.toLowerCase();
    if (tag === 'br' || (BLOCKS.includes(tag) && last !== '\n')) breakLine();
    if (tag === 'a') {
      const { href } = attributesIn(inside);
      link = href && isSafeAddress(href) ? href : undefined;
    }
    if (isStyled(tag)) {
      if (end) tags = withoutLast(tags, tag);
      else if (tags.length < DEEPEST) tags = [...tags, tag];
    }

    const isFull = runs.length >= MOST_RUNS;
    if (isFull) [tags, link] = [PLAIN, undefined];
    const picture = pictures && !isFull && tag === 'img' ? attributesIn(inside) : undefined;
    const spaced = written.replace(/[ \t\r\n\f]+/g, ' ');
    const text = decodeSigns(/[ \n]/.test(last) ? spaced.replace(/^ /, '') : spaced);
    if (!text && !picture) continue;
    // Line breaks are part of the run before them, as they take the height of the line that they end.
    const before = runs.at(-1);
    if (before) before.text += breaks;
    breaks = '';
    last = text.slice(-1);
    const isText = !picture && !before?.picture;
    if (isText && before?.tags === tags && before.link === link) before.text += text;
    else runs.push({ text, tags, link, picture });
  }
  return runs;
}

function withoutLast(tags: readonly StyledTag[], tag: StyledTag) {
  const opened = tags.lastIndexOf(tag);
  return tags.filter((_, place) => place !== opened);
}

/** The attributes of a tag. Of several with one name the first counts. */
const attributesIn = (tag = ''): Attributes =>
  Object.fromEntries(
    [...tag.matchAll(ATTRIBUTES)]
      .reverse()
      .map(([, name = '', ...values]) => [name.toLowerCase(), decodeSigns(values.join(''))]),
  );

function decodeSigns(text: string): string {
  return text.replace(/&(#x?)?(\w+);/gi, (written: string, number: string | undefined, name: string) => {
    if (!number) return (Object.hasOwn(SIGNS, name) && SIGNS[name]) || written;
    const code = parseInt(name, number === '#' ? 10 : 16);
    return code <= 0x10ffff ? String.fromCodePoint(code) : written;
  });
}

const isStyled = (tag: string): tag is StyledTag => STYLED.has(tag);
