import { useCallback, useEffect, useEffectEvent, useId, useMemo } from 'react';
import { ActionTypes } from '../constants/ActionTypes';
import type { NewsItem } from '../records';
import { sameUser, useNewsSelector, useNewsStore, type NewsState } from '../store/configureStore';
import { entryOf } from '../store/entryOf';
import type { NewsList, NewsPage } from '../store/newsList';
import { canLoad, NEW_LIST, type FetchMode } from './ListState';
import { newestTime } from './newsPage';
import { useFailureMessage } from './useFailureMessage';

/**
 * Loads a list of news into the store, page by page. `fetchPage` gets the news that its page follows, none for the
 * newest page, and how many records the service has given for them. Under a shared key the list stays for other
 * screens; else it goes with its own.
 */
export function useNewsPages(
  fetchPage: (held: readonly NewsItem[], taken: number) => Promise<NewsPage>,
  sharedKey?: string,
) {
  const ownKey = useId();
  const sectionId = sharedKey ?? ownKey;
  const store = useNewsStore();
  const read = useCallback(
    ({ newsList }: NewsState): NewsList => entryOf(newsList, sectionId) ?? NEW_LIST,
    [sectionId],
  );
  const list = useNewsSelector(read);

  const tellFailure = useFailureMessage();

  /** Tells how many news of a page that has come are newer than those before it. */
  const load = async (mode: keyof typeof FetchMode): Promise<number | undefined> => {
    const before = read(store.getState());
    if (!canLoad(before, mode)) return undefined;
    const isSameUser = sameUser(store);
    store.dispatch({ type: ActionTypes.REQUEST_NEWS_LIST, sectionId, mode });
    const { items, taken } = mode === 'LOADINGMORE' ? before : NEW_LIST;
    const page = await fetchPage(items, taken).catch(() => undefined);
    if (!isSameUser()) return undefined;
    // The list may have begun anew, and wait for another next page.
    const last = read(store.getState()).items.at(-1);
    if (items.length > 0 && items.at(-1)?.id !== last?.id) return undefined;
    if (!page) tellFailure();
    store.dispatch({ type: ActionTypes.RECEIVE_NEWS_LIST, sectionId, mode, page });
    return page && countNewer(page.items, before.items);
  };

  const waits = list.contentState === 'FIRSTLOADING' && !list.isLoading;
  const start = useEffectEvent(() => {
    if (waits || list.items.length === 0) void load('FIRSTLOADING');
  });
  useEffect(() => start(), [sectionId, waits]);
  useEffect(() => {
    if (sectionId !== ownKey) return undefined;
    return () => void store.dispatch({ type: ActionTypes.NEWS_LIST_UNMOUNT, sectionId });
  }, [store, sectionId, ownKey]);

  const allNews = useCallback(() => rowsOf(read(store.getState())), [read, store]);
  const hitsAdd = useCallback(
    (newsId: string) => void store.dispatch({ type: ActionTypes.NEWS_HITS_ADD, sectionId, newsId }),
    [store, sectionId],
  );
  const rows = useMemo(() => ({ ...list, items: rowsOf(list) }), [list]);
  return { list: rows, load, allNews, hitsAdd };
}

/** A news that shows in the carousel has no row. */
function rowsOf({ items, carousel = [] }: NewsList): readonly NewsItem[] {
  const shown = new Set(carousel.map(({ id }) => id));
  return shown.size > 0 ? items.filter(({ id }) => !shown.has(id)) : items;
}

function countNewer(page: readonly NewsItem[], held: readonly NewsItem[]): number {
  const newest = newestTime(held);
  const end = page.findIndex(({ publish_time = 0 }) => publish_time <= newest);
  return end < 0 ? page.length : end;
}
