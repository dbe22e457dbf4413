import { StyleSheet } from 'react-native';
import { ScreenTitle } from '#/navigator/ScreenTitle';
import * as FontSize from './FontSize';
import { skinColors } from './skinColors';

/** The title of a screen, in the colour of the skin. */
export function CommonTitle({ title }: { title?: string }) {
  return <ScreenTitle style={styles.title}>{title}</ScreenTitle>;
}

const styles = StyleSheet.create({
  title: {
    flexShrink: 1,
    color: skinColors.navigation_title_main_color,
    fontSize: FontSize.CHARACTER1,
    fontWeight: 'bold',
  },
});
