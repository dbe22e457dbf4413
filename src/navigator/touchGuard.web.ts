import { takeTouch } from '#/common/utils/secondTap';

/** The browser's form: there windows stand beside the root, and presses come from clicks. */
export const touchGuard = {};

let isSecond = false;
const listen = (type: 'pointerdown' | 'mousedown' | 'click', hear: (event: MouseEvent) => void) =>
  window.addEventListener(type, hear, { capture: true });

listen('pointerdown', ({ pageX, pageY, timeStamp }) => {
  isSecond = !takeTouch(pageX, pageY, timeStamp);
});
// The focus stays where it is.
listen('mousedown', (event) => isSecond && event.preventDefault());
listen('click', (event) => {
  if (isSecond) event.stopPropagation();
  // A key clicks without a touch.
  isSecond = false;
});
