import { parseXml, XmlElement, XmlText } from '@rgrove/parse-xml';

/**
 * The parser's time grows faster than the text, and the page reads ten messages at once. What a chat tells of a file or a
 * link is far shorter.
 */
const MOST_SIGNS = 25_000;

/** The XML in the last line of a message, when its root has that name; nothing where it cannot be read. */
export function readBody(content: string, name: string): XmlElement | undefined {
  const line = content.split('\r\n').at(-1);
  if (!line || line.length > MOST_SIGNS) return undefined;
  try {
    // XML takes both for the end of a line, but the parser copies the whole text for each of the former.
    const { root } = parseXml(line.replaceAll('\r', '\n'), { ignoreUndefinedEntities: true });
    return root?.name === name ? root : undefined;
  } catch {
    return undefined;
  }
}

/** The first element of a name among the children. */
export const childOf = (parent: XmlElement | undefined, name: string) =>
  parent?.children.find((child): child is XmlElement => child instanceof XmlElement && child.name === name);

/** The text right inside the first element of a name. What lies deeper may be too deep to follow. */
export const textOf = (parent: XmlElement | undefined, name: string) =>
  childOf(parent, name)
    ?.children.map((child) => (child instanceof XmlText ? child.text : ''))
    .join('');
