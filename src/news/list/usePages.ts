import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Toast } from '#/common/views/widget/Toast';
import { texts } from '../texts';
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

/** Keeps a list for a screen that has it to itself. Its pages are counted from 1. */
export function usePages<Item>(fetchPage: (page: number) => Promise<readonly Item[]>) {
  const [list, setList] = useState<ListState<Item>>(NEW_LIST);
  // As it is now, also between two renderings.
  const current = useRef(list);
  const change = (next: ListState<Item>) => {
    current.current = next;
    setList(next);
  };

  const load = async (mode: keyof typeof FetchMode) => {
    const before = current.current;
    if (!canLoad(before, mode)) return;
    change(whileLoading(before, mode));
    const page = mode === 'LOADINGMORE' ? before.items.length / PAGE_SIZE + 1 : 1;
    try {
      change(withPage(current.current, mode, await fetchPage(page)));
    } catch {
      Toast.show(texts.common.requestFail);
      change(withFailure(current.current));
    }
  };

  const start = useEffectEvent(load);
  useEffect(() => void start('FIRSTLOADING'), []);

  const [itemsNow] = useState(() => () => current.current.items);
  return { list, load, itemsNow };
}
