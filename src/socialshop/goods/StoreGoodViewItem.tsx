import { memo, useEffect, useRef, useState } from 'react';
import { StyleSheet, TouchableOpacity, useWindowDimensions, View } from 'react-native';
import { DebugLog } from '#/common/utils/DebugLog';
import * as StaticColor from '#/common/views/base/StaticColor';
import { isGuestMode } from '#/host/user';
import { openShopPage } from '../openShopPage';
import type { Good, GoodsItem } from '../records';
import { ShopImageView } from './ShopImageView';
import { StoreGoodContainer } from './StoreGoodContainer';

/** What parts goods from each other. */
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
  const good = useShownGood(info);
  // Its place is taken before it may show: else all that stands below would move.
  const laidOut = good ?? goodOf(info);
  if (!laidOut) return null;

  const { width, height } = sizesIn(window.width)[type];
  const picture = isMore
    ? { width: width - 2 * INSET, height: height - 2 * INSET, margin: INSET, marginBottom: 0 }
    : { width, height };
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={[laidOut.name, laidOut.description, laidOut.price].filter(Boolean).join(' ')}
      disabled={!good}
      style={[styles.tile, isMore ? [styles.inStrip, { width }] : null]}
      onPress={() => openShopPage(`goodsDetail?goodsId=${laidOut.id}`)}
    >
      <View aria-hidden={!good} style={good ? null : styles.unseen}>
        <ShopImageView dentryId={laidOut.thumbnail} style={picture} />
        {isShowGoodContainer ? <StoreGoodContainer good={laidOut} isAbsolute={isAbsolute} /> : null}
      </View>
    </TouchableOpacity>
  );
});

/** The good of the latest item; a guest goes on seeing the first one. */
function useShownGood(info: GoodsItem): Good | undefined {
  const [good, setGood] = useState<Good>();
  const isUser = useRef(false);
  useEffect(() => {
    const next = goodOf(info);
    if (!next) return;
    if (isUser.current) {
      setGood(next);
      return;
    }
    isGuestMode().then(
      (isGuest) => {
        isUser.current = !isGuest;
        setGood((shown) => (isGuest && shown) || next);
      },
      (error) => DebugLog.log('Nobody knows who looks at the goods', error),
    );
  }, [info]);
  return good;
}

/** A good as its place shows it. */
function goodOf({ good, thumbnail, title, subtitle }: GoodsItem): Good | undefined {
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
  unseen: { opacity: 0 },
});
