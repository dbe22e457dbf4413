import { memo } from 'react';
import { StyleSheet, TouchableOpacity, useWindowDimensions } from 'react-native';
import * as StaticColor from '#/common/views/base/StaticColor';
import { openShopPage } from '../openShopPage';
import type { GoodsItem } from '../records';
import { ShopImageView } from './ShopImageView';
import { StoreGoodContainer } from './StoreGoodContainer';

/** The room between two goods. */
export const GAP = 3;

/** Two low tiles with the gap between them are as high as a tall one. */
function sizesIn(window: number) {
  const half = (window - GAP) / 2;
  const tall = (51 * half) / 37;
  return {
    1: { width: half, height: (tall - GAP) / 2 },
    2: { width: half, height: tall },
    3: { width: window / 2.5, height: window / 2.5 },
    4: { width: window, height: (6 * window) / 15 },
  };
}

/** The room around a picture in a strip. */
const INSET = 10;

export interface StoreGoodViewItemProps {
  info: GoodsItem;
  type: keyof ReturnType<typeof sizesIn>;
  isShowGoodContainer?: boolean;
  /** Lays the good's details over its picture. */
  isAbsolute?: boolean;
  /** Stands in a strip of many. */
  isMore?: boolean;
}

/** A good that leads to its own page. */
export const StoreGoodViewItem = memo(function StoreGoodViewItem({
  info,
  type,
  isShowGoodContainer,
  isAbsolute,
  isMore,
}: StoreGoodViewItemProps) {
  const window = useWindowDimensions();
  const good = goodOf(info);
  if (!good) return null;

  const { width, height } = sizesIn(window.width)[type];
  const picture = isMore
    ? { width: width - 2 * INSET, height: height - 2 * INSET, margin: INSET, marginBottom: 0 }
    : { width, height };
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={[good.name, good.description, good.price].filter(Boolean).join(' ')}
      style={[styles.tile, isMore ? [styles.inStrip, { width }] : null]}
      onPress={() => openShopPage(`goodsDetail?goodsId=${good.id}`)}
    >
      <ShopImageView dentryId={good.thumbnail} style={picture} />
      {isShowGoodContainer ? <StoreGoodContainer good={good} isAbsolute={isAbsolute} /> : null}
    </TouchableOpacity>
  );
});

/** A good as its place shows it. */
function goodOf({ good, thumbnail, title, subtitle }: GoodsItem) {
  return (
    good && {
      ...good,
      thumbnail: thumbnail || good.thumbnail,
      name: title || good.name,
      description: subtitle || good.description,
    }
  );
}

const styles = StyleSheet.create({
  tile: { backgroundColor: StaticColor.COLOR7 },
  inStrip: { marginEnd: 0.5 },
});
