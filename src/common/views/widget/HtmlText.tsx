import { characterEntitiesHtml4 as SIGNS } from 'character-entities-html4';
import { StyleSheet, type TextProps } from 'react-native';
import { QZText } from '#/common/views/QZText';
import * as FontSize from '#/common/views/base/FontSize';
import * as StaticColor from '#/common/views/base/StaticColor';

// A comment, or another part that holds no text; a tag; a text, which may hold a "<" that begins none of these.
const PARTS =
  /<!--.*?(?:-->|$)|<(script|style)\b.*?(?:<\/\1\s*>|$)|<[!?][^<>]*>|<(?<end>\/?)(?<tag>[a-z][\w:-]*)(?:"[^"]*"|'[^']*'|[^"'<>])*>|(?<text>[^<]+|<)/gis;
const BLOCKS =
  'address article blockquote dd div dt h1 h2 h3 h4 h5 h6 hr li ol p pre section table tr ul'.split(' ');

export interface HtmlTextProps extends Omit<TextProps, 'children'> {
  html: string;
}

/** One text out of marked up text: a few tags style it, lines and paragraphs break it, all others leave no trace. */
export function HtmlText({ html, ...props }: HtmlTextProps) {
  const runs = runsOf(html);
  if (runs.length === 0) return null;
  return (
    <QZText {...props}>
      {runs.map(({ text, tags }, index) => (
        <QZText key={index} style={tags.map((tag) => styles[tag])}>
          {text}
        </QZText>
      ))}
    </QZText>
  );
}

interface Run {
  text: string;
  /** The styled tags around it, the outermost first. */
  tags: readonly Tag[];
}

function runsOf(html: string): Run[] {
  const runs: Run[] = [];
  let tags: readonly Tag[] = [];
  let breaks = '';
  let last = '\n';
  const breakLine = () => {
    breaks += '\n';
    last = '\n';
  };

  for (const { groups = {} } of html.matchAll(PARTS)) {
    const tag = groups.tag?.toLowerCase() ?? '';
    if (tag === 'br' || (BLOCKS.includes(tag) && last !== '\n')) breakLine();
    if (isStyled(tag)) {
      const opened = tags.lastIndexOf(tag);
      tags = groups.end ? tags.filter((_, place) => place !== opened) : [...tags, tag];
    }

    const spaced = groups.text?.replace(/[ \t\r\n\f]+/g, ' ') ?? '';
    const text = decodeSigns(/[ \n]/.test(last) ? spaced.replace(/^ /, '') : spaced);
    if (!text) continue;
    // A break belongs to the line that it ends, whose height it shares.
    const before = runs.at(-1);
    if (before) before.text += breaks;
    breaks = '';
    last = text.slice(-1);
    if (before?.tags === tags) before.text += text;
    else runs.push({ text, tags });
  }
  return runs;
}

function decodeSigns(text: string): string {
  return text.replace(/&(#x?)?(\w+);/gi, (written: string, number: string | undefined, name: string) => {
    if (!number) return (Object.hasOwn(SIGNS, name) && SIGNS[name]) || written;
    const code = parseInt(name, number === '#' ? 10 : 16);
    return code <= 0x10ffff ? String.fromCodePoint(code) : written;
  });
}

const styles = StyleSheet.create({
  h1: { color: StaticColor.COLOR2, fontSize: FontSize.CHARACTER5 },
  h2: { color: StaticColor.COLOR4, fontSize: 13 },
  h3: { color: StaticColor.COLOR1, fontSize: FontSize.CHARACTER6 },
  strong: { color: StaticColor.COLOR14 },
  b: { fontWeight: 'bold' },
});

type Tag = keyof typeof styles;
const isStyled = (tag: string): tag is Tag => Object.hasOwn(styles, tag);
