import { useCallback, useEffect } from 'react';
import { FlatList } from 'react-native';
import { useNextPage } from '#/common/utils/useNextPage';
import { ListFoot } from '#/common/views/widget/ListFoot';
import { listenToNextUser } from '#/host/user';
import { previewItemOnclick } from '../previewItemOnclick';
import { usePreviewsDispatch, usePreviewsSelector } from '../store/configureStore';
import { LoadState } from '../store/LoadState';
import { Foot, type PreviewsState } from '../store/previews';
import { previewList, receivePreviewListLoadMore } from '../store/previewsActions';
import { LangComponent } from '../texts';
import { CommonStateComponentNew } from '../views/CommonStateComponentNew';
import { PageState } from '../views/PageState';
import { PreviewItemView } from '../views/PreviewItemView';

const PAGE_SIZE = 15;

export interface PreviewContentProps {
  appKey: string;
  ruleId: string;
}

/** The list of what a rule announces, page by page. */
export function PreviewContent({ appKey, ruleId }: PreviewContentProps) {
  const list = usePreviewsSelector((state) => state.channelPreviewList);
  const listState = usePreviewsSelector((state) => state.channelPreviewListState);
  const showFoot = usePreviewsSelector((state) => state.showFoot);
  const dispatch = usePreviewsDispatch();
  const { items = [], pageNo = 0, isLast } = list ?? {};
  const isLoading = listState === LoadState.LOADING;

  const load = useCallback(
    (pageNo: number) => void dispatch(previewList({ appKey, ruleId, pageNo, pageSize: PAGE_SIZE })),
    [dispatch, appKey, ruleId],
  );
  const refresh = useCallback(() => load(0), [load]);
  useEffect(() => {
    refresh();
    return listenToNextUser(refresh);
  }, [refresh]);

  const loadMore = () => {
    load(pageNo + 1);
    dispatch(receivePreviewListLoadMore(Foot.LOADING));
  };
  const hasMore = listState === LoadState.LOAD_SUCCESS && !isLast;
  const nextPage = useNextPage({ last: items.at(-1), load: hasMore ? loadMore : undefined });

  const renderContent = () => (
    <FlatList
      {...nextPage}
      data={items}
      keyExtractor={(_item, index) => String(index)}
      renderItem={({ item }) => <PreviewItemView previewData={item} onPress={previewItemOnclick} />}
      initialNumToRender={100}
      showsVerticalScrollIndicator={false}
      refreshing={isLoading && showFoot !== Foot.LOADING}
      onRefresh={refresh}
      ListFooterComponent={<PreviewFoot showFoot={showFoot} />}
    />
  );
  return (
    <CommonStateComponentNew
      state={pageState(listState, items.length)}
      renderContent={renderContent}
      retryRequest={refresh}
    />
  );
}

/** What was loaded stays in sight while more loads. */
function pageState(state: PreviewsState['channelPreviewListState'], held: number): number {
  if (state === LoadState.LOAD_FAIL) return PageState.SHOW_LOAD_FAIL;
  if (held > 0) return PageState.SHOW_CONTENT;
  return state === LoadState.LOAD_SUCCESS ? PageState.SHOW_EMPTY : PageState.SHOW_LOADING;
}

function PreviewFoot({ showFoot }: Pick<PreviewsState, 'showFoot'>) {
  if (showFoot === Foot.NONE) return null;
  const isLoading = showFoot === Foot.LOADING;
  return (
    <ListFoot
      isLoading={isLoading}
      text={isLoading ? LangComponent.loading : LangComponent.No_more_preview}
    />
  );
}
