import type { ReactElement } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { QZText } from '#/common/views/QZText';
import * as FontSize from '#/common/views/base/FontSize';
import * as StaticColor from '#/common/views/base/StaticColor';
import { Arrow } from '#/common/views/widget/shape/Arrow';
import { LabelIcon, type LabelIconSource } from './LabelIcon';

export interface ItemInfoProps {
  label?: string | ReactElement;
  /** Shown before a text label only. */
  labelIcon?: LabelIconSource;
  value?: string | ReactElement;
  /** Stands in for an empty text value. */
  valueTip?: string;
  hasMore?: boolean;
  onMoreClick?: () => void;
  /** Whether the row answers to a press, if only by dimming. */
  clickable?: boolean;
}

/** A row with a label and its value. */
export function ItemInfo({
  label,
  labelIcon,
  value,
  valueTip,
  hasMore = false,
  onMoreClick,
  clickable = true,
}: ItemInfoProps) {
  const row = (
    <View style={styles.row}>
      {typeof label === 'string' ? (
        <>
          {labelIcon ? <LabelIcon icon={labelIcon} /> : null}
          <QZText style={styles.label}>{label}</QZText>
        </>
      ) : (
        label
      )}
      <View style={[styles.right, typeof value === 'string' ? styles.besideLabel : null]}>
        {typeof value === 'string' ? (
          <QZText numberOfLines={1} style={[styles.value, value === '' ? styles.tip : null]}>
            {value === '' ? valueTip : value}
          </QZText>
        ) : (
          value
        )}
      </View>
      {hasMore ? <Arrow style={styles.more} /> : null}
    </View>
  );
  return clickable ? <TouchableOpacity onPress={() => onMoreClick?.()}>{row}</TouchableOpacity> : row;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 44, paddingHorizontal: 10 },
  label: { flexShrink: 1, fontSize: FontSize.CHARACTER4 },
  right: { flex: 1, alignItems: 'flex-end' },
  besideLabel: { paddingStart: 10 },
  value: { fontSize: FontSize.CHARACTER5 },
  tip: { color: StaticColor.COLOR4 },
  more: { marginStart: 6 },
});
