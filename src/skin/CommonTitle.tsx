import { StyleSheet } from 'react-native';
import { QZText } from '#/common/views/QZText';
import * as FontSize from './FontSize';
import { skinColors } from './skinColors';

/** The title of a screen, in the colour of the skin. */
export function CommonTitle({ title }: { title?: string }) {
  return (
    <QZText accessibilityRole="header" numberOfLines={1} style={styles.title}>
      {title}
    </QZText>
  );
}

const styles = StyleSheet.create({
  title: {
    flexShrink: 1,
    color: skinColors.navigation_title_main_color,
    fontSize: FontSize.CHARACTER1,
    fontWeight: 'bold',
  },
});
