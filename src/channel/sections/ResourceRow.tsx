import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import * as StaticColor from '#/common/views/base/StaticColor';
import { ElLearningCardNew } from '#/learningcard/ElLearningCardNew';
import type { CardTempItem } from '#/learningcard/records';
import { tabColorStyle } from '../constants/tabColorStyle';
import { isInk } from '../pages/ChannelPageProps';
import type { Page } from '../pages/Page';

export interface ResourceRowProps {
  page: Page;
  cards: readonly CardTempItem[];
  isColumn: boolean;
}

/** A resource, or two side by side. Drawn again when the list has changed, not whenever it draws further rows. */
export const ResourceRow = memo(function ResourceRow({ page, cards, isColumn }: ResourceRowProps) {
  const { isXUi, isNewUi, isTocUi, secretKey, communityId, channelItem, doElLimitFun } = page;
  return (
    <View style={isColumn ? styles.columns : null}>
      {cards.map((card, index) => (
        <ElLearningCardNew
          // Cards do not draw themselves anew for another width.
          key={`${isColumn}${index}`}
          style={styles.card}
          {...card}
          {...page.variant.covers}
          {...{ isColumn, isXUi, isNewUi, isTocUi, secretKey, communityId, doElLimitFun }}
          is_ink={isInk(page)}
          tabColor={tabColorStyle}
          channelTitle={channelItem.title}
        />
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  columns: { flexDirection: 'row' },
  card: {
    borderBottomWidth: 0.5,
    borderBottomColor: StaticColor.COLOR9,
    backgroundColor: StaticColor.COLOR7,
  },
});
