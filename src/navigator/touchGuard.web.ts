import { isSecondTap } from '#/common/utils/secondTap';

/** The browser's form: there windows stand beside the root, and presses come from clicks. */
export const touchGuard = {};

let isSecond = false;
window.addEventListener(
  'pointerdown',
  ({ pageX, pageY }) => {
    isSecond = isSecondTap(pageX, pageY);
  },
  { capture: true },
);
window.addEventListener(
  'click',
  (event) => {
    if (isSecond) event.stopPropagation();
    // A key clicks without a touch.
    isSecond = false;
  },
  { capture: true },
);
