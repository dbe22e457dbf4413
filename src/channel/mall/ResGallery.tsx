import unescape from 'lodash/unescape';
import { useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { createTapGuard } from '#/common/utils/createTapGuard';
import type { Id } from '#/common/utils/isSameId';
import * as FontSize from '#/common/views/base/FontSize';
import * as StaticColor from '#/common/views/base/StaticColor';
import { QZText } from '#/common/views/QZText';
import { Grid } from '#/common/views/widget/Grid';
import { Arrow } from '#/common/views/widget/shape/Arrow';
import { goPage } from '#/host/kitestack';
import { LangComponent } from '../texts';
import { resourcePage } from './addresses';
import { ResourceCard, StarAppCard, UserCard } from './cards';
import type { MallCardItem } from './MallCardItem';

const CLICK_LAZY = 600;

export interface ResGalleryProps {
  items: readonly MallCardItem[];
  title?: string;
  /** Adds a link to the title. */
  showMore?: boolean;
  /** What the link tells of the gallery. */
  tpyeId?: Id;
  moreClick?: (typeId: Id | undefined, text: '', title: string | undefined, from: 'more') => void;
  /** The most rows. */
  rowNum?: number;
  columnNum: number;
  /** Marks each card with its place in a ranking. */
  isRank?: boolean;
  isUser?: boolean;
  isStarApp?: boolean;
  /** The market whose page of a resource opens. */
  marketId?: Id;
  /** Takes the tap in place of that page. */
  itemClick?: (item: MallCardItem) => void;
}

/** Resources, apps or people of a market in a grid. */
export function ResGallery({
  items,
  title,
  showMore,
  tpyeId,
  moreClick,
  rowNum = 2,
  columnNum,
  isRank,
  isUser,
  isStarApp,
  marketId,
  itemClick,
}: ResGalleryProps) {
  const [isTooSoon] = useState(() => createTapGuard(CLICK_LAZY));
  const open = ({ id }: MallCardItem) => {
    if (!isTooSoon()) goPage(resourcePage(id, marketId));
  };

  const shown = items.slice(0, rowNum * columnNum);
  const Card = isUser ? UserCard : isStarApp ? StarAppCard : ResourceCard;
  return (
    <View style={styles.gallery}>
      {showMore || title ? (
        <View style={styles.head}>
          <QZText accessibilityRole="header" numberOfLines={1} style={styles.title}>
            {title}
          </QZText>
          {showMore ? (
            <TouchableOpacity
              accessibilityRole="button"
              style={styles.more}
              onPress={() => moreClick?.(tpyeId, '', title, 'more')}
            >
              <QZText style={styles.moreText}>{LangComponent.ern_res_mall_more}</QZText>
              <Arrow style={styles.arrow} />
            </TouchableOpacity>
          ) : null}
        </View>
      ) : null}
      <Grid
        data={shown}
        itemsPerRow={columnNum}
        rowGap={10}
        columnGap={10}
        style={styles.cards}
        renderItem={(item, index) => (
          <Card
            item={item}
            name={HTMLDecode(item.name)}
            isRank={isRank}
            isWide={columnNum === 1}
            isLast={index === shown.length - 1}
            onPress={() => (itemClick ?? open)(item)}
          />
        )}
      />
    </View>
  );
}

/** The market writes some signs of its names as web pages do. */
function HTMLDecode(name = ''): string {
  return unescape(name.replace(/&nbsp;/g, ' '));
}

const styles = StyleSheet.create({
  gallery: { backgroundColor: StaticColor.COLOR7 },
  head: { flexDirection: 'row', alignItems: 'center', minHeight: 45, paddingStart: 10 },
  title: { flexShrink: 1, fontSize: FontSize.CHARACTER13, fontWeight: 'bold' },
  more: {
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 5,
    minHeight: 45,
    marginStart: 'auto',
    paddingHorizontal: 10,
  },
  moreText: { color: StaticColor.COLOR4, fontSize: FontSize.CHARACTER6 },
  arrow: { width: 6, height: 10.5 },
  cards: { paddingHorizontal: 10, paddingBottom: 10 },
});
