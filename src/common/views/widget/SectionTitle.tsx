import { StyleSheet, View } from 'react-native';
import { QZText } from '#/common/views/QZText';
import * as FontSize from '#/common/views/base/FontSize';
import * as StaticColor from '#/common/views/base/StaticColor';

/** Stands above a section of a page, over a short rule. */
export function SectionTitle({ title }: { title: string }) {
  return (
    <View style={styles.box}>
      <QZText numberOfLines={1} style={styles.title}>
        {title}
      </QZText>
      <View style={styles.rule} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center', rowGap: 9, minHeight: 54 },
  title: { maxWidth: 200, fontSize: FontSize.CHARACTER5 },
  rule: { width: 17, height: 1, backgroundColor: StaticColor.COLOR1 },
});
