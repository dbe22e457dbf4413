import { trigger } from '#/host/eventCenter';

const SHORTEST = 10;
const LONGEST = 250;

/**
 * Tells the host when the user pulls past the last tab, once a pull: the pager then reports its last position
 * again shortly after it has reported it.
 */
export function createPullReport() {
  let since = 0;
  let isSent = false;
  return {
    scrolled(position: number, last: number) {
      if (position !== last || last === 0) {
        since = 0;
        isSent = false;
        return;
      }
      const now = Date.now();
      const isPull = since > 0 && now - since > SHORTEST && now - since < LONGEST;
      if (!isPull) since = now;
      else if (!isSent) {
        trigger('el_channel_lastpage_onscroll');
        since = 0;
        isSent = true;
      }
    },
    rested() {
      isSent = false;
    },
  };
}
