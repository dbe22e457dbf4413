import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import { ActivityIndicator, FlatList, StyleSheet, TouchableOpacity, View } from 'react-native';
import { useNextPage } from '#/common/utils/useNextPage';
import { useTimers } from '#/common/utils/useTimers';
import * as StaticColor from '#/common/views/base/StaticColor';
import { QZText } from '#/common/views/QZText';
import { goPage } from '#/host/kitestack';
import { isIOS } from '#/host/platform';
import { ElLearningCardNew } from '#/learningcard/ElLearningCardNew';
import { tabColorStyle } from '../constants/tabColorStyle';
import { ElLimitLoading, type GateHandle } from '../gate/ElLimitLoading';
import { LoadState } from '../store/LoadState';
import { LangComponent } from '../texts';
import { BgToolBar } from '../views/BgToolBar';
import { CommonStateComponent } from '../views/CommonStateComponent';
import { toolBarLook } from '../views/toolBarLook';
import type { ChannelPageHandle, ChannelPageProps } from './ChannelPageProps';
import { LoadedSections } from './LoadedSections';
import { useChannelData } from './useChannelData';

const LEFT_OUT = ['host', 'chost', 'appKey', 'secretKey', 'channelItem', 'eventEmitter', 'tabLabel'];

/** Lists all that its channel loads, each section with its data, and the resources as cards, page by page. */
export function StandInPage({ ref, ...props }: ChannelPageProps & { ref?: Ref<ChannelPageHandle> }) {
  const { channelItem, isXUi, isNewUi, isTocUi, showToolbar, showToolbarBack = true, title } = props;
  const data = useChannelData(props);
  const { sections, sectionsLoadState, resources } = data;
  const nextPage = useNextPage({ last: resources?.items.at(-1), load: data.loadMore });
  useImperativeHandle(ref, () => ({
    refreshChannel: (tagId, sort_type) => data.refresh({ tag_ids: tagId ? [tagId] : undefined, sort_type }),
  }));
  const gate = useRef<GateHandle>(null);
  const later = useTimers();
  const [cardLook] = useState({
    isXUi,
    isNewUi,
    isTocUi,
    tabColor: tabColorStyle,
    secretKey: props.secretKey,
    communityId: props.communityId,
    channelTitle: channelItem.title,
    style: styles.card,
    doElLimitFun: (address: string) => gate.current?.show(address),
  });

  const look = isXUi ? 'X' : isNewUi ? 'V' : isTocUi ? '经典 toc' : '经典';
  const facts = Object.entries(props).filter(
    ([name, value]) => !LEFT_OUT.includes(name) && value && typeof value !== 'function',
  );
  return (
    <View style={styles.page}>
      {showToolbar ? (
        <BgToolBar {...toolBarLook(showToolbarBack, isXUi)} title={title} singlePage isNewUi={isNewUi} />
      ) : null}
      <FlatList
        {...nextPage}
        data={resources?.items ?? []}
        keyExtractor={(_card, index) => String(index)}
        renderItem={({ item }) => <ElLearningCardNew {...item} {...cardLook} />}
        refreshing={data.isRefreshing}
        onRefresh={() => data.refresh()}
        ListHeaderComponent={
          <>
            <View style={styles.head}>
              <QZText style={styles.title}>{channelItem.title || title}</QZText>
              <QZText style={styles.look}>{`${look} 频道页`}</QZText>
              <QZText numberOfLines={2} style={styles.facts}>
                {facts.map(([name, value]) => `${name}: ${JSON.stringify(value)}`).join('  ')}
              </QZText>
            </View>
            {sections && sectionsLoadState === LoadState.LOAD_FAIL ? (
              <Line text={LangComponent.networkError} onPress={() => data.refresh()} />
            ) : null}
            <LoadedSections data={data} />
            {data.hasFailed && data.isFirstPage ? (
              <Line text={LangComponent.networkError} onPress={data.retry} />
            ) : null}
          </>
        }
        ListFooterComponent={<ListEnd data={data} />}
      />
      <ElLimitLoading
        ref={gate}
        // iOS opens no page while the gate's window still leaves.
        gopageClick={(address) => later(() => goPage(address), isIOS() ? 350 : 0)}
      />
    </View>
  );
}

function ListEnd({ data }: { data: ReturnType<typeof useChannelData> }) {
  const { sections, sectionsLoadState, list, resources } = data;
  if (!sections?.length) {
    if (sectionsLoadState === LoadState.UNDEFINED) return null;
    return (
      <View style={styles.state}>
        <CommonStateComponent state={sectionsLoadState} retryRequest={() => data.refresh()} />
      </View>
    );
  }
  if (!list || (data.hasFailed && data.isFirstPage)) return null;
  if (data.hasFailed) return <Line text={LangComponent.networkError} onPress={data.retry} />;
  const { items = [], total = 0 } = resources ?? {};
  if (!resources || items.length < total) {
    return <ActivityIndicator style={styles.loading} color={StaticColor.COLOR14} />;
  }
  return <Line text={items.length > 0 ? LangComponent.no_more_data : LangComponent.no_content_tip} />;
}

/** A line of text, with a way to try again where something has failed. */
function Line({ text, onPress }: { text: string; onPress?: () => void }) {
  return (
    <View style={styles.line}>
      <QZText style={styles.lineText}>{text}</QZText>
      {onPress ? (
        <TouchableOpacity accessibilityRole="button" onPress={onPress}>
          <QZText style={styles.retry}>{LangComponent.retry}</QZText>
        </TouchableOpacity>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: StaticColor.COLOR7 },
  head: { padding: 12 },
  title: { fontSize: 20, fontWeight: 'bold' },
  look: { marginVertical: 6, color: StaticColor.COLOR14 },
  facts: { color: StaticColor.COLOR4, fontSize: 11 },
  card: {
    borderBottomWidth: 0.5,
    borderBottomColor: StaticColor.COLOR9,
    backgroundColor: StaticColor.COLOR7,
  },
  state: { height: 360 },
  loading: { height: 48 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 12, height: 48 },
  lineText: { color: StaticColor.COLOR4, fontSize: 14 },
  retry: { color: StaticColor.COLOR14, fontSize: 14 },
});
