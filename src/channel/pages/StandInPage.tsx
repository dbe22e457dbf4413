import { useImperativeHandle, useState, type Ref } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import * as StaticColor from '#/common/views/base/StaticColor';
import { QZText } from '#/common/views/QZText';
import { BgToolBar } from '../views/BgToolBar';
import { toolBarLook } from '../views/toolBarLook';
import type { ChannelPageHandle, ChannelPageProps } from './ChannelPageProps';

const LEFT_OUT = ['appKey', 'secretKey', 'eventEmitter', 'tabLabel'];

/** Tells which channel it stands for, in which look, and all that its frame has given it. */
export function StandInPage({ ref, ...props }: ChannelPageProps & { ref?: Ref<ChannelPageHandle> }) {
  const { channelItem, isXUi, isNewUi, isTocUi, showToolbar, showToolbarBack = true, title } = props;
  const [wish, setWish] = useState(() => props.getSecondPageEvent?.(channelItem.id ?? '', true));
  useImperativeHandle(ref, () => ({
    refreshChannel: (tagId, sortType) => setWish({ tagId, sortType, scrollToTag: true }),
  }));

  const look = isXUi ? 'X' : isNewUi ? 'V' : isTocUi ? '经典 toc' : '经典';
  const facts = Object.entries({ ...props, ...wish }).filter(
    ([name, value]) =>
      !LEFT_OUT.includes(name) && value !== '' && value != null && typeof value !== 'function',
  );
  return (
    <View style={styles.page}>
      {showToolbar ? (
        <BgToolBar {...toolBarLook(showToolbarBack, isXUi)} title={title} singlePage isNewUi={isNewUi} />
      ) : null}
      <ScrollView contentContainerStyle={styles.facts}>
        <QZText style={styles.title}>{channelItem.title}</QZText>
        <QZText style={styles.look}>{`${look} 频道页`}</QZText>
        {facts.map(([name, value]) => (
          <QZText key={name} style={styles.fact}>{`${name}: ${JSON.stringify(value)}`}</QZText>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: StaticColor.COLOR7 },
  facts: { padding: 16 },
  title: { fontSize: 20, fontWeight: 'bold' },
  look: { marginVertical: 8, color: StaticColor.COLOR14 },
  fact: { marginBottom: 4, color: StaticColor.COLOR2, fontSize: 12 },
});
