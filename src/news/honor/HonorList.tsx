import { useCallback, useEffect, useEffectEvent, useRef } from 'react';
import { Toast } from '#/common/views/widget/Toast';
import { isOnline } from '#/host/network';
import { NEW_LIST, type FetchMode } from '../list/ListState';
import { PagedList } from '../list/PagedList';
import { useFailureMessage } from '../list/useFailureMessage';
import type { NewsNavigator, PassProps, ScreenProps } from '../navigator';
import type { NewsItem } from '../records';
import { useNewsDispatch, useNewsSelector } from '../store/configureStore';
import { entryOf } from '../store/entryOf';
import type { HonorList as HonorsOfClass } from '../store/honorList';
import { deleteHonor, fetchHonorList, showShareHonorOpt } from '../store/honorListActions';
import { texts } from '../texts';
import { ItemSheet, type ItemSheetHandle } from '../views/ItemSheet';
import { HonorListCell } from './HonorListCell';
import { HonorMenu, mayEdit } from './HonorMenu';

/** The honour board of a class. */
export function HonorList({ honorScopeID, grade, bizContextId, navigator }: ScreenProps<'HonorList'>) {
  const dispatch = useNewsDispatch();
  const list = useNewsSelector(
    ({ honorList }): HonorsOfClass => entryOf(honorList.articles, honorScopeID) ?? NEW_LIST,
  );
  const showDeleteBtn = useNewsSelector(({ honorList }) => honorList.showDeleteBtn) && mayEdit(grade);
  const deleting = useRef<ItemSheetHandle<NewsItem>>(null);
  const tellFailure = useFailureMessage();

  const load = async (mode: keyof typeof FetchMode) => {
    const hasCome = await dispatch(fetchHonorList(honorScopeID, mode, bizContextId));
    if (!hasCome) tellFailure();
  };
  const start = useEffectEvent(() => {
    if (list === NEW_LIST || list.ViewState === 'ERROR') void load('FIRSTLOADING');
  });
  useEffect(() => {
    start();
    return () => void dispatch(showShareHonorOpt());
  }, [dispatch]);

  const onDelete = useCallback((honor: NewsItem) => deleting.current?.show(honor), []);
  const remove = async ({ id, scope_id = honorScopeID }: NewsItem) => {
    if (!(await isOnline())) return Toast.show(texts.common.notConnectedTip);
    try {
      await dispatch(deleteHonor(scope_id, id, bizContextId));
    } catch {
      Toast.show(texts.common.delFailedTip);
    }
  };

  return (
    <>
      <PagedList
        list={list}
        load={load}
        emptyText={list.hasCategory ? texts.honorList.noHonor : texts.honorList.noCategory}
        endText={texts.common.noMoreData}
        renderRow={(honor) => (
          <HonorListCell
            rowData={honor}
            navigator={navigator}
            showDeleteBtn={showDeleteBtn}
            onDelete={onDelete}
          />
        )}
      />
      <ItemSheet
        ref={deleting}
        title={texts.honorList.isConfirmedDel}
        options={[texts.common.confirm]}
        onSelect={remove}
      />
    </>
  );
}

HonorList.isPerUser = true;
HonorList.renderHeaderRight = (passProps: PassProps['HonorList'], navigator: NewsNavigator) => (
  <HonorMenu {...passProps} navigator={navigator} />
);
