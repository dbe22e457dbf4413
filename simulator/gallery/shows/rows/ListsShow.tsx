import { useState, type ReactNode } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import * as StaticColor from '#/common/views/base/StaticColor';
import { MasonryList } from '#/library/MasonryList';
import { TabNavigator } from '#/library/TabNavigator';
import { AlphabetSectionListView } from '#/library/indexview/AlphabetSectionListView';
import { ItemGroup } from '#/library/item/ItemGroup';
import { ItemOnlyText } from '#/library/listitem/ItemOnlyText';
import { Tree } from '#/library/Tree';
import { COLLEAGUES, REGIONS } from './samples';

const HEIGHTS = [120, 80, 160, 100, 140, 90, 110, 150, 130];

/** Lists, each under a tab of its own. */
export function ListsShow() {
  const [chosen, setChosen] = useState('请选择');
  return (
    <TabNavigator>
      <Tab tabLabel="通讯录">
        <AlphabetSectionListView sections={COLLEAGUES} renderItem={(name) => <ItemOnlyText title={name} />} />
      </Tab>
      <Tab tabLabel="树">
        <ScrollView>
          <ItemGroup title={chosen}>
            <Tree nodes={REGIONS} onPress={({ name, code }) => setChosen(`${name}（${code}）`)} />
          </ItemGroup>
        </ScrollView>
      </Tab>
      <Tab tabLabel="瀑布流">
        <MasonryList
          items={HEIGHTS}
          renderItem={(height, index) => (
            <View style={[styles.tile, { height }]}>
              <Text>{index + 1}</Text>
            </View>
          )}
        />
      </Tab>
    </TabNavigator>
  );
}
ListsShow.screenName = '列表';
ListsShow.qzNavigationOptions = { title: '列表' };

function Tab({ children }: { tabLabel: string; children: ReactNode }) {
  return children;
}

const styles = StyleSheet.create({
  tile: { margin: 4, padding: 10, borderRadius: 6, backgroundColor: StaticColor.COLOR15 },
});
