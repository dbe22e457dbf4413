/*
 * What a phone's scroll view does and a browser's box does not: it follows a dragging mouse as it follows a
 * finger, stops at whole pages, and tells when a drag begins and ends and when it has come to rest.
 *
 * A press can begin in several boxes, one inside the other. The innermost that can move takes the drag.
 */

const SLACK = 6;
/** A page turns when it was dragged by this share of itself, or let go at this speed (pixels per ms). */
const TURN = 0.25;
const FLICK = 0.3;
/** A slide takes this long (ms); what is let go in motion glides as far as it would come in that time. */
const GLIDE = 300;
/** A pointer that has rested this long (ms) lets go of nothing in motion. */
const PAUSE = 60;

export type ScrollReport = 'onScrollBeginDrag' | 'onScrollEndDrag' | 'onMomentumScrollEnd';

export interface ScrollBox {
  node: HTMLElement;
  options: () => { horizontal: boolean; paging: boolean; enabled: boolean };
  report: (name: ScrollReport) => void;
  /** Hears how far a drag pulls down what stands at its top already. */
  pull: (by: number) => void;
  /** What moves it on in the next frame, when it slides by itself. */
  slide?: FrameRequestCallback;
}

interface Press {
  x: number;
  y: number;
  time: number;
  /** From the inside out. */
  boxes: readonly ScrollBox[];
}

interface Drag {
  box: ScrollBox;
  /** The browser itself moves what a finger drags. */
  native: boolean;
  /** The pointer and the box at the start. */
  pointer: number;
  offset: number;
  last: { pointer: number; time: number; speed: number };
}

const boxes = new Map<EventTarget, ScrollBox>();
let press: Press | undefined;
let drag: Drag | undefined;
let dragged = false;
let wasPressed = false;

export function dragScroll(box: ScrollBox): () => void {
  boxes.set(box.node, box);
  return () => {
    boxes.delete(box.node);
    if (drag?.box === box) drag = undefined;
  };
}

/** Scrolls a box from the script, whatever it was doing. */
export function scrollBox(node: HTMLElement, place: ScrollToOptions) {
  const box = boxes.get(node);
  if (box) box.slide = undefined;
  if (box?.options().paging && place.behavior === 'smooth')
    slideTo(box, (box.options().horizontal ? place.left : place.top) ?? 0);
  // react-native-web replaces `scrollTo` of the node.
  else node.scroll(place);
}

const sideOf = ({ options }: ScrollBox) => (options().horizontal ? 'scrollLeft' : 'scrollTop');

/** How far a box can scroll; one that begins at the right counts below zero. */
function rangeOf({ node, options }: ScrollBox): [number, number] {
  if (!options().horizontal) return [0, node.scrollHeight - node.clientHeight];
  const range = node.scrollWidth - node.clientWidth;
  return document.dir === 'rtl' ? [-range, 0] : [0, range];
}

function canMove(box: ScrollBox, by: number): boolean {
  const [least, most] = rangeOf(box);
  const offset = box.node[sideOf(box)];
  return by < 0 ? offset > least + 1 : offset < most - 1;
}

function begin({ x, y, time: since, boxes: pressed }: Press, event: PointerEvent) {
  const dx = event.clientX - x;
  const dy = event.clientY - y;
  const horizontal = Math.abs(dx) > Math.abs(dy);
  const by = horizontal ? dx : dy;
  if (Math.abs(by) < SLACK) return;
  press = undefined;
  // A page may have been stilled since the press began, for a drag of its own.
  const along = pressed.filter(({ options }) => options().enabled && options().horizontal === horizontal);
  const box = along.find((candidate) => canMove(candidate, -by)) ?? along[0];
  if (!box) return;
  dragged = true;
  box.slide = undefined;
  const pointer = horizontal ? event.clientX : event.clientY;
  const time = event.timeStamp;
  drag = {
    box,
    native: event.pointerType !== 'mouse' && !box.options().paging,
    pointer,
    offset: box.node[sideOf(box)],
    last: { pointer, time, speed: -by / (time - since) },
  };
  box.report('onScrollBeginDrag');
}

function follow(
  { box, native, pointer: start, offset, last }: Drag,
  at: { clientX: number; clientY: number },
  time: number,
) {
  const { horizontal } = box.options();
  const pointer = horizontal ? at.clientX : at.clientY;
  if (time > last.time)
    Object.assign(last, { pointer, time, speed: (last.pointer - pointer) / (time - last.time) });
  const place = offset + start - pointer;
  if (!native) box.node[sideOf(box)] = place;
  if (!horizontal) box.pull(Math.max(0, -place));
}

function end(time: number) {
  const ended = drag;
  press = undefined;
  drag = undefined;
  if (!ended) return;
  const { box, native, offset, last } = ended;
  box.report('onScrollEndDrag');
  if (native) return;
  const speed = time - last.time < PAUSE ? last.speed : 0;
  slideTo(box, box.options().paging ? pageAfter(box, offset, speed) : box.node[sideOf(box)] + speed * GLIDE);
}

const pageLength = ({ node, options }: ScrollBox) =>
  options().horizontal ? node.clientWidth : node.clientHeight;

/** Where the page begins that a drag has turned to: the next one at most. */
function pageAfter(box: ScrollBox, from: number, speed: number): number {
  const length = pageLength(box);
  const page = Math.round(from / length);
  const turned = box.node[sideOf(box)] / length - page;
  const flicked = Math.abs(speed) > FLICK;
  const turns = flicked ? turned * speed > 0 : Math.abs(turned) > TURN;
  return (page + (turns ? Math.sign(turned) : 0)) * length;
}

/** By our own hand: the browser adds the rest of a slide to the one that takes its place. */
function slideTo(box: ScrollBox, offset: number) {
  const side = sideOf(box);
  const [least, most] = rangeOf(box);
  const start = box.node[side];
  const way = Math.min(Math.max(offset, least), most) - start;
  if (way === 0) return box.report('onMomentumScrollEnd');
  const since = performance.now();
  const move = (now: number) => {
    if (box.slide !== move) return;
    const part = Math.min(Math.max(0, now - since) / GLIDE, 1);
    box.node[side] = start + way * part * (2 - part);
    if (part < 1) requestAnimationFrame(move);
    else box.slide = undefined;
  };
  box.slide = move;
  requestAnimationFrame(move);
}

function settle(box: ScrollBox) {
  if (drag?.box === box || box.slide) return;
  const offset = box.node[sideOf(box)];
  const page = Math.round(offset / pageLength(box)) * pageLength(box);
  // Wheels and keys know of no pages.
  if (box.options().paging && Math.abs(offset - page) > 1) slideTo(box, page);
  else box.report('onMomentumScrollEnd');
}

const isTextField = (target: EventTarget | null) =>
  target instanceof Element && target.closest('input, textarea');

window.addEventListener('pointerdown', (event) => {
  dragged = false;
  wasPressed = true;
  if (!event.isPrimary || event.button !== 0) return;
  if (event.pointerType === 'mouse' && isTextField(event.target)) return;
  press = {
    x: event.clientX,
    y: event.clientY,
    time: event.timeStamp,
    boxes: event.composedPath().flatMap((node) => boxes.get(node) ?? []),
  };
});
window.addEventListener('pointermove', (event) => {
  if (!event.isPrimary) return;
  if (!event.buttons) end(event.timeStamp);
  else if (press) begin(press, event);
  else if (drag && !drag.native) follow(drag, event, event.timeStamp);
});
window.addEventListener('pointerup', (event) => end(event.timeStamp));
window.addEventListener('pointercancel', (event) => {
  if (!drag?.native) end(event.timeStamp);
});
// Pages turn by our own hand, for fingers too: left alone, the browser would run on past the next one.
window.addEventListener(
  'touchmove',
  (event) => {
    const [finger] = event.touches;
    if (drag?.native && finger) follow(drag, finger, event.timeStamp);
    else if (drag && event.cancelable) event.preventDefault();
  },
  { passive: false },
);
window.addEventListener('touchend', (event) => end(event.timeStamp), { passive: true });
window.addEventListener(
  'wheel',
  (event) => {
    for (const node of event.composedPath()) {
      const box = boxes.get(node);
      if (box) box.slide = undefined;
    }
  },
  { passive: true },
);
// It does not bubble.
window.addEventListener(
  'scrollend',
  ({ target }) => {
    const box = target && boxes.get(target);
    if (box) settle(box);
  },
  { capture: true },
);
// The toolkit complains of the end of a press that began before the page was there.
for (const end of ['mouseup', 'touchend']) {
  window.addEventListener(end, (event) => wasPressed || event.stopPropagation(), { capture: true });
}
// The release of a drag is no tap on what lies under the pointer.
window.addEventListener(
  'click',
  (event) => {
    if (!dragged) return;
    dragged = false;
    event.stopPropagation();
    event.preventDefault();
  },
  { capture: true },
);
