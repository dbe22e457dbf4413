import { StyleSheet, TouchableOpacity, View } from 'react-native';
import * as StaticColor from '#/common/views/base/StaticColor';
import { QZText } from '#/common/views/QZText';
import { Image } from '#/common/views/widget/image/Image';
import { Arrow } from '#/common/views/widget/shape/Arrow';
import quality from './res/courses_quality.png';
import { LangComponent } from './texts';

interface TitleRowProps {
  isX: boolean;
  title: string;
  /** Without it there is nothing more to see. */
  onMore?: () => void;
}

/** The title of a show window, and beside it the way to more. */
export function TitleRow({ isX, title, onMore }: TitleRowProps) {
  if (!title && !onMore) return <View style={isX ? styles.noXRow : styles.noRow} />;
  return (
    <View style={[styles.row, isX ? styles.xRow : styles.wideRow]}>
      {title && !isX ? <Image style={styles.icon} source={quality} /> : null}
      <QZText accessibilityRole="header" style={[styles.rowTitle, isX && styles.xTitle]} numberOfLines={1}>
        {title}
      </QZText>
      {onMore ? (
        <TouchableOpacity accessibilityRole="button" hitSlop={12} style={styles.more} onPress={onMore}>
          <QZText style={isX ? styles.xMoreText : styles.moreText}>{LangComponent.more}</QZText>
          <Arrow style={isX ? styles.xArrow : styles.arrow} />
        </TouchableOpacity>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  noRow: { height: 16 },
  noXRow: { height: 12 },
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 8 },
  wideRow: {
    minHeight: 46,
    marginHorizontal: 10,
    marginBottom: 16,
    borderBottomWidth: 1,
    borderBottomColor: '#e5e5e5',
  },
  xRow: { marginTop: 12, marginHorizontal: 12 },
  icon: { width: 15, height: 15 },
  rowTitle: { flexShrink: 1, fontSize: 16 },
  xTitle: { color: StaticColor.COLOR2, fontSize: 18, fontWeight: 'bold' },
  more: { flexDirection: 'row', alignItems: 'center', columnGap: 8, marginStart: 'auto' },
  moreText: { fontSize: 12 },
  xMoreText: { color: StaticColor.COLOR4, fontSize: 13 },
  arrow: { width: 7, height: 12 },
  xArrow: { width: 6, height: 10 },
});
