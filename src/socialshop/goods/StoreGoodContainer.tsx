import { StyleSheet, View } from 'react-native';
import { QZText } from '#/common/views/QZText';
import * as StaticColor from '#/common/views/base/StaticColor';
import * as FontSize from '#/skin/FontSize';
import type { Good } from '../records';

export interface StoreGoodContainerProps {
  good: Good;
  /** Lies over the lower edge of the good's picture, else under it. */
  isAbsolute?: boolean;
}

/** What there is to say of a good. */
export function StoreGoodContainer({ good, isAbsolute }: StoreGoodContainerProps) {
  const { name, description, price } = good;
  const color = isAbsolute ? styles.light : null;
  return (
    <View style={[styles.box, isAbsolute ? styles.over : null]}>
      <QZText numberOfLines={1} style={[styles.name, color]}>
        {name}
      </QZText>
      <View style={styles.row}>
        <QZText numberOfLines={1} style={[styles.description, color]}>
          {description}
        </QZText>
        <QZText numberOfLines={1} style={[styles.price, color]}>
          {price}
        </QZText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { rowGap: 2, paddingHorizontal: 10, paddingVertical: 5 },
  over: { position: 'absolute', start: 0, end: 0, bottom: 0, backgroundColor: 'rgba(0, 0, 0, 0.4)' },
  row: { flexDirection: 'row', alignItems: 'baseline', columnGap: 6 },
  name: { fontSize: FontSize.CHARACTER6 },
  description: { flex: 1, color: StaticColor.COLOR4, fontSize: FontSize.CHARACTER8 },
  price: { flexShrink: 1, marginStart: 'auto', color: StaticColor.COLOR13, fontSize: FontSize.CHARACTER6 },
  light: { color: StaticColor.COLOR7 },
});
