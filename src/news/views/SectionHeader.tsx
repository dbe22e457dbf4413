import { StyleSheet, View } from 'react-native';
import { QZText } from '#/common/views/QZText';

export interface SectionHeaderProps {
  title: string;
  accessibilityLabel: string;
}

/** Stands above a part of a page, behind a short bar. */
export function SectionHeader({ title, accessibilityLabel }: SectionHeaderProps) {
  return (
    <View accessible accessibilityRole="header" accessibilityLabel={accessibilityLabel} style={styles.row}>
      <View style={styles.bar} />
      <QZText style={styles.title}>{title}</QZText>
    </View>
  );
}

const COLOR = '#434343';

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 50, paddingTop: 20, paddingStart: 10 },
  bar: { width: 3, height: 25, marginEnd: 10, backgroundColor: COLOR },
  title: { flexShrink: 1, color: COLOR, fontSize: 19, fontWeight: 'bold' },
});
