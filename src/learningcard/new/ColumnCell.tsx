import { StyleSheet, useWindowDimensions } from 'react-native';
import { CardFrame, type CardContent } from './CardFrame';

const GAP = 12;

/** One of two cells side by side. */
export function ColumnCell({ titleStyle, ...content }: CardContent) {
  const width = (useWindowDimensions().width - GAP) / 2;
  const inner = width - GAP;
  return (
    <CardFrame
      {...content}
      style={[styles.cell, { width }]}
      coverStyle={[styles.cover, { width: inner, height: (inner * 2) / 3 }]}
      textsStyle={[styles.texts, { width: inner }]}
      titleStyle={[styles.title, titleStyle]}
    />
  );
}

const styles = StyleSheet.create({
  cell: { marginTop: 15, paddingStart: GAP },
  cover: { borderRadius: 8 },
  texts: { rowGap: 8 },
  title: { fontSize: 15, marginTop: 12 },
});
