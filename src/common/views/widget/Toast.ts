import { hostToast } from '#/host/toast';

/** A short message over the page. */
export const Toast = {
  SHORT: 0,
  show(text: string, _duration?: number): void {
    hostToast(text);
  },
};
