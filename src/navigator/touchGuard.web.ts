import { isStray } from '#/common/utils/secondTap';

/** The browser's form: there windows stand beside the root, and presses come from clicks. */
export const touchGuard = {};

let isSwallowed = false;
const listen = (type: 'pointerdown' | 'mousedown' | 'click', hear: (event: MouseEvent) => void) =>
  window.addEventListener(type, hear, { capture: true });

listen('pointerdown', ({ pageX, pageY, timeStamp }) => {
  isSwallowed = isStray(pageX, pageY, timeStamp);
});
// The focus stays where it is.
listen('mousedown', (event) => isSwallowed && event.preventDefault());
listen('click', (event) => {
  if (isSwallowed) event.stopPropagation();
  // A key clicks without a touch.
  isSwallowed = false;
});
