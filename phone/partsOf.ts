import pickBy from 'lodash/pickBy.js';
import type { Part } from '../tools/bare';
import type { Box } from './layOut';
import { textOf, type NativeViews } from './NativeViews';

// Besides colours, all that tells how a part looks. The rest says where it stands.
const LOOK = /^(border.*(Width|Radius)|boxShadow|opacity|font.*|lineHeight|textAlign|resizeMode)$/;
const COLOUR = /color$/i;

/** What can be seen in the window, each part by itself and where it stands: the cheapest page that looks the same. */
export function partsOf({ boxes, screen, scrollOf }: NativeViews): Part[] {
  const parts: Part[] = [];
  const look = (box: Box, x: number, y: number) => {
    const { view, width, height, moved, children } = box;
    const [left, top] = [x + box.x + moved[0], y + box.y + moved[1]];
    const isInWindow = left < screen.width && left + width > 0 && top < screen.height && top + height > 0;
    const text = box.lines && textOf(view);
    const picture = pictureOf(view.props);
    if (isInWindow && (text || picture || hasFrame(view.props))) {
      const style = { position: 'absolute', left, top, width, height, ...lookOf(view.props) } as const;
      parts.push({ style, ...(text && { text }), ...(picture && { picture }) });
    }
    const [scrolledX, scrolledY] = scrollOf(box);
    if (!box.lines) for (const child of children) look(child, left - scrolledX, top - scrolledY);
  };
  for (const box of boxes) look(box, 0, 0);
  return parts;
}

type Props = Box['view']['props'];

function pictureOf({ source, src }: Props) {
  const [first] = [source ?? src].flat() as ({ uri?: string } | undefined)[];
  return first?.uri;
}

const hasFrame = (props: Props) =>
  Object.entries(props).some(
    ([name, value]) => /^(backgroundColor|border.*Width|boxShadow)$/.test(name) && value,
  );

function lookOf(props: Props): Part['style'] {
  const colours = Object.entries(props).flatMap(([name, value]) =>
    // Native views get the alpha first, styles have it last.
    COLOUR.test(name) && typeof value === 'number' ? [[name, ((value << 8) | (value >>> 24)) >>> 0]] : [],
  );
  return {
    ...pickBy(props, (value, name) => LOOK.test(name) && value !== undefined),
    ...Object.fromEntries(colours),
  };
}
