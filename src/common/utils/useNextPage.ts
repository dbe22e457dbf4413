import { useEffect, useState } from 'react';
import type { LayoutChangeEvent, NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { useRetry } from './useRetry';

/** The end is near when less than this share of the list's own height lies below. */
const NEAR = 0.5;
/** A list draws new rows little by little. It has its whole length once it has not grown for so long (ms). */
const PAUSE = 100;
/** After so long (ms) new rows count as drawn, also where the list has not grown at all. */
const DRAWING_TIME = 1000;

export interface NextPage {
  /**
   * The list's last item. As long as it stays the last, only another drag, scrolling away and back, or a renewed session
   * loads again.
   */
  last: unknown;
  /** Left out while there is nothing to load: a page is on its way, all are there, or a failed one waits for a press. */
  load: (() => void) | undefined;
}

/**
 * Has a list load its next page while its end is near: after each load, each layout and each scroll. What it gives
 * belongs on a `FlatList`, `SectionList` or `ScrollView`, in place of `onEndReached`, which tells an end only once
 * and misses one whose rows are drawn late.
 */
export function useNextPage(next: NextPage) {
  const [end] = useState(watchEnd);
  useEffect(() => end.expect(next));
  useEffect(() => end.stop, [end]);
  useRetry(end.tryAgain);
  return end.list;
}

function watchEnd() {
  const list = { offset: 0, height: 0, length: 0 };
  let next: NextPage | undefined;
  let loadedAfter: unknown;
  let timer: ReturnType<typeof setTimeout> | undefined;

  const look = () => {
    timer = undefined;
    const { offset, height, length } = list;
    if (length - offset - height > NEAR * height) loadedAfter = undefined;
    else if (height > 0 && next?.load && next.last !== loadedAfter) {
      loadedAfter = next.last;
      next.load();
    }
  };
  const stop = () => {
    clearTimeout(timer);
    timer = undefined;
  };
  const lookIn = (time: number) => {
    timer ??= setTimeout(look, time);
  };
  const change = (news: Partial<typeof list>) => {
    if (news.length && news.length > list.length) stop();
    Object.assign(list, news);
    lookIn(PAUSE);
  };

  const tryAgain = () => {
    if (next?.load) loadedAfter = undefined;
    lookIn(PAUSE);
  };

  return {
    stop,
    tryAgain,
    expect: (page: NextPage) => {
      const hasNewRows = page.last !== next?.last;
      next = page;
      if (hasNewRows) stop();
      lookIn(hasNewRows ? DRAWING_TIME : PAUSE);
    },
    list: {
      scrollEventThrottle: 16,
      onLayout: ({ nativeEvent }: LayoutChangeEvent) => change({ height: nativeEvent.layout.height }),
      onContentSizeChange: (_width: number, length: number) => change({ length }),
      onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
        change({ offset: nativeEvent.contentOffset.y }),
      // Who pulls at the end of a list whose next page has failed wants it tried again.
      onScrollBeginDrag: tryAgain,
    },
  };
}
