import { memo } from 'react';
import { FlatList, RefreshControl, StyleSheet, View } from 'react-native';
import { texts as common } from '#/common/texts';
import { useNextPage } from '#/common/utils/useNextPage';
import { EmptyPanel, FailPanel } from '#/common/views/widget/state/panels';
import { UIConfig } from '#/skin/UIConfig';
import {
  IMGSFooterLoadMoreIndicator,
  IMGSFooterLoadMoreIndicatorState as FootState,
} from './IMGSFooterLoadMoreIndicator';
import { IMGSMessageCell, type RowActions } from './IMGSMessageCell';
import type { Pins } from './pins';
import emptyPicture from './res/general_not_icon_chat.png';
import { texts } from './texts';

/** What is on its way: the list from its beginning, or its next page. */
export type Loading = 'refresh' | 'more';

interface PinnedRowsProps {
  pins: Pins;
  loading?: Loading;
  /** Shows where there are no messages, with a way to try again. */
  failure?: string;
  isEdit: boolean;
  actions: RowActions;
  load: (what: Loading) => void;
}

export const PinnedRows = memo(function PinnedRows({
  pins,
  loading,
  failure,
  isEdit,
  actions,
  load,
}: PinnedRowsProps) {
  const { items, isLast } = pins;
  const paging = useNextPage({ last: pins, load: isLast || loading ? undefined : () => load('more') });
  return (
    <FlatList
      {...paging}
      style={styles.list}
      contentContainerStyle={styles.content}
      data={items}
      keyExtractor={({ conv_msg_id }) => conv_msg_id}
      renderItem={({ item }) => <IMGSMessageCell {...actions} message={item} isEdit={isEdit} />}
      initialNumToRender={5}
      maxToRenderPerBatch={5}
      windowSize={5}
      ItemSeparatorComponent={Gap}
      ListEmptyComponent={
        isLast && !loading ? <NoPins failure={failure} retry={() => load('refresh')} /> : null
      }
      ListFooterComponent={<IMGSFooterLoadMoreIndicator footState={footStateOf(pins, loading)} />}
      refreshControl={
        <RefreshControl
          refreshing={loading === 'refresh'}
          onRefresh={() => {
            if (!loading) load('refresh');
          }}
        />
      }
    />
  );
});

function NoPins({ failure, retry }: { failure?: string; retry: () => void }) {
  if (failure === undefined) return <EmptyPanel picture={emptyPicture} title={texts.emptyView.title} />;
  return <FailPanel key={failure} title={failure} buttonText={common.failState.buttonText} onRetry={retry} />;
}

function footStateOf({ items, isLast }: Pins, loading: Loading | undefined) {
  if (loading === 'more') return FootState.Loading;
  if (!isLast) return FootState.Normal;
  return items.length > 0 ? FootState.NoMoreData : FootState.Hide;
}

const Gap = () => <View style={styles.gap} />;

const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { flexGrow: 1, paddingBottom: UIConfig.HOMEBAR_HEIGHT },
  gap: { height: 10 },
});
