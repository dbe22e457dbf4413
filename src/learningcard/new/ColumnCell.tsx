import { Dimensions, StyleSheet } from 'react-native';
import { CardFrame, type CardContent } from './CardFrame';

const GAP = 12;
const WIDTH = (Dimensions.get('window').width - GAP) / 2;
const INNER = WIDTH - GAP;

/** One of two cells side by side. */
export function ColumnCell({ titleStyle, ...content }: CardContent) {
  return (
    <CardFrame
      {...content}
      style={styles.cell}
      coverStyle={styles.cover}
      textsStyle={styles.texts}
      titleStyle={[styles.title, titleStyle]}
    />
  );
}

const styles = StyleSheet.create({
  cell: { width: WIDTH, marginTop: 15, paddingStart: GAP },
  cover: { width: INNER, height: (INNER * 2) / 3, borderRadius: 8 },
  texts: { width: INNER, rowGap: 8 },
  title: { fontSize: 15, marginTop: 12 },
});
