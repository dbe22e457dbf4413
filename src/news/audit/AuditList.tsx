import { useEffect, useEffectEvent, useState } from 'react';
import {
  ActivityIndicator,
  Alert,
  FlatList,
  RefreshControl,
  StyleSheet,
  TouchableOpacity,
  View,
} from 'react-native';
import { replacing } from '#/common/utils/secondTap';
import { QZText } from '#/common/views/QZText';
import * as StaticColor from '#/common/views/base/StaticColor';
import { Toast } from '#/common/views/widget/Toast';
import { isIOS } from '#/host/platform';
import * as FontSize from '#/skin/FontSize';
import { EventType } from '../constants/EventType';
import { emit, useEvent } from '../events';
import {
  afterLoading,
  canLoad,
  NEW_LIST,
  whileLoading,
  type FetchMode,
  type ListState,
} from '../list/ListState';
import { useFailureMessage } from '../list/useFailureMessage';
import type { ScreenProps } from '../navigator';
import noMessage from '../res/general_not_icon_chat.png';
import { getAuditInfo } from '../store/auditActions';
import { sameUser, useNewsDispatch, useNewsStore } from '../store/configureStore';
import { texts } from '../texts';
import { EmptyView } from '../views/EmptyView';
import { HeaderButton } from '../views/HeaderButton';
import { LoadingView } from '../views/LoadingView';
import { NewsListEmptyCell } from '../views/NewsListEmptyCell';
import { AuditListCell } from './AuditListCell';
import { deleteAudits, fetchAuditPage, pageOf, PAGE_SIZE, type AuditMessage } from './auditMessages';

/** Tells users what became of the news that they have sent in. The newest message stands last, as in a talk. */
export function AuditList({ bizContextId }: ScreenProps<'AuditList'>) {
  const dispatch = useNewsDispatch();
  const [list, setList] = useState<ListState<AuditMessage>>(NEW_LIST);
  const { items, contentState, refreshState, footerState, ViewState } = list;
  const tellFailure = useFailureMessage();

  const load = async (mode: keyof typeof FetchMode) => {
    if (!canLoad(list, mode)) return;
    setList(whileLoading(list, mode));
    const taken = mode === 'LOADINGMORE' ? list.taken : 0;
    try {
      const page = await fetchAuditPage(Math.floor(taken / PAGE_SIZE) + 1, bizContextId);
      setList((before) => afterLoading(before, mode, page));
      if (taken === 0) void dispatch(getAuditInfo(bizContextId));
    } catch {
      setList((before) => afterLoading(before, mode, undefined));
      tellFailure();
    }
  };
  const start = useEffectEvent(load);
  useEffect(() => void start('FIRSTLOADING'), []);

  const deleteAudit = async () => {
    try {
      await deleteAudits(bizContextId);
      setList((before) => afterLoading(before, 'REFRESHING', pageOf()));
      void dispatch(getAuditInfo(bizContextId));
    } catch {
      Toast.show(texts.common.requestFail);
    }
  };
  useEvent('AUDIT_LIST_DELETE', () => void deleteAudit());

  if (contentState === 'FIRSTLOADING') return <LoadingView />;
  const isRefreshing = refreshState === 'REFRESHING';
  return (
    <FlatList
      data={[...items].reverse()}
      // Older messages come above the others, which keep their places from the end.
      keyExtractor={(_message, index) => String(items.length - index)}
      renderItem={({ item }) => <AuditListCell rowData={item} bizContextId={bizContextId} />}
      initialNumToRender={20}
      maxToRenderPerBatch={20}
      ItemSeparatorComponent={Separator}
      ListHeaderComponent={<More footerState={footerState} onPress={() => load('LOADINGMORE')} />}
      ListEmptyComponent={
        ViewState === 'ERROR' ? (
          <NewsListEmptyCell hasError onRetry={() => load('FIRSTLOADING')} />
        ) : (
          <EmptyView title={texts.common.noMessage} imageSource={noMessage} imageStyle={styles.noMessage} />
        )
      }
      refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={() => load('REFRESHING')} />}
      style={styles.list}
      contentContainerStyle={items.length > 0 ? styles.rows : styles.fullScreen}
    />
  );
}

interface MoreProps {
  footerState: ListState<AuditMessage>['footerState'];
  onPress: () => void;
}

/** Loads older messages, which come above the others. */
function More({ footerState, onPress }: MoreProps) {
  if (footerState === 'LOADING') return <ActivityIndicator style={styles.more} />;
  if (footerState !== 'NORMAL') return null;
  return (
    <TouchableOpacity accessibilityRole="button" style={styles.more} onPress={replacing(onPress)}>
      <QZText style={styles.moreText}>{texts.auditList.more}</QZText>
    </TouchableOpacity>
  );
}

const Separator = () => <View style={styles.separator} />;

AuditList.isPerUser = true;
AuditList.renderHeaderRight = () => <DeleteButton />;

function DeleteButton() {
  const store = useNewsStore();
  const askToDelete = () => {
    const { confirmDelete, cancel, confirm } = texts.auditList;
    // The question outlasts the list of the user whom it was for.
    const isSameUser = sameUser(store);
    const buttons = [
      { text: cancel, style: 'cancel' as const },
      { text: confirm, onPress: () => void (isSameUser() && emit(EventType.AUDIT_LIST_DELETE)) },
    ];
    Alert.alert('', confirmDelete, buttons, { cancelable: false });
  };
  return (
    <HeaderButton
      picture={isIOS() ? 'general_top_icon_trash_normal.png' : 'general_top_icon_trash_android.png'}
      accessibilityLabel={texts.accessible.auditDelItem}
      onPress={askToDelete}
    />
  );
}

const styles = StyleSheet.create({
  list: { backgroundColor: StaticColor.COLOR10 },
  rows: { paddingVertical: 10 },
  fullScreen: { flexGrow: 1 },
  separator: { height: 10 },
  more: { alignItems: 'center', justifyContent: 'center', minHeight: 40, paddingBottom: 10 },
  moreText: { color: StaticColor.COLOR14, fontSize: FontSize.CHARACTER5 },
  noMessage: { width: 180, height: 180 },
});
