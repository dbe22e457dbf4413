import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Id } from '#/common/utils/isSameId';
import { sameIn } from '#/common/utils/sameIn';
import * as StaticColor from '#/common/views/base/StaticColor';
import { goPage } from '#/host/kitestack';
import type { ResourceMallTop, SectionSetting } from '../records';
import { typePage, typesPage } from './addresses';
import type { MallCardItem } from './MallCardItem';
import { ResClassfyView } from './ResClassfyView';
import { ResGallery } from './ResGallery';

const SHOWN = 2;

export interface ResmallViewProps {
  Resmallsetting?: SectionSetting;
  ResmallData?: readonly ResourceMallTop[];
}

/** The best resources of a market by type, and the ways to all others. */
export const ResmallView = memo(
  function ResmallView({ Resmallsetting, ResmallData = [] }: ResmallViewProps) {
    const marketId = Resmallsetting?.data?.market_bind_id;
    const groups = ResmallData.map((top) => ({ type: top.resource_type, cards: cardsOf(top) }));
    const types = ResmallData.flatMap(({ resource_type = [] }) => resource_type);
    const openType = (typeId: Id | undefined, _text: string, title: string | undefined) =>
      goPage(typePage(marketId, title, typeId));
    return (
      <View style={styles.section}>
        {types.length > 0 ? (
          <ResClassfyView
            resTyps={types}
            resTypeOnClick={({ id, name }) =>
              id === 'more' ? goPage(typesPage(marketId, types)) : openType(id, '', name)
            }
          />
        ) : null}
        {groups
          .filter(({ cards }) => cards.length > 0)
          .map(({ type, cards }, index) => (
            <View key={index} style={index > 0 ? styles.next : null}>
              <ResGallery
                items={cards}
                title={type?.name}
                tpyeId={type?.code}
                marketId={marketId}
                columnNum={SHOWN}
                showMore
                moreClick={openType}
              />
            </View>
          ))}
      </View>
    );
  },
  sameIn<ResmallViewProps>('Resmallsetting', 'ResmallData'),
);

/** No cards for a group of no type, which could lead nowhere. */
function cardsOf({ total = 0, resource_type, items = [] }: ResourceMallTop): readonly MallCardItem[] {
  if (!resource_type) return [];
  return items.slice(0, Math.min(total, SHOWN)).map(({ resource, commodity, counts }) => ({
    id: resource?.identifier,
    name: resource?.title,
    cover: resource?.cover,
    resource_type,
    userlike_count: counts?.praise_count,
    total_download_count: counts?.download_count,
    price: commodity?.amount,
    display_amount: commodity?.display_amount,
  }));
}

const styles = StyleSheet.create({
  section: { backgroundColor: StaticColor.COLOR7 },
  next: { borderTopWidth: 0.5, borderTopColor: StaticColor.COLOR8 },
});
