import { isStray } from '#/common/utils/secondTap';

/** The browser's form: there windows stand beside the root, and presses come from clicks. */
export const touchGuard = {};

let isSwallowed = false;
window.addEventListener(
  'pointerdown',
  ({ pageX, pageY }) => {
    isSwallowed = isStray(pageX, pageY);
  },
  { capture: true },
);
window.addEventListener(
  'click',
  (event) => {
    if (isSwallowed) event.stopPropagation();
    // A key clicks without a touch.
    isSwallowed = false;
  },
  { capture: true },
);
