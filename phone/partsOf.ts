import mapValues from 'lodash/mapValues.js';
import pickBy from 'lodash/pickBy.js';
import type { Part } from '../tools/bare';
import type { Box } from './layOut';
import { textOf, type NativeViews } from './NativeViews';
import { addressOf } from './paint';

type Props = Box['view']['props'];

const FRAME = /^(backgroundColor|border.*Width|boxShadow)$/;
const LOOK = /^(border.*|boxShadow|opacity|padding.*|font.*|lineHeight|textAlign|resizeMode|.*color)$/i;
const COLOUR = /color$/i;

/** What can be seen in the window, each part by itself and where it stands: the cheapest page that looks the same. */
export function partsOf({ boxes, screen, scrollOf }: NativeViews): Part[] {
  const parts: Part[] = [];
  const look = (box: Box, x: number, y: number) => {
    const { view, lines, width, height, moved, children } = box;
    const [left, top] = [x + box.x + moved[0], y + box.y + moved[1]];
    const isInWindow = left < screen.width && left + width > 0 && top < screen.height && top + height > 0;
    const [text, picture] = [lines ? textOf(view) : '', addressOf(view.props)];
    const hasFrame = Object.entries(view.props).some(([name, value]) => FRAME.test(name) && value);
    if (isInWindow && (text || picture || hasFrame)) {
      parts.push({
        text,
        picture,
        style: { ...lookOf(view.props), position: 'absolute', left, top, width, height },
      });
    }
    const [scrolledX, scrolledY] = scrollOf(box);
    if (!lines) for (const child of children) look(child, left - scrolledX, top - scrolledY);
  };
  for (const box of boxes) look(box, 0, 0);
  return parts;
}

/** The toolkit takes what it has given to a native view as a style again, save that colours begin with the alpha. */
function lookOf(props: Props) {
  const look = pickBy(props, (value, name) => LOOK.test(name) && (value ?? undefined) !== undefined);
  return mapValues(look, (value, name) =>
    COLOUR.test(name) ? ((Number(value) << 8) | (Number(value) >>> 24)) >>> 0 : value,
  ) as Part['style'];
}
