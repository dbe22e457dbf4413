/*
 * What a phone's scroll view does and a browser's box does not: it tells when a finger drags it and when it
 * has come to rest, and it follows a dragging mouse as it follows a finger.
 */

const SLACK = 6;
/** A page turns when it was dragged by this share of itself. */
const TURN = 0.25;

export interface DragOptions {
  horizontal: boolean;
  paging: boolean;
  enabled: boolean;
}

export type ScrollReport = 'onScrollBeginDrag' | 'onScrollEndDrag' | 'onMomentumScrollEnd';

export function dragScroll(
  box: HTMLElement,
  options: () => DragOptions,
  report: (name: ScrollReport) => void,
): () => void {
  const off = new AbortController();
  const { signal } = off;
  let reported = false;
  let start: { x: number; y: number; left: number; top: number } | undefined;
  let moved = false;

  const begin = () => {
    if (!reported) report('onScrollBeginDrag');
    reported = true;
  };
  const end = () => {
    if (reported) report('onScrollEndDrag');
    reported = false;
  };

  box.addEventListener('touchmove', () => box.addEventListener('scroll', begin, { once: true, signal }), {
    passive: true,
    signal,
  });
  box.addEventListener('touchend', end, { signal });
  box.addEventListener('touchcancel', end, { signal });
  box.addEventListener(
    'scrollend',
    (event) => {
      if (event.target === box && !(start && moved)) report('onMomentumScrollEnd');
    },
    { signal },
  );

  box.addEventListener(
    'pointerdown',
    (event) => {
      moved = false;
      if (event.pointerType !== 'mouse' || !options().enabled) return;
      start = { x: event.clientX, y: event.clientY, left: box.scrollLeft, top: box.scrollTop };
    },
    { signal },
  );
  window.addEventListener(
    'pointermove',
    (event) => {
      if (!start || !event.buttons) return;
      const dx = event.clientX - start.x;
      const dy = event.clientY - start.y;
      if (!moved) {
        const [along, across] = options().horizontal ? [dx, dy] : [dy, dx];
        if (Math.abs(along) < SLACK || Math.abs(along) < Math.abs(across)) return;
        moved = true;
        box.style.scrollSnapType = 'none';
        begin();
      }
      box.scrollLeft = start.left - dx;
      box.scrollTop = start.top - dy;
    },
    { signal },
  );
  window.addEventListener(
    'pointerup',
    () => {
      const from = start;
      start = undefined;
      if (!from || !moved) return;
      end();
      if (options().paging) turnPage(box, from, options().horizontal, signal);
      else {
        box.style.scrollSnapType = '';
        report('onMomentumScrollEnd');
      }
    },
    { signal },
  );
  // The release of a drag is no tap on what lies under the mouse.
  box.addEventListener(
    'click',
    (event) => {
      if (!moved) return;
      moved = false;
      event.stopPropagation();
      event.preventDefault();
    },
    { capture: true, signal },
  );
  return () => off.abort();
}

function turnPage(
  box: HTMLElement,
  from: { left: number; top: number },
  horizontal: boolean,
  signal: AbortSignal,
) {
  const length = horizontal ? box.offsetWidth : box.offsetHeight;
  const before = horizontal ? from.left : from.top;
  const by = (horizontal ? box.scrollLeft : box.scrollTop) - before;
  const page = Math.round(before / length) + (Math.abs(by) > length * TURN ? Math.sign(by) : 0);
  box.addEventListener('scrollend', () => (box.style.scrollSnapType = ''), { once: true, signal });
  // react-native-web replaces `scrollTo` of the node.
  box.scroll({ [horizontal ? 'left' : 'top']: page * length, behavior: 'smooth' });
}
