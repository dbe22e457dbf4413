import type { ReactNode } from 'react';
import { Dimensions, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { CardFrame, type CardContent } from './CardFrame';

const COLUMNS = 4;
const GAP = 12;

interface PadCellProps extends CardContent {
  style?: StyleProp<ViewStyle>;
  /** Other than now: courses go by the width that the window had at first. */
  windowWidth?: number;
  /** Stands below the details. */
  foot?: ReactNode;
}

/** One of four cells side by side on a tablet. They go by its longer side, so a turn leaves their size. */
export function PadCell({
  style,
  titleStyle,
  windowWidth = Dimensions.get('window').width,
  children,
  foot,
  ...content
}: PadCellProps) {
  const { swith = 0 } = content.card;
  const all = swith > 0 ? swith : Math.max(windowWidth, Dimensions.get('window').height);
  const width = (all - GAP) / COLUMNS;
  const inner = width - GAP;
  return (
    <CardFrame
      {...content}
      style={[styles.cell, style, { width }]}
      coverStyle={[styles.cover, { width: inner, height: (inner * 2) / 3 }]}
      textsStyle={{ width: inner }}
      titleStyle={[styles.title, titleStyle]}
    >
      <View style={styles.details}>{children}</View>
      {foot}
    </CardFrame>
  );
}

const styles = StyleSheet.create({
  cell: { alignItems: 'center', paddingTop: 8 },
  cover: { borderRadius: 2 },
  title: { fontSize: 16, marginTop: 8 },
  details: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 4,
    minHeight: 30,
    paddingVertical: 6,
  },
});
