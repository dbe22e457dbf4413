/* Finds the texts of a page that nobody could read, however far its lists are scrolled. */
import { MODAL, SCROLLS, type Box } from './layOut';
import type { Line } from './layOutText';
import type { NativeViews } from './NativeViews';

interface Area {
  left: number;
  top: number;
  right: number;
  bottom: number;
}

/** A line of a text, with its words and its place; without a text, a view that hides what lies under it. */
interface Mark {
  area: Area;
  text?: string;
}

const OPAQUE = 0xff;
const BLACK = 0xff000000;
// What letters take at least above and below their base line, for each point of the font's size.
const LETTERS = { above: 0.75, below: 0.1 };
// Nobody sees it.
const HAIR = 1;

export function findFlaws({ boxes, scrollOf, scrollRange, screen }: NativeViews): string[] {
  const flaws = new Set<string>();
  const windows: Box[] = [];

  /** What the view shows, from back to front. What stands within `reach` can be scrolled into sight. */
  function look(box: Box, [left, top]: readonly [number, number], reach: Area, around: number): Mark[] {
    const { view, children, moved, width, height } = box;
    const opacity = around * Number(view.props.opacity ?? 1);
    if (opacity === 0) return [];
    const [x, y] = [left + box.x + moved[0], top + box.y + moved[1]];
    const frame = { left: x, top: y, right: x + width, bottom: y + height };
    const scrolls = SCROLLS.includes(view.name);
    const clips = scrolls || box.lines !== undefined || view.props.overflow === 'hidden';
    const sight = clips ? common(frame, reach) : reach;

    const lines = readable(box);
    const words = lines.flatMap((line) => line.words.map((word) => word.text)).join('');
    const text = `“${words}” at ${Math.round(x)}, ${Math.round(y)}`;
    const written = lines.map((line): Mark => ({ area: inkOf(line, x, y), text }));
    if (!written.every(({ area }) => isWithin(area, sight))) {
      const isCut = written.some(({ area }) => isSeen(common(area, sight)));
      flaws.add(`${text} ${isCut ? 'is cut' : 'stands out of sight'}`);
    }

    const [scrolledX, scrolledY] = scrollOf(box);
    const [rangeX, rangeY] = scrollRange(box);
    const inner = {
      left: sight.left - scrolledX,
      top: sight.top - scrolledY,
      right: sight.right + rangeX - scrolledX,
      bottom: sight.bottom + rangeY - scrolledY,
    };
    const shown = children.flatMap((child) => {
      if (child.view.name !== MODAL) return look(child, [x - scrolledX, y - scrolledY], inner, opacity);
      windows.push(child);
      return [];
    });
    if (scrolls) compare(shown);
    const hides = opacity === 1 && alphaOf(Number(view.props.backgroundColor)) === OPAQUE;
    return [
      ...(hides ? [{ area: frame }] : []),
      ...[...written, ...shown].map((mark) => (clips ? { ...mark, area: common(mark.area, frame) } : mark)),
    ];
  }

  function compare(marks: readonly Mark[]) {
    marks.forEach(({ area, text }, index) => {
      if (!text) return;
      const above = marks.slice(index + 1);
      for (const other of above) {
        const both = common(area, other.area);
        if (!other.text || other.text === text || !isSeen(both)) continue;
        const isHidden = above.some((layer) => !layer.text && isWithin(both, layer.area));
        if (!isHidden) flaws.add(`${other.text} lies over ${text}`);
      }
    });
  }

  const whole = { left: 0, top: 0, right: screen.width, bottom: screen.height };
  compare(boxes.flatMap((box) => look(box, [0, 0], whole, 1)));
  // Each has the screen for itself.
  for (const window of windows) compare(look(window, [0, 0], whole, 1));
  return [...flaws];
}

/** The lines of a text that ask for being read. */
function readable({ view: { name, props }, lines = [], width }: Box) {
  // A text that may end in an ellipsis may also give way to nothing, and what is typed into a field scrolls.
  const givesWay = props.numberOfLines && width < HAIR;
  const isTyped = name !== 'RCTText' && props.text;
  if (givesWay || isTyped) return [];
  return lines.filter(({ words }) =>
    words.some(({ text, look }) => text.trim() && alphaOf(look.color ?? BLACK)),
  );
}

function inkOf({ words, x, y, width, baseline }: Line & { x: number; y: number }, left: number, top: number) {
  const size = Math.max(0, ...words.map(({ look }) => look.fontSize));
  const base = top + y + baseline;
  return {
    left: left + x,
    top: base - LETTERS.above * size,
    right: left + x + width,
    bottom: base + LETTERS.below * size,
  };
}

const alphaOf = (colour: number) => colour >>> 24;

const common = (one: Area, other: Area): Area => ({
  left: Math.max(one.left, other.left),
  top: Math.max(one.top, other.top),
  right: Math.min(one.right, other.right),
  bottom: Math.min(one.bottom, other.bottom),
});

const isSeen = ({ left, top, right, bottom }: Area) => right - left > HAIR && bottom - top > HAIR;

const isWithin = (inner: Area, { left, top, right, bottom }: Area) =>
  inner.left > left - HAIR &&
  inner.top > top - HAIR &&
  inner.right < right + HAIR &&
  inner.bottom < bottom + HAIR;
