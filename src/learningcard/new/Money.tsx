import { StyleSheet, View, type TextStyle } from 'react-native';
import { QZText } from '#/common/views/QZText';
import * as StaticColor from '#/common/views/base/StaticColor';
import type { TabColor } from '#/common/views/base/TabColor';
import { isRTL } from '#/host/platform';

export interface MoneyLook {
  price: string;
  free: string;
  money: TextStyle;
  /** What a price has over the word for free. */
  amount?: TextStyle;
  /** The small part of a price in two parts, and how far it stands off. */
  lead?: TextStyle;
  leadGap?: number;
}

interface MoneyProps {
  look: MoneyLook;
  tabColor: TabColor | undefined;
  /** The word for free stands in place of every price. */
  free: string | undefined;
  price: string | undefined;
  /** What it cost before. */
  listPrice?: string;
  /** A price in two parts, a small one and a large one, stands in place of the other. */
  lead?: string;
  rest?: string;
}

/** What a resource costs. */
export function Money({ look, tabColor, free, price, listPrice, lead, rest }: MoneyProps) {
  if (free) {
    return <QZText style={[look.money, { color: tabColor?.freeMainColor || look.free }]}>{free}</QZText>;
  }
  const color = tabColor?.priceMainColor || look.price;
  if (lead) {
    return (
      <View style={[styles.money, isRTL() && styles.turned, { columnGap: look.leadGap }]}>
        <QZText style={[styles.lead, look.lead, { color }]}>{lead}</QZText>
        <QZText style={[look.money, { color }]}>{rest}</QZText>
      </View>
    );
  }
  if (!price && !listPrice) return null;
  // One text, not two views: a phone may round the room for two to less than they need, and part them.
  return (
    <QZText style={look.money}>
      <QZText style={styles.listPrice}>{listPrice}</QZText>
      {listPrice ? ' ' : null}
      <QZText style={[look.amount, { color }]}>{price}</QZText>
    </QZText>
  );
}

const styles = StyleSheet.create({
  money: { flexDirection: 'row', alignItems: 'center' },
  // The small part stays on the left of the large one.
  turned: { flexDirection: 'row-reverse' },
  lead: { fontSize: 11, marginBottom: 1 },
  listPrice: { fontSize: 10, color: StaticColor.COLOR4, textDecorationLine: 'line-through' },
});
