import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';
import { Toast } from '#/common/views/widget/Toast';
import type { NewsItem } from '../records';
import { texts } from '../texts';
import { countRead } from './countRead';
import {
  canLoad,
  NEW_LIST,
  PAGE_SIZE,
  whileLoading,
  withFailure,
  withPage,
  type FetchMode,
  type ListState,
} from './ListState';

/** Keeps a list of news for a screen that has it to itself. Its pages are counted from 1. */
export function useNewsPages(fetchPage: (page: number) => Promise<readonly NewsItem[]>) {
  const [list, setList] = useState<ListState<NewsItem>>(NEW_LIST);
  // As it is now, also between two renderings.
  const current = useRef(list);
  const change = useCallback((next: ListState<NewsItem>) => {
    current.current = next;
    setList(next);
  }, []);

  const load = async (mode: keyof typeof FetchMode) => {
    const before = current.current;
    if (!canLoad(before, mode)) return;
    change(whileLoading(before, mode));
    const page = mode === 'LOADINGMORE' ? before.items.length / PAGE_SIZE + 1 : 1;
    try {
      const news = await fetchPage(page);
      change(withPage(current.current, mode, news));
    } catch {
      Toast.show(texts.common.requestFail);
      change(withFailure(current.current));
    }
  };

  const start = useEffectEvent(load);
  useEffect(() => void start('FIRSTLOADING'), []);

  const allNews = useCallback(() => current.current.items, []);
  const hitsAdd = useCallback((newsId: string) => change(countRead(current.current, newsId)), [change]);
  return { list, load, allNews, hitsAdd };
}
