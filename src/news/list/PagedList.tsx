import type { ReactElement } from 'react';
import { FlatList, RefreshControl, StyleSheet, View } from 'react-native';
import { useNextPage } from '#/common/utils/useNextPage';
import * as StaticColor from '#/common/views/base/StaticColor';
import { ListFoot } from '#/common/views/widget/ListFoot';
import { LoadingView } from '../views/LoadingView';
import { NewsListEmptyCell } from '../views/NewsListEmptyCell';
import { PAGE_SIZE, type FetchMode, type ListState } from './ListState';

export interface PagedListProps<Item> {
  list: ListState<Item>;
  /** Gives an element of a `memo` component, so that another page draws only its own rows. */
  renderRow: (item: Item) => ReactElement;
  header?: ReactElement | null;
  /** What a list without rows says. */
  emptyText?: string;
  /** What stands below the last of all rows. */
  endText?: string;
  /** Rows may end with a line of their own. */
  hasSeparators?: boolean;
  load: (mode: keyof typeof FetchMode) => void;
}

/** A list of news as it loads: its first page, its rows with a pull for newer ones, and the next page at its end. */
export function PagedList<Item extends { id: string }>({
  list,
  renderRow,
  header,
  emptyText,
  endText,
  hasSeparators = true,
  load,
}: PagedListProps<Item>) {
  const { items, isLoading, contentState, refreshState, footerState, ViewState } = list;
  const hasNextPage = footerState === 'NORMAL' && !isLoading;
  const end = useNextPage({ last: items.at(-1), load: hasNextPage ? () => load('LOADINGMORE') : undefined });
  if (contentState === 'FIRSTLOADING') return <LoadingView />;

  // Without rows a list need not be empty: its news may all show in the carousel.
  const isEmpty = ViewState !== 'NORMAL';
  const isRefreshing = refreshState === 'REFRESHING';
  const isComplete = items.length > 0 && footerState === 'NO_MORE';
  const endOfAll = isComplete && endText ? <ListFoot text={endText} /> : null;
  return (
    <FlatList
      {...end}
      data={items}
      keyExtractor={({ id }) => id}
      renderItem={({ item }) => renderRow(item)}
      // No phone shows more at first.
      initialNumToRender={8}
      windowSize={5}
      maxToRenderPerBatch={PAGE_SIZE}
      ItemSeparatorComponent={hasSeparators ? Separator : null}
      ListHeaderComponent={header}
      ListEmptyComponent={
        isEmpty ? (
          <NewsListEmptyCell
            hasError={ViewState === 'ERROR'}
            title={emptyText}
            onRetry={() => load('FIRSTLOADING')}
          />
        ) : null
      }
      ListFooterComponent={isLoading && !isRefreshing ? <LoadingView /> : endOfAll}
      keyboardDismissMode="on-drag"
      keyboardShouldPersistTaps="handled"
      refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={() => load('REFRESHING')} />}
      contentContainerStyle={isEmpty ? styles.fullScreen : null}
    />
  );
}

const Separator = () => <View style={styles.separator} />;

const styles = StyleSheet.create({
  fullScreen: { flexGrow: 1 },
  separator: { height: 1, marginHorizontal: 10, backgroundColor: StaticColor.COLOR8 },
});
