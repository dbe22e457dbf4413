import { useCallback, useEffect, useRef, useState } from 'react';
import { Alert, FlatList, RefreshControl, StyleSheet, View } from 'react-native';
import type { Id } from '#/common/utils/isSameId';
import { format } from '#/common/utils/textTable';
import { useNextPage } from '#/common/utils/useNextPage';
import * as StaticColor from '#/common/views/base/StaticColor';
import { QZText } from '#/common/views/QZText';
import { ActionSheet } from '#/common/views/widget/dialog/ActionSheet';
import type { DialogHandle } from '#/common/views/widget/dialog/Dialog';
import { ListFoot } from '#/common/views/widget/ListFoot';
import { sendAnalytics } from '#/host/analytics';
import type { TagSubscribeGroup } from './api';
import { CommonStateComponent } from './CommonStateComponent';
import { GroupRow } from './GroupRow';
import { useSubscriptionDispatch, useSubscriptionSelector } from './store/configureStore';
import { LoadState } from './store/LoadState';
import {
  actionPopDeleteSubscription,
  cancelSubscription,
  getCurrentTime,
  getSubscription,
  markSubscriptionRead,
} from './store/subscriptionActions';
import { LangComponent } from './texts';

export interface SubscriptionProps {
  /** The service that lists the subscriptions. */
  host: string;
  /** The service at which they are made and cancelled. */
  channelHost: string;
  appKey: string;
}

/** The list of all combinations of tags that the user has subscribed to. */
export function Subscription({ host, channelHost, appKey }: SubscriptionProps) {
  const subscription = useSubscriptionSelector((state) => state.subscription);
  const { loadState, data, count, pageNo, deltaTimeStamp } = subscription;
  const dispatch = useSubscriptionDispatch();
  const [isPulled, setIsPulled] = useState(false);
  const menu = useRef<DialogHandle>(null);

  const start = useCallback(
    () => void dispatch(getCurrentTime(channelHost, host, appKey)),
    [dispatch, channelHost, host, appKey],
  );
  useEffect(() => {
    sendAnalytics('VIEW_SUBSCRIBE_CEVENT', {});
    start();
    void dispatch(markSubscriptionRead(channelHost, appKey));
  }, [start, dispatch, channelHost, appKey]);

  const fetchSubscription = (page: number) => dispatch(getSubscription(host, appKey, page));
  const refresh = async () => {
    setIsPulled(true);
    await fetchSubscription(0);
    setIsPulled(false);
  };
  const hasMore = data.length < count;
  const hasFailed = loadState === LoadState.LOAD_FAIL;
  const loadMore = () => void fetchSubscription(pageNo);
  const nextPage = useNextPage({
    last: data.at(-1),
    load: hasMore && loadState !== LoadState.LOADING ? loadMore : undefined,
  });

  const showMenu = useCallback(
    ({ subscribe_id, channel_name = '', tags = [] }: TagSubscribeGroup) => {
      const tagSubscribeTitle = tags.map(({ title }) => title).join('-');
      const chosen = { tagSubscribeId: subscribe_id, channelTitle: channel_name, tagSubscribeTitle };
      dispatch(actionPopDeleteSubscription(chosen));
      menu.current?.show();
    },
    [dispatch],
  );
  /** What is being cancelled stays in sight until the service has answered. */
  const leaving = useRef(new Set<Id | undefined>());
  const askToCancel = () => {
    const { tagSubscribeId, channelTitle, tagSubscribeTitle } = subscription;
    const cancel = async () => {
      // The system's dialog outlasts the list, which ends with its user.
      if (!menu.current || leaving.current.has(tagSubscribeId)) return;
      leaving.current.add(tagSubscribeId);
      if (tagSubscribeId) {
        sendAnalytics('CANCEL_SUBSCRIBE_EVENT', { objectIds: [tagSubscribeId], context: 'subscription' });
      }
      await dispatch(cancelSubscription(channelHost, host, appKey, tagSubscribeId));
      leaving.current.delete(tagSubscribeId);
    };
    Alert.alert(
      LangComponent.cancelSubscription,
      format(LangComponent.cancelPromptNote, channelTitle, tagSubscribeTitle),
      [{ text: LangComponent.ok, onPress: () => void cancel() }, { text: LangComponent.cancel }],
    );
  };

  // What is there stays in sight while more or other groups load.
  if (data.length === 0) {
    return <CommonStateComponent state={loadState} retryRequest={start} />;
  }
  return (
    <>
      <View style={styles.summary}>
        <QZText style={styles.summaryText}>
          {LangComponent.titlePromptNote1}
          <QZText style={styles.count}>{count}</QZText>
          {LangComponent.titlePromptNote2}
        </QZText>
      </View>
      <FlatList
        {...nextPage}
        data={data}
        // Behind a group that was cancelled, all others stand in new places, and their strips begin anew.
        keyExtractor={({ subscribe_id }, index) => `${index} ${subscribe_id}`}
        renderItem={({ item }) => <GroupRow group={item} deltaTimeStamp={deltaTimeStamp} onMenu={showMenu} />}
        // Each row is a strip of many pictures, and no phone shows more of them at first.
        initialNumToRender={3}
        windowSize={5}
        showsVerticalScrollIndicator={false}
        refreshControl={
          <RefreshControl
            title={LangComponent.loading}
            refreshing={isPulled}
            onRefresh={() => void refresh()}
          />
        }
        ListFooterComponent={
          hasMore ? (
            <ListFoot
              isLoading={!hasFailed}
              text={hasFailed ? LangComponent.retry : LangComponent.loading}
              onPress={hasFailed ? loadMore : undefined}
            />
          ) : (
            <ListFoot text={LangComponent.noMore} style={styles.foot} />
          )
        }
      />
      <ActionSheet
        ref={menu}
        options={[LangComponent.cancelSubscription]}
        buttonNegative={LangComponent.cancel}
        onSelect={askToCancel}
      />
    </>
  );
}

const styles = StyleSheet.create({
  summary: {
    justifyContent: 'center',
    minHeight: 40,
    paddingHorizontal: 10,
    paddingVertical: 6,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: StaticColor.COLOR8,
    backgroundColor: StaticColor.COLOR7,
  },
  summaryText: { fontSize: 12 },
  count: { color: StaticColor.COLOR14 },
  foot: { minHeight: 28 },
});
