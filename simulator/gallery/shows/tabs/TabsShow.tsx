import { useEffect, useMemo, useState } from 'react';
import { FlatList, ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import * as StaticColor from '#/common/views/base/StaticColor';
import { QZNavigatorScreen } from '#/navigator/QZNavigatorScreen';
import type { ScreenClass } from '#/navigator/types';
import { DefaultTabBar } from '#/tabview/DefaultTabBar';
import { ElScrollableTabBar } from '#/tabview/ElScrollableTabBar';
import { TabView } from '#/tabview/TabView';

const MOST_FIXED = 4;
const ROWS = Array.from({ length: 60 }, (_, row) => row + 1);
const NAMES = ['推荐', '管理', '产品与设计', 'AI', '新员工', '安全生产', '外语'];

const nameOf = (page: number) => `${NAMES[page % NAMES.length] ?? ''}${page + 1}`;

/** A screen with so many tabs. */
export function tabsShow(count: number): ScreenClass {
  return class TabsShow extends QZNavigatorScreen {
    static override screenName = `${count} 个标签页`;
    static override qzNavigationOptions = () => ({ title: `${count} 个标签页` });

    override render() {
      return <Tabs count={count} />;
    }
  };
}

/** A pager, and below it what it told. */
function Tabs({ count }: { count: number }) {
  const [built, setBuilt] = useState(0);
  const [pressed, setPressed] = useState(0);
  const [changes, setChanges] = useState<readonly string[]>([]);
  const pages = useMemo(
    () =>
      Array.from({ length: count }, (_, page) => (
        <Page
          key={page}
          tabLabel={nameOf(page)}
          onBuilt={() => setBuilt((before) => before + 1)}
          onPress={() => setPressed((before) => before + 1)}
        />
      )),
    [count],
  );
  return (
    <>
      <TabView
        renderTabBar={() =>
          count > MOST_FIXED ? (
            <ElScrollableTabBar showDropdown dropdownModalMarginTop={44} />
          ) : (
            <DefaultTabBar
              activeTextColor={StaticColor.COLOR7}
              textStylebg={[styles.pill, styles.activePill]}
              intextStylebg={styles.pill}
              underlineStyle={styles.noLine}
            />
          )
        }
        onChangeTab={({ i, from }) => setChanges((before) => [...before, `${nameOf(from)} → ${nameOf(i)}`])}
      >
        {pages}
      </TabView>
      <Text style={styles.foot}>
        {`建了 ${built} 页，按了 ${pressed} 行，换了 ${changes.length} 次页${changes.length ? `：${changes.at(-1)}` : ''}`}
      </Text>
    </>
  );
}

interface PageProps {
  tabLabel: string;
  onBuilt: () => void;
  onPress: () => void;
}

function Page({ tabLabel, onBuilt, onPress }: PageProps) {
  useEffect(onBuilt, [onBuilt]);
  return (
    <FlatList
      data={ROWS}
      keyExtractor={String}
      ListHeaderComponent={
        <ScrollView horizontal nestedScrollEnabled showsHorizontalScrollIndicator={false}>
          {ROWS.slice(0, 12).map((row) => (
            <View key={row} style={styles.card}>
              <Text>{row}</Text>
            </View>
          ))}
        </ScrollView>
      }
      renderItem={({ item }) => (
        <TouchableOpacity accessibilityRole="button" style={styles.row} onPress={onPress}>
          <Text>{`${tabLabel} · ${item}`}</Text>
        </TouchableOpacity>
      )}
    />
  );
}

const styles = StyleSheet.create({
  pill: { paddingVertical: 3.5, paddingHorizontal: 12, borderRadius: 16 },
  activePill: { backgroundColor: StaticColor.COLOR14 },
  noLine: { height: 0 },
  card: { width: 90, height: 60, margin: 8, padding: 8, backgroundColor: StaticColor.COLOR15 },
  row: { padding: 14, borderBottomWidth: 1, borderBottomColor: StaticColor.COLOR9 },
  foot: { padding: 8, textAlign: 'center', backgroundColor: StaticColor.COLOR10 },
});
