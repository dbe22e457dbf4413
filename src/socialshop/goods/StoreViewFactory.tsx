import { ScrollView, StyleSheet, View } from 'react-native';
import * as StaticColor from '#/common/views/base/StaticColor';
import type { GoodsItem, Recommendation, Zone } from '../records';
import { distinct } from './distinct';
import { StoreAdView } from './StoreAdView';
import { GAP, StoreGoodViewItem, type StoreGoodViewItemProps } from './StoreGoodViewItem';
import { ZoneHeader } from './ZoneHeader';

/*
 * Builds the views of recommended goods and of zones. A view is known by the goods in it: as long as these are the
 * same, it stays as its user has left it.
 */

type Item = GoodsItem | undefined;

const _getKeyByArry = (items: readonly Item[]) => items.map((item) => item?.id).join('');
const _getKey = (...items: readonly Item[]) => _getKeyByArry(items);

const COVERED = { isShowGoodContainer: true, isAbsolute: true };

/** A place without an item stays free. */
function renderGood(item: Item, place: number, look: Omit<StoreGoodViewItemProps, 'info'>) {
  return item ? <StoreGoodViewItem key={`${item.id}_${place}`} info={item} {...look} /> : null;
}

function renderStoreGoodOneView(item: Item) {
  return (
    <View key={`${item?.id}_one`} style={styles.block}>
      {renderGood(item, 0, { type: 4, ...COVERED })}
    </View>
  );
}

function renderStoreGoodTwoView(first: Item, second: Item, isShowGoodContainer: boolean) {
  const look = { type: 1, isShowGoodContainer, isAbsolute: true } as const;
  return (
    <View key={_getKey(first, second)} style={[styles.block, styles.row]}>
      {renderGood(first, 0, look)}
      {renderGood(second, 1, look)}
    </View>
  );
}

function renderStoreGoodThreeView(first: Item, second: Item, third: Item) {
  return (
    <View key={_getKey(first, second, third)} style={[styles.block, styles.row]}>
      {renderGood(first, 0, { type: 2, ...COVERED })}
      <View style={styles.column}>
        {renderGood(second, 1, { type: 1, ...COVERED })}
        {renderGood(third, 2, { type: 1, ...COVERED })}
      </View>
    </View>
  );
}

function renderStoreGoodMoreView(items: readonly GoodsItem[]) {
  return (
    <ScrollView
      key={_getKeyByArry(items)}
      horizontal
      scrollsToTop={false}
      showsHorizontalScrollIndicator={false}
      style={styles.block}
      contentContainerStyle={styles.strip}
    >
      {items.map((item, place) =>
        renderGood(item, place, { type: 3, isShowGoodContainer: true, isMore: true }),
      )}
    </ScrollView>
  );
}

function createRecommendViewItem({ type, children = [] }: Recommendation) {
  const [first, second, third] = children;
  switch (type) {
    case 1:
      return renderStoreGoodOneView(first);
    case 2:
      return renderStoreGoodTwoView(first, second, true);
    case 3:
      return renderStoreGoodThreeView(first, second, third);
    case 4:
      return renderStoreGoodMoreView(children);
    default:
      return null;
  }
}

/** Four goods by their pictures alone, and all others in a strip. */
function createZoneViewItem(zone: Zone) {
  const { id, ad, data = [] } = zone;
  const [first, second, third, fourth, ...more] = data;
  return (
    <View key={id} style={styles.zone}>
      <ZoneHeader zone={zone} />
      <StoreAdView ad={ad} />
      {distinct([
        first ? renderStoreGoodTwoView(first, second, false) : null,
        third ? renderStoreGoodTwoView(third, fourth, false) : null,
        more.length > 0 ? renderStoreGoodMoreView(more) : null,
      ])}
    </View>
  );
}

export const StoreViewFactory = { createRecommendViewItem, createZoneViewItem };

const styles = StyleSheet.create({
  block: { marginBottom: GAP },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  column: { rowGap: GAP },
  strip: { backgroundColor: StaticColor.COLOR9 },
  zone: { marginBottom: 2 },
});
