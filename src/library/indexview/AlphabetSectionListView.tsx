import { Fragment, useRef, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { QZText } from '#/common/views/QZText';
import * as FontSize from '#/common/views/base/FontSize';
import * as StaticColor from '#/common/views/base/StaticColor';
import { SectionIndexView } from './SectionIndexView';

export interface AlphabetSectionListViewProps<Item> {
  sections: readonly { title: string; data: readonly Item[] }[];
  renderItem: (item: Item) => ReactNode;
}

/** A list in sections, mostly letters, with a strip that leads to each. */
export function AlphabetSectionListView<Item>({ sections, renderItem }: AlphabetSectionListViewProps<Item>) {
  const list = useRef<ScrollView>(null);
  const tops = useRef<number[]>([]);
  return (
    <View style={styles.frame}>
      <ScrollView ref={list} style={styles.list}>
        {sections.map(({ title, data }, section) => (
          <View
            key={section}
            onLayout={({ nativeEvent }) => {
              tops.current[section] = nativeEvent.layout.y;
            }}
          >
            <QZText accessibilityRole="header" style={styles.title}>
              {title}
            </QZText>
            {data.map((item, index) => (
              <Fragment key={index}>{renderItem(item)}</Fragment>
            ))}
          </View>
        ))}
      </ScrollView>
      <SectionIndexView
        titles={sections.map(({ title }) => title)}
        onSelect={(section) => list.current?.scrollTo({ y: tops.current[section], animated: false })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, flexDirection: 'row' },
  list: { flex: 1 },
  title: {
    paddingHorizontal: 10,
    paddingVertical: 4,
    backgroundColor: StaticColor.COLOR10,
    color: StaticColor.COLOR4,
    fontSize: FontSize.CHARACTER6,
  },
});
