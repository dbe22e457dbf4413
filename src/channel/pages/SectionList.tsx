import { useEffect, useImperativeHandle, useMemo, useRef, useState, type ReactNode, type Ref } from 'react';
import {
  FlatList,
  RefreshControl,
  View,
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
} from 'react-native';
import { useNextPage } from '#/common/utils/useNextPage';
import { useRetry } from '#/common/utils/useRetry';
import * as StaticColor from '#/common/views/base/StaticColor';
import { ListFoot } from '#/common/views/widget/ListFoot';
import { isIOS, isRTL } from '#/host/platform';
import { ViewType } from '../constants/ViewType';
import { FailLine, ListState, NoResources } from '../sections/listStates';
import { ResourceRow } from '../sections/ResourceRow';
import type { Row } from '../sections/rowsOf';
import { SectionBlock } from '../sections/SectionBlock';
import { LoadState } from '../store/LoadState';
import { LangComponent } from '../texts';
import { createDragReport } from './createDragReport';
import { createFilterHold } from './createFilterHold';
import { createPlaceKeeper } from './createPlaceKeeper';
import type { Page } from './Page';
import { useMoreRecommended, type PageData } from './usePageData';
import { useRows } from './useRows';

const FILTERS = 'filters';

export interface SectionListHandle {
  /** Scrolls until the filters are at the top. */
  scrollToFilters: (animated: boolean) => void;
}

interface SectionListProps {
  ref?: Ref<SectionListHandle>;
  page: Page;
  data: PageData;
  /** The filters of the resources. */
  filterRow: ReactNode;
  /** Hears with each scroll whether they are out of sight. */
  onFiltersPassed: (arePassed: boolean) => void;
}

/** All that the page shows. What stands above the resources stays mounted, the rest while it is in reach. */
export function SectionList({ ref, page, data, filterRow, onFiltersPassed }: SectionListProps) {
  const { sectionsLoadState, list, fetchSections } = data;
  const { variant } = page;
  const { rows, areAll } = useRows(page, data);
  const filtersAt = rows.findIndex(({ type }) => type === ViewType.FILTER);
  const [head, rest] = useMemo(
    () => (filtersAt < 0 ? [rows, []] : [rows.slice(0, filtersAt), rows.slice(filtersAt + 1)]),
    [rows, filtersAt],
  );

  const view = useRef<FlatList<Row>>(null);
  const scrollTo = (offset: number, animated: boolean) => view.current?.scrollToOffset({ offset, animated });
  const [filters] = useState(() => createFilterHold(scrollTo));
  const [places] = useState(() =>
    createPlaceKeeper((offset) => {
      if (!filters.isHeld()) scrollTo(offset, false);
    }),
  );
  useEffect(() => places.keepOnly([FILTERS, ...rows.map(({ key }) => key)]), [places, rows]);
  useImperativeHandle(ref, () => ({ scrollToFilters: filters.show }));

  // Where the filters open at the top of the list, it must be long enough to get them there.
  const [room, setRoom] = useState({ above: 0, height: 0 });
  const placeFilters = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    places.placed(FILTERS, layout.y);
    if (variant.raisesFilters) setRoom((room) => ({ ...room, above: layout.y }));
    filters.hold(layout);
  };
  const placeList = (event: LayoutChangeEvent) => {
    nextPage.onLayout(event);
    const { height } = event.nativeEvent.layout;
    if (variant.raisesFilters) setRoom((room) => ({ ...room, height }));
  };

  const [isAtTop, setAtTop] = useState(true);
  const [drags] = useState(() => createDragReport(page));
  const recommended = useMoreRecommended(page);
  const next = recommended ?? { last: data.lastItem, load: data.loadMoreResources };
  // The first rows alone are so short that their end always seems near.
  const nextPage = useNextPage(areAll ? next : { last: undefined, load: undefined });
  const follow = (event: NativeSyntheticEvent<NativeScrollEvent>) => {
    nextPage.onScroll(event);
    const { contentOffset, layoutMeasurement } = event.nativeEvent;
    const { y } = contentOffset;
    drags.scrolled(y);
    places.scrolled(y, layoutMeasurement.height);
    setAtTop(y <= 0);
    onFiltersPassed(filters.scrolled(event.nativeEvent));
  };

  const renderRow = (row: Row) => {
    switch (row.type) {
      case ViewType.FILTER:
        return <View key={row.key}>{filterRow}</View>;
      case ViewType.RESOURCE:
        return <ResourceRow key={row.key} page={page} cards={row.cards} isColumn={list?.columns === 2} />;
      case ViewType.RESOURCEEMPTY:
        return <NoResources key={row.key} variant={variant} />;
      case ViewType.EMPTY:
        return <ListState key={row.key} state={row.state} retryRequest={() => fetchSections()} />;
      default:
        return <SectionBlock key={row.key} page={page} type={row.type} section={row.section} />;
    }
  };
  const hasState = rows.some(({ type }) => type === ViewType.EMPTY);
  const isFailure = sectionsLoadState === LoadState.LOAD_FAIL;
  const hasFailed = isFailure && !hasState;
  // What stands in the place of everything tries again by itself.
  useRetry(hasFailed || (data.lacksSections && !isFailure) ? data.reload : undefined);
  const isBare = hasState || rows.some(({ type }) => type === ViewType.RESOURCEEMPTY);
  return (
    <FlatList
      {...nextPage}
      ref={view}
      data={isBare ? [] : rest}
      keyExtractor={({ key }) => key}
      renderItem={({ item }) => renderRow(item)}
      // The usual ten screens above and below cost frames when each new batch is laid out.
      windowSize={5}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ flexGrow: 1, minHeight: room.above + room.height }}
      // What stands in the place of resources, or of everything, has the middle of the room that is left.
      ListHeaderComponentStyle={{ flexGrow: isBare ? 1 : 0 }}
      ListHeaderComponent={
        <>
          {hasFailed ? <FailLine onRetry={() => fetchSections()} /> : null}
          {head.map((row) =>
            'section' in row ? (
              <View
                key={row.key}
                onLayout={({ nativeEvent: { layout } }) => places.placed(row.key, layout.y)}
              >
                {renderRow(row)}
              </View>
            ) : (
              renderRow(row)
            ),
          )}
          {filtersAt < 0 ? null : <View onLayout={placeFilters}>{filterRow}</View>}
          {isBare ? rest.map(renderRow) : null}
        </>
      }
      ListFooterComponent={areAll ? <PageFoot page={page} data={data} /> : null}
      refreshControl={
        <RefreshControl
          // Further down the sign would move an iPhone's list by its height.
          refreshing={data.isRefreshing && (isAtTop || !isIOS())}
          onRefresh={() => fetchSections()}
          tintColor={StaticColor.COLOR9}
          title={isIOS() && isRTL() ? '' : LangComponent.loading}
          titleColor={StaticColor.COLOR4}
          colors={SPINNER}
          progressBackgroundColor={StaticColor.COLOR7}
        />
      }
      onLayout={placeList}
      onContentSizeChange={(width, length) => {
        nextPage.onContentSizeChange(width, length);
        filters.hold();
      }}
      onScroll={follow}
      onScrollBeginDrag={() => {
        filters.release();
        nextPage.onScrollBeginDrag();
        drags.began();
      }}
      onScrollEndDrag={drags.ended}
    />
  );
}

/** Shorter lists need no word on where they end. */
const LONG = 10;

/** What becomes of the resources at the end of the page. */
function PageFoot({ page, data }: Pick<SectionListProps, 'page' | 'data'>) {
  const { list, total, hasFailedMore, hasMore, loadMoreResources } = data;
  if (list?.state !== LoadState.LOAD_SUCCESS) return null;
  if (list.isFull ? list.cards.length < LONG : total <= LONG) return null;
  const { no_more_data, more_again, loading } = LangComponent;
  if (!hasMore) return <ListFoot text={no_more_data} />;
  if (hasFailedMore && loadMoreResources) return <ListFoot text={more_again} onPress={loadMoreResources} />;
  return <ListFoot isLoading text={loading} color={page.variant.spinner} />;
}

const SPINNER = [StaticColor.COLOR14];
