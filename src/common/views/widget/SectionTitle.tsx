import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { QZText } from '#/common/views/QZText';
import * as FontSize from '#/common/views/base/FontSize';
import * as StaticColor from '#/common/views/base/StaticColor';

interface SectionTitleProps {
  title: string;
  style?: StyleProp<ViewStyle>;
}

/** Stands above a section of a page, over a short rule. */
export function SectionTitle({ title, style }: SectionTitleProps) {
  return (
    <View style={[styles.box, style]}>
      <QZText accessibilityRole="header" numberOfLines={1} style={styles.title}>
        {title}
      </QZText>
      <View style={styles.rule} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    alignSelf: 'center',
    justifyContent: 'center',
    rowGap: 9,
    minHeight: 54,
    maxWidth: 200,
  },
  title: { fontSize: FontSize.CHARACTER5 },
  rule: { width: 17, height: 1, backgroundColor: StaticColor.COLOR1 },
});
