import { useRef, type ReactNode, type Ref } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import type { ResourceQuery } from '#/channel/constants/ResourceQueryVo';
import type { FloatingBarHandle } from '#/channel/filters/useFloatingBar';
import { LangComponent } from '#/channel/texts';
import { format } from '#/common/utils/textTable';
import * as StaticColor from '#/common/views/base/StaticColor';
import { QZText } from '#/common/views/QZText';
import { SegmentedControl } from '#/common/views/widget/SegmentedControl';
import { CATALOGUE, search } from '../../../../service/samples/catalogue';

/** What of the row may still show when the bar takes its place. */
const REST = 24;

interface FilteredListProps {
  /** The kinds of filters to try. */
  kinds: readonly string[];
  kind: number;
  onKindChange: (kind: number) => void;
  query: ResourceQuery;
  /** The filters in the list, and as the bar that takes their place above it. */
  row: ReactNode;
  bar: (ref: Ref<FloatingBarHandle>) => ReactNode;
}

/** The resources that a query finds, below filters that never scroll out of reach. */
export function FilteredList({ kinds, kind, onKindChange, query, row, bar }: FilteredListProps) {
  const floating = useRef<FloatingBarHandle>(null);
  const rowEnd = useRef(Infinity);
  const { items, total } = search(CATALOGUE, { ...query, page_size: 50 });
  return (
    <View style={styles.page}>
      <FlatList
        data={items}
        keyExtractor={({ unit_id }) => unit_id}
        renderItem={({ item }) => <QZText style={styles.item}>{item.title}</QZText>}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => {
          if (rowEnd.current - REST < nativeEvent.contentOffset.y) floating.current?.show();
          else floating.current?.hide();
        }}
        ListHeaderComponent={
          <>
            <View style={styles.head}>
              <SegmentedControl values={kinds} selectedIndex={kind} onValueChange={onKindChange} />
            </View>
            <View
              onLayout={({ nativeEvent: { layout } }) => {
                rowEnd.current = layout.y + layout.height;
              }}
            >
              {row}
            </View>
            <QZText style={styles.count}>{format(LangComponent.resourcesCount, total)}</QZText>
          </>
        }
      />
      {bar(floating)}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: StaticColor.COLOR7 },
  head: { padding: 16, paddingBottom: 60, backgroundColor: StaticColor.COLOR10 },
  count: { padding: 12, color: StaticColor.COLOR4, fontSize: 12 },
  item: { padding: 14, borderBottomWidth: 0.5, borderBottomColor: StaticColor.COLOR9, fontSize: 15 },
});
