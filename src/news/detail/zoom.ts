import clamp from 'lodash/clamp';

/* How fingers move and enlarge a picture in its box. Places count from the middle of the box. */

const MOST = 4;

export interface Zoom {
  scale: number;
  x: number;
  y: number;
}

export const WHOLE: Zoom = { scale: 1, x: 0, y: 0 };

/** The fingers on a picture: how many, their middle, and how far they are apart. */
export interface Grip {
  fingers: number;
  x: number;
  y: number;
  span: number;
}

export interface Size {
  width: number;
  height: number;
}

interface Touch {
  pageX: number;
  pageY: number;
}

/** Only the first two fingers count. */
export function gripOf([one, other = one]: readonly Touch[], middle: { x: number; y: number }): Grip {
  if (!one || !other) return { fingers: 0, x: 0, y: 0, span: 0 };
  return {
    fingers: one === other ? 1 : 2,
    x: (one.pageX + other.pageX) / 2 - middle.x,
    y: (one.pageY + other.pageY) / 2 - middle.y,
    span: Math.hypot(one.pageX - other.pageX, one.pageY - other.pageY),
  };
}

/** The picture keeps to the fingers, and its edges do not come further in than those of the box. */
export function moved(zoom: Zoom, from: Grip, to: Grip, { width, height }: Size): Zoom {
  // A finger that comes or goes moves the middle, but not the picture.
  if (from.fingers !== to.fingers) return zoom;
  const scale = from.span && to.span ? clamp((zoom.scale * to.span) / from.span, 1, MOST) : zoom.scale;
  return placed(zoom, scale, from, to, { width, height });
}

/** Enlarges the place that was tapped, or shows the whole picture again. */
export function tapped(zoom: Zoom, at: Pick<Grip, 'x' | 'y'>, size: Size): Zoom {
  return zoom.scale > 1 ? WHOLE : placed(zoom, MOST / 2, at, at, size);
}

function placed(
  zoom: Zoom,
  scale: number,
  from: Pick<Grip, 'x' | 'y'>,
  to: Pick<Grip, 'x' | 'y'>,
  { width, height }: Size,
): Zoom {
  const growth = scale / zoom.scale;
  const within = (place: number, side: number) => {
    const room = ((scale - 1) * side) / 2;
    return clamp(place, -room, room);
  };
  return {
    scale,
    x: within(to.x - (from.x - zoom.x) * growth, width),
    y: within(to.y - (from.y - zoom.y) * growth, height),
  };
}
