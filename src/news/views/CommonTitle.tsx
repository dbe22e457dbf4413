import { StyleSheet } from 'react-native';
import { QZText } from '#/common/views/QZText';
import * as FontSize from '#/skin/FontSize';
import { skinColors } from '#/skin/skinColors';
import { DynamicColorKey } from '../constants/DynamicColorKey';

/** The title of a screen, in the colour of the skin. */
export function CommonTitle({ title }: { title?: string }) {
  const color = skinColors[DynamicColorKey.NAVIGATION_TITLE_MAIN_COLOR];
  return (
    <QZText accessibilityRole="header" numberOfLines={1} style={[styles.title, { color }]}>
      {title}
    </QZText>
  );
}

const styles = StyleSheet.create({ title: { flexShrink: 1, fontSize: FontSize.CHARACTER1 } });
