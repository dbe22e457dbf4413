import { trigger } from '#/host/eventCenter';
import { isIOS } from '#/host/platform';
import { EVENT_SCROLL_DOWN, EVENT_SCROLL_UP } from '../constants/Constants';
import type { ChannelPageProps } from './ChannelPageProps';

/** Tells the tabs and the host which way a page's list was dragged, so that they can make room. Only iOS has use for it. */
export function createDragReport({ singlePage, eventEmitter }: ChannelPageProps) {
  const isHeard = isIOS() && !singlePage;
  let offset = 0;
  let start = 0;
  return {
    scrolled: (to: number) => {
      offset = to;
    },
    began: () => {
      start = offset;
    },
    ended: () => {
      if (!isHeard || offset === start) return;
      const isUp = offset < start;
      eventEmitter?.emit(isUp ? EVENT_SCROLL_UP : EVENT_SCROLL_DOWN);
      trigger(isUp ? 'onEleScrollUp' : 'onEleScrollDown');
    },
  };
}
