import { withPage, type NextPage, type Pages } from '#/common/utils/withPage';
import { named } from '../constants/named';

/* How far a list has come that loads page by page: one way for news, comments, honours and messages. */

export const FooterState = named('DISABLE', 'NORMAL', 'NO_MORE', 'LOADING');
export const ContentState = named('FIRSTLOADING', 'NORMAL');
export const ViewState = named('NORMAL', 'EMPTY', 'ERROR');
export const FetchMode = named('FIRSTLOADING', 'REFRESHING', 'LOADINGMORE');
export const RefreshState = named('REFRESHING', 'NORMAL');

/** The most that a page of news holds. A shorter one is the last. */
export const PAGE_SIZE = 20;

export interface ListState<Item> extends Readonly<Omit<Pages<Item>, 'isLast'>> {
  /** One request at a time: others would bring the pages in another order. */
  readonly isLoading: boolean;
  /** There is nothing to show before the first page. */
  readonly contentState: keyof typeof ContentState;
  readonly refreshState: keyof typeof RefreshState;
  /** Only a normal footer has a next page to load. */
  readonly footerState: keyof typeof FooterState;
  readonly ViewState: keyof typeof ViewState;
}

export const NEW_LIST: ListState<never> = {
  items: [],
  taken: 0,
  isLoading: false,
  contentState: 'FIRSTLOADING',
  refreshState: 'NORMAL',
  footerState: 'DISABLE',
  ViewState: 'NORMAL',
};

type List = ListState<unknown>;
type Mode = keyof typeof FetchMode;

const AT_REST = { isLoading: false, contentState: 'NORMAL', refreshState: 'NORMAL' } as const;

/** Whether a list can take a page now. */
export function canLoad({ isLoading, footerState }: List, mode: Mode): boolean {
  return !isLoading && (mode !== 'LOADINGMORE' || footerState === 'NORMAL');
}

/** The list while a page is on its way. */
export function whileLoading<Of extends List>(list: Of, mode: Mode): Of {
  return {
    ...list,
    isLoading: true,
    ...(mode === 'FIRSTLOADING' && { contentState: 'FIRSTLOADING' }),
    ...(mode === 'REFRESHING' && { refreshState: 'REFRESHING' }),
    ...(mode === 'LOADINGMORE' && { footerState: 'LOADING' }),
  };
}

/** The list with a page that has come: the next one follows the others, any other one takes their place. */
function received<Item, Of extends ListState<Item>>(list: Of, mode: Mode, page: NextPage<Item>): Of {
  const { items, taken, isLast } = withPage(mode === 'LOADINGMORE' ? list : undefined, page);
  return {
    ...list,
    ...AT_REST,
    items,
    taken,
    ViewState: items.length > 0 ? 'NORMAL' : 'EMPTY',
    footerState: isLast ? 'NO_MORE' : 'NORMAL',
  };
}

/** The list when a page has failed: what it holds stays, and a next page can be tried again. */
function withFailure<Of extends List>(list: Of): Of {
  const isEmpty = list.items.length === 0;
  const footerState = list.footerState === 'LOADING' ? 'NORMAL' : list.footerState;
  return {
    ...list,
    ...AT_REST,
    ViewState: isEmpty ? 'ERROR' : 'NORMAL',
    footerState: isEmpty ? 'DISABLE' : footerState,
  };
}

/**
 * The list when a page has come, or none because it could not be had. A next page may be too late: the list has begun
 * anew, and would have a gap before it.
 */
export function afterLoading<Item, Of extends ListState<Item>>(
  list: Of,
  mode: Mode,
  page: NextPage<Item> | undefined,
): Of {
  if (mode === 'LOADINGMORE' && list.footerState !== 'LOADING') return list;
  return page ? received(list, mode, page) : withFailure(list);
}

/** The list when the service has other records, and else as it is. */
export function withItems<Of extends List>(list: Of, items: Of['items']): Of {
  const taken = list.taken + items.length - list.items.length;
  return { ...list, items, taken, ViewState: items.length > 0 ? 'NORMAL' : 'EMPTY' };
}

export function withoutItem<Of extends ListState<{ id: string }>>(list: Of, itemId: string): Of {
  return withItems(
    list,
    list.items.filter(({ id }) => id !== itemId),
  );
}
